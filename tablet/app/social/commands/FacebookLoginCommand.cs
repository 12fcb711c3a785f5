/*
 * Ends at once if the current token already covers the wanted permissions, and otherwise sends the
 * user to the browser. OnStart initialises the network first where needed, LogIn tries the short
 * way, and OnAnswer checks the permissions again, since a successful answer may grant fewer than
 * were asked for.
 */
using System.Collections.Generic;
using Trevano;

namespace Zorvex.CorranCustomer;

/// <summary>Signs a user in, or asks a signed-in one for more permissions.</summary>
public sealed class FacebookLoginCommand : SocialNetworkCommand
{
    private LoginParams _commandParams = null!;

    /// <summary>The user's id.</summary>
    public string? CommandResult { get; private set; }

    public bool IsCanceled { get; private set; }

    /// <summary>
    /// Chooses what the browser page asks for; success is still measured against the full
    /// Permissions list.
    /// </summary>
    private IReadOnlyCollection<string> AskedPermissions => _commandParams.LoginPermissionsType switch
    {
        LoginPermissionsType.WithReadPermissions => _commandParams.ReadPermissions,
        LoginPermissionsType.WithPublishPermissions => _commandParams.PublishPermissions,
        _ => _commandParams.Permissions,
    };

    /// <summary>Whoever asks again may have closed the browser; his time begins anew.</summary>
    internal void AskAgain()
    {
        // The time limit restarts only if the page could be shown again.
        if (Network.ShowPageAgain()) EndOfBrowser();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _commandParams = (LoginParams)args[0]!;
        if (Controller.IsInited) LogIn();
        else After(Controller.InitFacebook(), LogIn);
    }

    private void LogIn()
    {
        if (!TryToSucceed()) Network.LogIn(AskedPermissions, WhileRunning(OnAnswer), EndOfBrowser());
    }

    private void OnAnswer(SocialAnswer answer)
    {
        IsCanceled = answer.IsCancelled;
        if (answer.IsSuccess && TryToSucceed()) return;

        // A cancelled login without an error text is not logged, but still finishes as failed.
        if (answer.Error.Length > 0) Logger.LogWarning(AppLogChannel.Facebook, "Facebook authorization fault: " + answer.Error);
        else if (!IsCanceled)
            Logger.LogWarning(AppLogChannel.Facebook, string.Format(
                "Facebook authorization fault: not sufficient permissions. Requested permissions: {0}. Actually got permissions: {1}.",
                string.Join(',', _commandParams.Permissions), string.Join(',', Network.AccessToken?.Permissions ?? [])));
        FinishCommand(false);
    }

    private bool TryToSucceed()
    {
        if (!FacebookController.HasPermissions(_commandParams.Permissions)) return false;

        // The token can't be null here, because HasPermissions is false without one.
        CommandResult = Network.AccessToken!.UserId;
        FinishCommand(true);
        return true;
    }
}
