/*
 * Decides what the creation screen does when it starts. An active game sends the operator on to
 * the admin scene, a link that is down shows the offline tab, and otherwise the arena is asked for
 * its game types. The answer becomes the one model that controller and view share, and
 * GameCreationRunState takes over.
 */
using Trevano.Utils;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks the arena for its game types.</summary>
public sealed class GameCreationInitState : GameCreationState
{
    private const int Form = 0, Offline = 1;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (GameController.HasActiveGame)
        {
            Controller.LoadScene<AdminSceneController>();
            return;
        }

        if (!ArenaLink.IsUp)
        {
            View.TabNavigatorCreateGame.SelecedIndex = Offline;
            return;
        }
        View.TabNavigatorCreateGame.SelecedIndex = Form;
        var games = CorranGateway.Instance.Games;
        AtRelease(RepeatedRequest.Send(games.GetGameConfigurations, OnGameTypeLoadedSucess, OnGameTypeLoadedFault).Dispose);
    }

    private void OnGameTypeLoadedSucess(GameConfigurationsData configurations)
    {
        View.TabNavigatorCreateGame.SelecedIndex = Form;
        ArrayUtils.SortBy(configurations.GameCategories, category => category.Name);
        ArrayUtils.SortBy(configurations.GameTypes, type => type.Name);
        Controller.Model = View.Model = new GameCreationModel(configurations.GameTypes, configurations.GameCategories);
        // Has to be set before the run state starts, which reads Interactable to decide whether a
        // deck may be chosen.
        View.DrpDeckTypes.Interactable = !configurations.HasActivePlayers;
        Controller.StateMachine.ApplyState<GameCreationRunState>();
    }

    private void OnGameTypeLoadedFault() => View.TabNavigatorCreateGame.SelecedIndex = Offline;
}
