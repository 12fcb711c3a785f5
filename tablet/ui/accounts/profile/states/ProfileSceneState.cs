using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A state of the profile screen.</summary>
public abstract class ProfileSceneState : UICorranCustomerCommand<ProfileSceneController>
{
    protected ProfileSceneModel Model => Controller.Model;
    protected ProfileSceneView View => Controller.View;

    /// <summary>The tablet only shows profiles: it puts nobody into the pool and leaves a player the time of the other screens.</summary>
    protected static bool IsViewMode => AppModel.Instance.IsViewModeEnabled;

    /// <summary>The pool tells whether the arena did as asked when its answer was lost.</summary>
    protected bool IsIn(Dictionary<int, List<PlayerInPoolDto>> pool) =>
        pool.Values.Any(deck => deck.Exists(player => player.Profile.Id == Model.Profile.PlayerId));

    protected bool IsIn(ActiveGameDto? game) => game is { State: not GameStateDto.GameOver }
        && (game.Teams ?? []).Exists(team => team.Players?.Exists(player => player.Profile.Id == Model.Profile.PlayerId) == true);

    protected void ReturnToSignIn() => Controller.LoadScene<LoginSceneController>();
}
