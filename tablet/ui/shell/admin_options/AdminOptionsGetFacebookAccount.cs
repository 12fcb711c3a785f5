using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the account in the social network that results are posted with, and logs it in and out.</summary>
public sealed class AdminOptionsGetFacebookAccount : AdminOptionSceneState
{
    private const string kInitError = "Can not init facebook SDK";
    private const string kLoginError = "Can not login";
    private const string kLogoutError = "Can not logout";
    private const string kLoadProfileError = "Can not load user info";
    private const double SecondsBeforeRefresh = 0.5;
    private const int PictureSize = 100;

    private static readonly ReadPermissions[] Permissions =
        [ReadPermissions.PublicProfile, ReadPermissions.ManagePosts, ReadPermissions.ReadEngagement, ReadPermissions.PagesShowList];

    private AsyncToken<FacebookLoginCommand>? _login;

    private static FacebookController Facebook => FacebookController.Instance;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (!FacebookController.IsSwitchedOn)
        {
            View.TxtNoAccount.Value = "Posting is switched off";
            return;
        }
        Listen(View.BtnLogin.Clicked, OnLoginClick);
        // begun when the screen was open before
        if (Facebook.RunningLogin is { } login) Follow(login);
        if (Facebook.IsInited) RefreshSoon();
        else When(Facebook.InitFacebook(), _ => RefreshSoon(), _ => Warn(kInitError));
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        var isLoggedIn = Facebook.IsLoggedIn;
        View.BtnLogin.Interactable = true;
        View.TxtLogin.Value = isLoggedIn ? "LogOut" : "LogIn";
        View.TxtNoAccount.Value = isLoggedIn ? "" : "Not logged in";
        View.FacebookProfile.Model = null;
        View.FacebookProfile.Host.Active = isLoggedIn;
        if (isLoggedIn) When(Facebook.LoadUser(new FacebookLoadUserCommandParams("me", PictureSize)), OnUserLoaded, OnUserFault);
    }

    /// <summary>Until then the button would do the opposite of what it says.</summary>
    private void RefreshSoon()
    {
        View.BtnLogin.Interactable = false;
        ScheduleUpdate(SecondsBeforeRefresh, repeat: false);
    }

    private void OnLoginClick()
    {
        if (Facebook.IsLoggedIn) When(Facebook.LogOut(), _ => RefreshSoon(), _ => Warn(kLogoutError));
        else Follow(Facebook.Login(new LoginParams(Permissions)));
    }

    private void Follow(AsyncToken<FacebookLoginCommand> login)
    {
        // a second tap only opens the page again: its log-in is the one already waited for
        if (login != _login) When(_login = login, _ => RefreshSoon(), OnLoginFault);
    }

    private void OnLoginFault(FacebookLoginCommand login)
    {
        Logger.LogWarning(AppLogChannel.Facebook, login.IsCanceled ? "The log-in was cancelled" : "The log-in failed");
        if (!login.IsCanceled) Warn(kLoginError);
        // with too few permissions he is logged in all the same
        if (Facebook.IsLoggedIn) RefreshSoon();
    }

    private void OnUserLoaded(FacebookLoadUserCommand load) => View.FacebookProfile.Model = load.CommandResult;

    private void OnUserFault(FacebookLoadUserCommand load)
    {
        Logger.LogWarning(AppLogChannel.Facebook, "The account's name and picture could not be loaded");
        Warn(kLoadProfileError);
    }
}
