/*
 * Builds player records at several levels of detail: InPool for someone waiting, Joined for a
 * member of a team, and Entity for the live statistics. The first two share Profile, which has one
 * shape for players with a career and another for guests. Joined lists all sessions of the player,
 * while Entity reads the single Session beside live values such as lives and health. Entity also
 * folds the player states into fewer names, so Pausing, Paused and Resuming all read "Pause".
 */
using System.Linq;
using Practice.Arena.State;

namespace Practice.Arena.Records;

/// <summary>Players as the tablets read them.</summary>
public static class PlayerRecords
{
    /// <summary>
    /// Having a Career is the only thing that decides between the two kinds. The kind is told
    /// twice, in the type name given to Subclass and in PlayerKind, and the two must be kept in
    /// step. Level and experience are left out for guests rather than sent as zero.
    /// </summary>
    public static object Profile(Player player) => player.Career is { } career
        ? Subclass.Profile("VelkanArenaProfileDto", new
        {
            career.Level,
            Experience = career.ExperienceInLevel,
            MaxExperience = career.ExperienceForNextLevel,
            career.Member,
            AvatartUrl = career.AvatarUrl,
            PlayerKind = "Velkan",
            player.Id,
            player.Nickname,
            player.FirstName,
            player.LastName,
        })
        : Subclass.Profile("GuestArenaProfileDto", new
        {
            PlayerKind = "Guest",
            player.Id,
            player.Nickname,
            player.FirstName,
            player.LastName,
        });

    /// <summary>
    /// Only the id of the gun is told here, and it is null for a player without one; the gun's
    /// state and colour appear once the player has joined.
    /// </summary>
    public static object InPool(Waiting waiting) => new
    {
        Profile = Profile(waiting.Player),
        AssignedGunId = waiting.Gun?.Id,
    };

    /// <summary>
    /// State is passed on as the game knows it, without the folding that Entity applies, so the
    /// same player can show different state names in the two records.
    /// </summary>
    public static object Joined(GamePlayer player) => new
    {
        Profile = Profile(player.Player),
        Gun = Device(player.Gun),
        player.State,
        player.PreviousState,
        IsLaunchedOnDevice = player.Launched,
        PlayerTypeName = player.TypeName,
        PlayerSessions = player.Sessions.Select(Session),
    };

    /// <summary>
    /// The colour comes from the armory the gun belongs to, not from the player's team.
    /// </summary>
    public static object? Device(Gun? gun) => gun is null ? null : new { gun.Id, gun.State, ArmoryColor = gun.Armory.Colour };

    /// <summary>The live record behind the statistics of one player.</summary>
    public static object Entity(Game game, GamePlayer player) => new
    {
        MainInfo = new { player.Id, Name = player.Player.Nickname, player.Player.Career?.AvatarUrl },
        IsLaunchedOnDevice = player.Launched,
        WeaponSettings = Loadout(player.Loadout),
        PlayerTypeName = player.TypeName,
        State = EntityState(player.State),
        player.Lives,
        player.Health,
        player.Armor,
        Experience = player.Player.Career?.Experience ?? 0,
        player.Session.Score,
        player.Streak,
        player.Session.Kills,
        player.Session.Deaths,
        player.Session.Accuracy,
        player.Assists,
        LongestStreaks = player.Session.LongestStreak,
        CurrentWeapon = game.Started ? HeldWeapon(player) : null,
    };

    /// <summary>
    /// Some names change on the way out: LongestStreak is told as MaxConsecutiveKills here, but as
    /// LongestStreaks in Entity.
    /// </summary>
    private static object Session(Session session) => new
    {
        session.Score,
        session.Kills,
        session.Deaths,
        session.Accuracy,
        MaxConsecutiveKills = session.LongestStreak,
        FinishedTimeInTicks = session.FinishedAt,
        Medals = session.Medals.Select(medal => new { medal.TypeId, AssignmentDetails = medal.Details, CountMedals = medal.Count }),
    };

    /// <summary>
    /// Looks only at the primary weapon of the loadout and gives null when FindGun does not know
    /// it. Entity asks for it only once the game has started, so before that CurrentWeapon is null
    /// whatever the loadout holds. Bullets and magazines are the player's own counts, not the
    /// weapon's full load.
    /// </summary>
    private static object? HeldWeapon(GamePlayer player) => Weapons.FindGun(player.Loadout.Primary) is { } weapon
        ? new { WeaponTypeId = weapon.Id, weapon.Name, player.Bullets, player.Magazines }
        : null;

    /// <summary>
    /// Left, Mode and Right are told as attachments, next to the three weapons and the list of
    /// those available.
    /// </summary>
    private static object Loadout(Loadout loadout) => new
    {
        PrimaryWeaponTypeId = loadout.Primary,
        SecondaryWeaponTypeId = loadout.Secondary,
        MeleeWeaponTypeId = loadout.Melee,
        AvailabledWeaponTypeIds = loadout.Available,
        LeftAttachmentWeaponTypeId = loadout.Left,
        ModeAttachmentWeaponTypeId = loadout.Mode,
        RightAttachmentWeaponTypeId = loadout.Right,
    };

    /// <summary>The live record knows fewer states than the game does.</summary>
    private static string EntityState(PlayerState state) => state switch
    {
        PlayerState.Pausing or PlayerState.Paused or PlayerState.Resuming => "Pause",
        PlayerState.Banning => "Ended",
        PlayerState.DeferredSetup => "Setup",
        PlayerState.DeferredReady => "Ready",
        PlayerState.DeferredStarting => "Starting",
        PlayerState.Disconnected or PlayerState.Restoring => "Unknown",
        _ => state.ToString(),
    };
}
