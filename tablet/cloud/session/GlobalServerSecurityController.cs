using System.Collections.Generic;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.Cloud;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.GlobalServer;

/// <summary>The application's session with the cloud: its clients, who has signed in, and the renewal of his token.</summary>
public sealed class GlobalServerSecurityController : Singleton<GlobalServerSecurityController>
{
    private readonly List<IWebCall<GetAccessTokenResponse>> _pendingGrants = [];
    private AuthorizeCached? _cachedCredentials;
    private BackgroundTimer _reloginTimer = null!;

    /// <summary>The token of the last sign-in with a password; null when signed out.</summary>
    public string? SessionKey { get; private set; }

    public GlobalServerClient Client { get; private set; } = null!;
    public ITransferFileClient DownloadFileClient { get; private set; } = null!;
    public IVelkanClient VelkanClient { get; private set; } = null!;

    public IWebCall<GetAccessTokenResponse> Authenticate(string login, string password) =>
        KeepSession(Client.Authorize(login, password), new AuthorizeCached(login, password));

    /// <summary>Ends the renewal and every sign-in under way. The clients show the last token until somebody else signs in.</summary>
    public void LogOut()
    {
        SessionKey = null;
        _reloginTimer.StopTimer();
        _pendingGrants.ForEach(static grant => grant.Abort());
    }

    /// <summary>Leaves nothing of whoever signed in: no token, not even one still on its way, no password, no cached answer.</summary>
    public void EndSession()
    {
        LogOut();
        _cachedCredentials = null;
        Client.Logout();
        Client.ClearAllCached();
    }

    public IWebCall<RegisterAccountRequest, int> RegisterVelkanAccount(RegisterAccountRequest request) =>
        VelkanClient.RegisterAccount(request);

    public IWebCall<GetArenaRankingsRequest, ArenaRankings> GetArenaRankings(int arenaId) =>
        VelkanClient.GetArenaRankings(new GetArenaRankingsRequest(arenaId));

    public IWebCall<UploadAvatarRequest, WebCallEmptyResponse> UpdateProfileAvatar(string avatarPath) =>
        VelkanClient.UploadAvatar(new UploadAvatarRequest(avatarPath));

    public IWebCall<DownloadFileRequest, byte[]> DownloadProfileAvatar(string avatarPath, string avatarUrl) =>
        DownloadFileClient.DownloadFile(new DownloadFileRequest(avatarUrl, avatarPath), 0);

    protected override void Init()
    {
        base.Init();
        Host.Name = "Global Server";
        var builder = new RestClientBuilder(Host);
        Client = builder.BuildClient(GlobalServerConfig.Instance.ServicesEndpoint);
        DownloadFileClient = builder.BuildDownloadFileClient();
        VelkanClient = new VelkanClient(Client);
        _reloginTimer = Host.AddChildComponent<BackgroundTimer>();
        _reloginTimer.TimerCompleted.Add(OnReloginTimerCompleted);
    }

    protected override void OnReleaseResources()
    {
        _reloginTimer.TimerCompleted.Remove(OnReloginTimerCompleted);
        base.OnReleaseResources();
    }

    /// <summary>Remembers who signed in only once he has, so that a token is never renewed for somebody else.</summary>
    private IWebCall<GetAccessTokenResponse> KeepSession(IWebCall<GetAccessTokenResponse> call, AuthorizeCached credentials)
    {
        _pendingGrants.Add(call);
        call.AddListener(result =>
        {
            _pendingGrants.Remove(call);
            OnAuthenticate(result, credentials);
        });
        return call;
    }

    private void OnAuthenticate(
        IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> result, AuthorizeCached credentials)
    {
        if (result is not { IsSuccessful: true, Response: { } token } || !Client.IsAuthorizedWith(token.AccessToken))
            return;

        SessionKey = token.AccessToken;
        _cachedCredentials = credentials;
        _reloginTimer.StopTimer();
        if (token.ExpiresIn > 0)
            _reloginTimer.StartTimer(token.ExpiresIn + 1.0);
    }

    private void OnReloginTimerCompleted()
    {
        // by now a player may have signed in with a code: his calls must not act for somebody else
        if (_cachedCredentials is { } credentials && Client.IsAuthorizedWith(SessionKey))
            Relogin(credentials);
    }

    private void Relogin(AuthorizeCached credentials)
    {
        SessionKey = null;
        KeepSession(Client.Renew(credentials.Login, credentials.Password), credentials);
    }

    private sealed record AuthorizeCached(string Login, string Password) : RecordWithSecret;
}
