/*
 * Runs as a chain of web calls in which each answer starts the next step. The cloud profile comes
 * first; without an arena the command ends there. Otherwise the player's arena profile is looked
 * up in the cloud and he is registered there if it is missing or not visible, then he is
 * registered on the arena server if needed. Each path with an arena ends in LoadFromArena, whose
 * figures go into the output. A step that fails ends the command through Fail.
 */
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
public sealed class ObtainPlayerProfileCommand
    : InOutCorranCustomerCommand<ObtainPlayerProfileCommand.Input, ObtainPlayerProfileCommand.Output>
{
    private const string NoProfile = "Unable to load global player profile";

    private VelkanClient _cloud = null!;
    /// <summary>
    /// Set in OnGlobalProfile before any later step starts, as those steps all read it.
    /// </summary>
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
        When(_cloud.GetProfile(), OnGlobalProfile, _ => Fail(NoProfile));
    }

    private void OnGlobalProfile(UserOwnProfile profile)
    {
        // the arena would take all players without a number for one
        if (profile.UserId == 0)
        {
            Fail(NoProfile);
            return;
        }
        _profile = profile;
        if (In!.ArenaId is not { } arenaId)
        {
            // Without an arena the statistics are all zero rather than null, so IsEmpty is true
            // for them.
            FinishWith(new PlayerArenaProfile(0, 0, 0, 0, 0, 0, 0, 0, false));
            return;
        }
        _arenaId = arenaId;
        When(LoadArenaProfile(), OnArenaProfile, failed =>
        {
            // These answers mean that the cloud has no profile of him for this arena. Any other
            // failure, such as a server error, ends the command, so that an outage is not mistaken
            // for a new player.
            if (failed.IsSuccessful || failed.HttpStatus is HttpStatusCode.NotFound or HttpStatusCode.NoContent) RegisterInCloud();
            else Fail("Unable to check registration of player in arena");
        });
    }

    private void OnArenaProfile(ArenaUserProfile known)
    {
        if (known.Visible) CheckRegistration(known);
        else RegisterInCloud();
    }

    private IWebCall<LoadArenaUserProfileRequest, ArenaUserProfile> LoadArenaProfile() =>
        _cloud.LoadArenaUserProfile(new LoadArenaUserProfileRequest(_arenaId, _profile.UserId));

    /// <summary>
    /// The profile is loaded again because RegisterInArena copies its statistics. A failure of this
    /// second load is final, so the command can not go round in a circle.
    /// </summary>
    private void RegisterInCloud() => When(_cloud.RegisterPlayerInArena(new RegisterPlayerInArenaRequest(_arenaId)),
        () => When(LoadArenaProfile(), RegisterInArena, _ => Fail("Unable to load velkan profile for arena")),
        _ => Fail("Unable to register velkan in arena"));

    /// <summary>
    /// Only a player whom the cloud already showed is checked here; one just registered in the
    /// cloud goes straight to RegisterInArena.
    /// </summary>
    private void CheckRegistration(ArenaUserProfile known) => When(Arena.GetPlayerRegistration(_profile.UserId),
        isRegistered =>
        {
            if (isRegistered) LoadFromArena();
            else RegisterInArena(known);
        },
        () => Fail("Unable to validate player registration in Corran"));

    /// <summary>
    /// The arena server starts with the statistics the cloud holds, and missing names are sent as
    /// empty text.
    /// </summary>
    private void RegisterInArena(ArenaUserProfile known) => When(Arena.RegisterPlayer(new RegisterPlayerRequest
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
    }), LoadFromArena, () => Fail("Unable to register velkan account in Corran"));

    private void LoadFromArena() => When(Arena.GetPlayerProfile(_profile.UserId),
        found => FinishWith(new PlayerArenaProfile(found.Level, found.Experience, found.MaxExperience, found.Wins, found.Loses,
            found.Kills, found.Deaths, found.Accuracy, found.Membership)),
        () => Fail("Unable to load profile of player from Corran"));

    private void FinishWith(PlayerArenaProfile arena)
    {
        var global = new PlayerGlobalProfile(
            _profile.Nickname ?? "", _profile.FirstName ?? "", _profile.LastName ?? "", true, _profile.AvatarUrl ?? "");
        // An account without AccountInfo counts as not confirmed.
        Finish(new Output(new VelkanPlayer(_profile.UserId, global, arena), _profile.AccountInfo is { AccountConfirmed: true }));
    }

    private void Fail(string message)
    {
        // The message is set before the command ends, so that whoever is told of the failure can
        // read it.
        ErrorMessage = message;
        FinishCommand(false);
    }
}
