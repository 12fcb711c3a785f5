/*
 * Starts the social network's operations as commands on Host and hands out a token for each. Most
 * methods only pass their parameters to ExecuteCommand, which makes a new command per call.
 * InitFacebook and Login differ: they keep the token of the running command in a field and share
 * it until the command ends. Commands built on FacebookCommand come back here to initialise the
 * network, check permissions and log in before they do their own work.
 */
using System;
using System.Linq;
using Trevano.Core;
using Vorbelkantis;

namespace Zorvex.CorranCustomer;

/// <summary>The application's way to the social network. What it starts goes on when the screen changes.</summary>
public sealed class FacebookController : Singleton<FacebookController>
{
    /// <summary>
    /// Set only while a login runs; it is what decides between joining that login and starting a
    /// new one.
    /// </summary>
    private AsyncToken<FacebookLoginCommand>? _facebookLoginCommandToken;
    /// <summary>
    /// Assigned just before the token, so it is never null while the token is set. It keeps the
    /// last command after the login has ended.
    /// </summary>
    private FacebookLoginCommand? _login;
    private AsyncToken<FacebookInitCommand>? _facebookInitCommandToken;

    public string? UserID { get; set; }

    /// <summary>
    /// IsInited, IsLoggedIn and the permission checks read this object at each call, so replacing
    /// it changes their answers at once.
    /// </summary>
    public ISocialNetwork Network { get; set; } = new GraphNetwork();

    /// <summary>False where the settings hold no application id.</summary>
    public static bool IsSwitchedOn => DeploymentSettings.Current.Facebook.AppId.Length > 0;

    public bool IsInited => Network.IsInitialized;

    public bool IsLoggedIn => Network.AccessToken is not null;

    /// <summary>Null while nobody is asked in the browser.</summary>
    public AsyncToken<FacebookLoginCommand>? RunningLogin => _facebookLoginCommandToken;

    /// <summary>
    /// Without an access token the answer is false, even for an empty list; with one, null or an
    /// empty list passes. If the token holds only "email", asking for "email" and "user_friends"
    /// gives false.
    /// </summary>
    public static bool HasPermissions(string[]? permissions) =>
        Instance.Network.AccessToken is { } token && (permissions ?? []).All(token.Permissions.Contains);

    /// <summary>
    /// LoginParams turns the enum values into the permission names that the token is compared with.
    /// </summary>
    public static bool HasPermissions(ReadPermissions[]? permissions) => HasPermissions(new LoginParams(permissions).Permissions);

    public static bool HasPermissions(PublishPermissions[]? permissions) => HasPermissions(new LoginParams(permissions).Permissions);

    /// <summary>The address of a user's public picture.</summary>
    public static string FormProfilePicturePath(string userID, int height, int width) =>
        $"{DeploymentSettings.Current.Facebook.GraphAddress.TrimEnd('/')}/{userID}/picture?type=square&height={height}&width={width}";

    /// <summary>Everybody who asks while it runs gets the same token.</summary>
    public AsyncToken<FacebookInitCommand> InitFacebook()
    {
        if (_facebookInitCommandToken is not null) return _facebookInitCommandToken;

        _facebookInitCommandToken = ExecuteCommand<FacebookInitCommand>(null);
        // Success and failure both clear the field, so the next call after either starts a new
        // command. The responder is added before the token is handed out, ahead of any that a
        // caller adds.
        _facebookInitCommandToken.AddResponder(new Responder<FacebookInitCommand>(
            _ => _facebookInitCommandToken = null, _ => _facebookInitCommandToken = null));
        return _facebookInitCommandToken;
    }

    /// <summary>Everybody who asks while it runs gets the same token, whatever his parameters, and the page once more.</summary>
    public AsyncToken<FacebookLoginCommand> Login(LoginParams loginParams)
    {
        if (_facebookLoginCommandToken is not null)
        {
            // The later caller's parameters are dropped. If the first asked for "email" and the
            // second for "user_friends", the shared token's success says only that "email" was
            // granted.
            _login!.AskAgain();
            return _facebookLoginCommandToken;
        }

        _login = Command.ExecuteOn<FacebookLoginCommand>(Host, loginParams);
        _facebookLoginCommandToken = new AsyncTokenAdapter<FacebookLoginCommand, FacebookLoginCommand>(_login);
        // Without this reset on both outcomes, every later login would join a command that has
        // already ended.
        _facebookLoginCommandToken.AddResponder(new Responder<FacebookLoginCommand>(
            _ => _facebookLoginCommandToken = null, _ => _facebookLoginCommandToken = null));
        return _facebookLoginCommandToken;
    }

    public AsyncToken<FacebookLogoutCommand> LogOut() => ExecuteCommand<FacebookLogoutCommand>(null);

    /// <summary>
    /// The command starts its call directly, without the login and permission steps of
    /// FacebookCommand.
    /// </summary>
    public AsyncToken<FacebookGetPagesCommand> GetPages() => ExecuteCommand<FacebookGetPagesCommand>(null);

    public AsyncToken<FacebookPostImageToPage> PostImageToPage(FacebookPostImageToPage.PostParams postParams) =>
        ExecuteCommand<FacebookPostImageToPage>(postParams);

    public AsyncToken<FacebookLoadUserCommand> LoadUser(FacebookLoadUserCommandParams loadParams) =>
        ExecuteCommand<FacebookLoadUserCommand>(loadParams);

    /// <summary>
    /// Takes the same parameters as LoadUser but reads only the user id; the picture size has no
    /// effect.
    /// </summary>
    public AsyncToken<FacebookLoadFirstNameCommand> LoadFirstName(FacebookLoadUserCommandParams loadParams) =>
        ExecuteCommand<FacebookLoadFirstNameCommand>(loadParams);

    public AsyncToken<FacebookLoadEmailCommand> LoadEmail() =>
        ExecuteCommand<FacebookLoadEmailCommand>(new FacebookLoadEmailCommandParams());

    public AsyncToken<FacebookLoadAppFriendsCommand> LoadAppFriends(LoadFriendsCommandParams loadParams) =>
        ExecuteCommand<FacebookLoadAppFriendsCommand>(loadParams);

    public AsyncToken<FacebookLoadNonAppFriendsCommand> LoadNonAppFriends(LoadFriendsCommandParams loadParams) =>
        ExecuteCommand<FacebookLoadNonAppFriendsCommand>(loadParams);

    public AsyncToken<FacebookLoadAppRequestsCommand> LoadAppRequests() =>
        ExecuteCommand<FacebookLoadAppRequestsCommand>(new LoadAppRequetsParams());

    /// <summary>
    /// A dialog that the user cancels ends the command as a success; CommandResult tells whether
    /// the request went out.
    /// </summary>
    public AsyncToken<FacebookSendGameRequestCommand> SendGameRequest(GameRequestParams requestParams) =>
        ExecuteCommand<FacebookSendGameRequestCommand>(requestParams);

    public AsyncToken<FacebookDeleteObjectCommand> DeleteObject(string objectId) =>
        ExecuteCommand<FacebookDeleteObjectCommand>(objectId);

    public AsyncToken<FacebookShareCommand> Share(ShareParams shareParams) => ExecuteCommand<FacebookShareCommand>(shareParams);

    /// <summary>
    /// Asks for the publish permission first if the signed-in user's token lacks it, and fails if
    /// nobody is signed in.
    /// </summary>
    public AsyncToken<FacebookPostCommand> Post(PostParams postParams) => ExecuteCommand<FacebookPostCommand>(postParams);

    /// <summary>Runs a command of the social network; the token hands out the command when it has ended.</summary>
    public AsyncToken<T> ExecuteCommand<T>(object? commandParams) where T : StateCommand =>
        new AsyncTokenAdapter<T, T>(Command.ExecuteOn<T>(Host, commandParams));
}
