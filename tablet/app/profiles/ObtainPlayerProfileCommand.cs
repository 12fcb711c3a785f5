using System;
using System.Net;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using Zorvex.Network.Cloud;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Brings the profile of the player who signed in to the cloud and, when an arena is given, makes sure that both the
/// cloud and the arena server know him there.
/// </summary>
public sealed class ObtainPlayerProfileCommand : InOutCorranCustomerCommand<ObtainPlayerProfileCommand.Input, ObtainPlayerProfileCommand.Output>
{
    private VelkanClient _cloud = null!;
    private UserOwnProfile _profile = null!;
    private int _arenaId;

    public sealed record Input(StateMachine StateMachine, int? ArenaId);

    public sealed record Output(VelkanPlayer VelkanPlayer, bool AccountConfirmed);

    /// <summary>What the command could not do, when it failed.</summary>
    public string? ErrorMessage { get; private set; }

    private static IAccountsEndpoint Arena => CorranGateway.Instance.Accounts;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _cloud = new VelkanClient(GlobalServerSecurityController.Instance.Client);
        Follow(_cloud.GetProfile(), OnGlobalProfile, "Unable to load global player profile");
    }

    private void OnGlobalProfile(UserOwnProfile profile)
    {
        _profile = profile;
        if (In!.ArenaId is not { } arenaId)
        {
            FinishWith(new PlayerArenaProfile(0, 0, 0, 0, 0, 0, 0, 0, false));
            return;
        }
        _arenaId = arenaId;
        LoadArenaProfile().AddListener(WhileRunning<IWebServiceResult<LoadArenaUserProfileRequest, ArenaUserProfile, WebCallEmptyFault>>(answer =>
        {
            if (answer is { IsSuccessful: true, Response: { Visible: true } known }) CheckRegistration(known);
            else if (answer.IsSuccessful || answer.HttpStatus == HttpStatusCode.NotFound) RegisterInCloud();
            else Fail("Unable to check registration of player in arena");
        }));
    }

    private IWebCall<LoadArenaUserProfileRequest, ArenaUserProfile> LoadArenaProfile() =>
        _cloud.LoadArenaUserProfile(new LoadArenaUserProfileRequest(_arenaId, _profile.UserId));

    private void RegisterInCloud() => _cloud.RegisterPlayerInArena(new RegisterPlayerInArenaRequest(_arenaId)).AddListener(
        WhileRunning<IWebServiceResult<RegisterPlayerInArenaRequest, WebCallEmptyResponse, WebCallEmptyFault>>(answer =>
        {
            if (answer.IsSuccessful) Follow(LoadArenaProfile(), RegisterInArena, "Unable to load velkan profile for arena");
            else Fail("Unable to register velkan in arena");
        }));

    private void CheckRegistration(ArenaUserProfile known) => Arena.GetPlayerRegistration(_profile.UserId).AddListener(new AsyncListener<bool>(
        isRegistered =>
        {
            if (!IsRunning) return;
            if (isRegistered) LoadFromArena();
            else RegisterInArena(known);
        },
        () => Fail("Unable to validate player registration in Corran")));

    private void RegisterInArena(ArenaUserProfile known) => Arena.RegisterPlayer(new RegisterPlayerRequest
    {
        PlayerId = _profile.UserId,
        Nickname = _profile.Nickname ?? "",
        FirstName = _profile.FirstName ?? "",
        LastName = _profile.LastName ?? "",
        IsMale = true,
        Level = known.Level,
        Experience = known.Experience,
        Wins = known.Wins,
        Loses = known.Loses,
        Kills = known.Kills,
        Deaths = known.Deaths,
        Shots = known.Shots,
        OutHits = known.OutHits,
        Membership = known.Membership,
    }).AddListener(new EmptyAsyncListener(
        () => { if (IsRunning) LoadFromArena(); },
        () => Fail("Unable to register velkan account in Corran")));

    private void LoadFromArena() => Arena.GetPlayerProfile(_profile.UserId).AddListener(new AsyncListener<GetPlayerProfileResponse>(
        found =>
        {
            if (!IsRunning) return;
            FinishWith(new PlayerArenaProfile(found.Level, found.Experience, found.MaxExperience, found.Wins, found.Loses,
                found.Kills, found.Deaths, found.Accuracy, found.Membership));
        },
        () => Fail("Unable to load profile of player from Corran")));

    private void FinishWith(PlayerArenaProfile arena)
    {
        var global = new PlayerGlobalProfile(_profile.Nickname ?? "", _profile.FirstName ?? "", _profile.LastName ?? "", true, _profile.AvatarUrl ?? "");
        Finish(new Output(new VelkanPlayer(_profile.UserId, global, arena), _profile.AccountInfo is { AccountConfirmed: true }));
    }

    /// <summary>Goes on with the answer of a call; one that failed or is empty ends the command with a text.</summary>
    private void Follow<TRequest, TResponse>(IWebCall<TRequest, TResponse> call, Action<TResponse> goOn, string fault) => call.AddListener(
        WhileRunning<IWebServiceResult<TRequest, TResponse, WebCallEmptyFault>>(answer =>
        {
            if (answer is { IsSuccessful: true, Response: { } response }) goOn(response);
            else Fail(fault);
        }));

    private WebAsyncListener<TResult> WhileRunning<TResult>(Action<TResult> listener) => result =>
    {
        if (IsRunning) listener(result);
    };

    private void Fail(string message)
    {
        if (!IsRunning) return;
        ErrorMessage = message;
        FinishCommand(false);
    }
}
