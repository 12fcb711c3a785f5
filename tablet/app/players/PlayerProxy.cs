using Trevano;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer;

/// <summary>A player as the operator's lists show him, wherever he was met. Who he is never changes; his part in a game does.</summary>
public class PlayerProxy : DomainObject
{
    private readonly ArenaPlayerInfo _profile;

    public PlayerProxy(ArenaPlayerInfo player) => _profile = player;

    public PlayerProxy(ActiveGamePlayerInfo player) : this(player.ConvertToArenaInfo()) => Update(player);

    public PlayerProxy(PlayerArenaProfileDto profile) : this(profile.ConvertToArenaInfo()) { }

    public PlayerProxy(PlayerArenaProfileDto profile, string? teamId) : this(profile) => TeamId = teamId;

    public PlayerProxy(JoinedPlayerDto player, string teamId) : this(player.Profile) => Update(player, teamId);

    /// <summary>The same player on his way to another team.</summary>
    public PlayerProxy(PlayerProxy player, string? teamId) : this(player._profile)
    {
        TeamId = teamId;
        DeckId = player.DeckId;
    }

    public enum PlayerLocation
    {
        InPool, InGame,
    }

    /// <summary>The arena's id of the player.</summary>
    public new int Id => _profile.Id;
    public override object Subject => Id;
    public string Nickname => _profile.Nickname;
    public string FirstName => _profile.FirstName;
    public string LastName => _profile.LastName;
    public string FullName => _profile.FullName;
    public int Level => _profile.Level;
    public int Experience => _profile.Experience;
    public int MaxExperience => _profile.MaxExperience;
    public bool Member => _profile.Member;
    public string? AvatarUrl => _profile.AvatarUrl;
    public string? PlayerTypeName { get; set; }
    public JoinedPlayerInGameStateDto PlayerInGameState { get; set; }
    public JoinedPlayerInGameStateDto PlayerPreviousInGameState { get; set; }
    public DeviceDto? Gun { get; set; }
    public string? TeamId { get; set; }
    public bool IsLaunchedOnDevice { get; set; }

    /// <summary>Null where the list offers no selection.</summary>
    public bool? IsSelected { get; set; }
    public bool IsExtended { get; set; }
    public PlayerLocation Location { get; set; }
    public int? DeckId { get; private set; }

    /// <summary>Who has neither a team nor a deck goes to the deck that the arena chooses, so it may be any.</summary>
    public bool WaitsOn(OnDeckUsersFilterType deck) => DeckId == (int)deck || (DeckId is null && string.IsNullOrEmpty(TeamId));

    public void Update(ActiveGamePlayerInfo player) => JoinGame(
        player.Id, player.TeamId, player.Gun, player.CurrentState, player.PreviousState, player.IsLaunchedOnDevice, player.PlayerTypeName);

    public void Update(JoinedPlayerDto player, string? teamId) => JoinGame(
        player.Profile.Id, teamId, player.Gun, player.State, player.PreviousState, player.IsLaunchedOnDevice, player.PlayerTypeName);

    public void Update(ArenaPlayerInfo player) => LeaveGame(player.Id, null);

    public void Update(PlayerArenaProfileDto profile, string? teamId) => LeaveGame(profile.Id, teamId);

    public void Update(PlayerProxy player, string? teamId) => LeaveGame(player.Id, teamId);

    public void UpdateDeck(int? deckId) => DeckId = deckId;

    /// <summary>Nothing is left of the game but the team the player is meant for. False when the id is another player's.</summary>
    protected bool LeaveGame(int playerId, string? teamId) => TryUpdate(playerId, teamId, null, null, null, null, null);

    private void JoinGame(
        int playerId, string? teamId, DeviceDto? gun, JoinedPlayerInGameStateDto? state,
        JoinedPlayerInGameStateDto? previousState, bool isLaunchedOnDevice, string? playerTypeName)
    {
        if (TryUpdate(playerId, teamId, gun, state, previousState, isLaunchedOnDevice, playerTypeName)) Location = PlayerLocation.InGame;
    }

    private bool TryUpdate(
        int playerId, string? teamId, DeviceDto? gun, JoinedPlayerInGameStateDto? state,
        JoinedPlayerInGameStateDto? previousState, bool? isLaunchedOnDevice, string? playerTypeName)
    {
        if (playerId != Id)
        {
            Logger.LogWarning(AppLogChannel.Admin, "Cant`t update different users");
            return false;
        }

        Gun = gun;
        TeamId = teamId;
        PlayerInGameState = state ?? JoinedPlayerInGameStateDto.Unknown;
        PlayerPreviousInGameState = previousState ?? JoinedPlayerInGameStateDto.Unknown;
        PlayerTypeName = playerTypeName;
        IsLaunchedOnDevice = isLaunchedOnDevice ?? IsLaunchedOnDevice;
        return true;
    }
}
