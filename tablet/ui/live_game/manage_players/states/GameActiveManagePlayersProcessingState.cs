namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states that take the players' panel over: tabs, Apply and Back are out of reach.</summary>
/// <param name="hint">Stands in the place of the tabs.</param>
public abstract class GameActiveManagePlayersProcessingState(string hint) : GameActiveManagePlayersState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.TxtHint.Value = hint;
        Panel.BtnApply.Host.Active = false;
        View.BtnBack.ShowInPlace(false);
        RestoreAtEnd(() => View.BtnBack.ShowInPlace(true));
    }

    protected override void OnBackClicked() { }

    // the action button is the state's own now
    protected override void OnUpdateModel() { }
}
