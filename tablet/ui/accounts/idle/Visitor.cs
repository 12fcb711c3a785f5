using System.Linq;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Whoever stands before the kiosk.</summary>
internal static class Visitor
{
    /// <summary>He has used a finger, a key or the wheel in this frame, also on a pop-up or a warning.</summary>
    public static bool IsActive =>
        Stage.Current.Input.Events is { Count: > 0 } events && events.Any(static input => input is not PointerMoved);

    /// <summary>What he entered goes with the screen and his token as the sign-in loads; only warnings would stay.</summary>
    public static void Forget()
    {
        CorranCustomerUIManager.LoadSignIn();
        // not sooner: a screen may warn as it ends
        UIManager.CloseWarnings();
    }
}
