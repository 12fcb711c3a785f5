using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Loads the arena's register. Without one the panel goes on empty, so that it can be left in the usual way.</summary>
public sealed class AddPlayersLoadLiveModelsCommand : AddPlayersLoadModelsCommand
{
    private const string PlayerLoadingFaultMessage = "Unable to load players in arena";

    protected override void LoadData()
    {
        var register = AppController.Instance.Admin.ArenaPlayersService.GetAllPlayers();
        if (register.Status != GetPlayersResultStatus.Loading) OnAnswer(register);
        else register.AsyncToken.AddResponder(new AsyncResponder<IGetPlayersResult>(Lifetime.Guard<IGetPlayersResult>(OnAnswer)));
    }

    private void OnAnswer(IGetPlayersResult register)
    {
        if (register.Players is null && !Model.LacksRegister) Warn(PlayerLoadingFaultMessage);
        Model.LacksRegister = register.Players is null;
        OnDataLoaded(register.Players ?? []);
    }
}
