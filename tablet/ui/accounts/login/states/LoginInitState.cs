/*
 * Clears the model, fills in the deck's name and passes straight on to LoginReadyState.
 */
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Prepares the start view.</summary>
public sealed class LoginInitState : LoginWithSubViewState<LoginInitView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Model = new LoginModel();
        // A deck id that is not in the map gives a null key, hence an empty text.
        SubView.OnDeckStatus.Value =
            OnDeckExtensions.OnDeckMap.FirstOrDefault(deck => (int)deck.Value == AppModel.Instance.DefaultDeckId).Key ?? "";
        StateMachine.ApplyState<LoginReadyState>();
    }
}
