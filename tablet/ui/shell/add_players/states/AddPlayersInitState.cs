using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Loads the register. Without one the panel goes on empty, so that it can be left in the usual way.</summary>
public sealed class AddPlayersInitState : AddPlayersState
{
    public const string PlayerLoadingFaultMessage = "Unable to load players in arena";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ShowLoading();
        var register = AppController.Instance.Admin.ArenaPlayersService.GetAllPlayers();
        if (register.Status != GetPlayersResultStatus.Loading) OnDataLoaded(register);
        else register.AsyncToken.AddResponder(new AsyncResponder<IGetPlayersResult>(Lifetime.Guard<IGetPlayersResult>(OnDataLoaded)));
    }

    private void OnDataLoaded(IGetPlayersResult register)
    {
        if (register.Players is null) Warn(PlayerLoadingFaultMessage);
        FrameSlices.ForEach(
            register.Players ?? [], Model.Offer, Lifetime.Guard(() => Controller.StateMachine.ApplyState<AddPlayersReadyState>()));
    }
}
