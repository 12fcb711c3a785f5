/*
 * Leads from a new PIN typed twice to its storage in the cloud. Proceed handles both entries, then
 * AuthorizeTerminal gets the terminal admitted and Reset sends the PIN for the login in the
 * scene's first argument. Cover and blocker are up during the requests, and a failure must pass
 * through EndWaiting to lift them.
 */
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes the new PIN twice, and has the cloud set it in the terminal's name.</summary>
public sealed class EnterPasswordState() : PasswordResetSceneState(showsCode: false, showsSave: false)
{
    private const string Failed = "Fault reset pin.", NoArena = "Required active connection to Corran";

    /// <summary>
    /// Empty while the first entry is awaited, which is how Proceed tells the two steps apart.
    /// </summary>
    private string _firstPin = "";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Success does not pass through EndWaiting, so the release of the state lowers the
        // blocker.
        AtRelease(UIManager.HideBlocker);
        View.Owner.Value = $"for {Controller.Args[0]}";
        AskForPin(firstPin: "");
        Listen(View.PinPanel.ProceedClicked, Proceed);
    }

    private void AskForPin(string firstPin)
    {
        _firstPin = firstPin;
        View.Title.Value = firstPin.Length == 0 ? "Enter new pin" : "Confirm pin";
        View.PinPanel.ClearPinView();
    }

    private void Proceed()
    {
        View.TxtError.Value = "";
        // After 1234, a second 1234 goes on to the cloud, while 1243 shows the fault and starts
        // over with the first entry.
        if (_firstPin.Length == 0) AskForPin(View.PinPanel.Pin);
        else if (View.PinPanel.Pin != _firstPin)
        {
            View.TxtError.Value = LoginFault.PinsDiffer;
            AskForPin(firstPin: "");
        }
        else if (AppModel.Instance.Arena is null) View.TxtError.Value = NoArena;
        else AuthorizeTerminal();
    }

    private void AuthorizeTerminal()
    {
        View.LoadingFader.Active = true;
        UIManager.ShowBlocker(false);
        // Ends any sign-in on the shared client before the terminal authorizes itself over it.
        GlobalServerSecurityController.Instance.LogOut();
        var terminal = new CorranTerminalClient(GlobalServerSecurityController.Instance.Client);
        When(terminal.Authorize(), () => Reset(terminal), failed => OnTerminalRefused(failed.Error!));
    }

    private void OnTerminalRefused(IWebCallError<IWebCallErrorFault> error)
    {
        // The fault line stays empty because the warning carries the message.
        EndWaiting("");
        Warn(ViewModeService.DescribeWebError(error, Failed));
    }

    private void Reset(CorranTerminalClient terminal)
    {
        // the link may have gone while the token was on its way
        if (AppModel.Instance.Arena is not { } arena)
        {
            EndWaiting(NoArena);
            return;
        }
        var login = (string)Controller.Args[0]!;
        var request = new ResetVelkanPasswordRequest(login, _firstPin, arena.Id, Device.Identity.UniqueId, Device.Identity.Model);
        When(terminal.ResetVelkanPassword(request), ReturnToSignIn, failed =>
        {
            // A refusal settles the matter and shows its fault. After any other failure a sign-in
            // with the new PIN decides: if granted, the PIN was saved; if not, the fault of the
            // reset is shown.
            var fault = failed.Error is { } error ? ViewModeService.DescribeWebError(error) : Failed;
            if (failed.IsRefused()) EndWaiting(fault);
            // the PIN may be set all the same
            else Run<GlobalServerAuthenticateCommand>(_ => ReturnToSignIn(), _ => EndWaiting(fault), login, _firstPin);
        });
    }

    private void ReturnToSignIn() => Controller.LoadScene<LoginSceneController>();

    /// <summary>
    /// Leaves _firstPin and the panel's entry alone, so that Proceed can send the same PIN again.
    /// </summary>
    private void EndWaiting(string fault)
    {
        UIManager.HideBlocker();
        View.LoadingFader.Active = false;
        View.TxtError.Value = fault;
    }
}
