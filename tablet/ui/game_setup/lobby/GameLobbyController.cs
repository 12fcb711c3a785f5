using System.Collections.Generic;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Sets the rules of a new game.</summary>
[UISceneName("GameLobby")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed class GameLobbyController : UICorranCustomerSceneController
{
    public GameLobbyView View { get; set; } = null!;
    public GameLobbyModel Model { get; private set; } = null!;

    private static AdminCache Cache => AppCache.Instance.Admin!;

    /// <summary>The arena's own rules for a type of game, and the deck chosen for it.</summary>
    public sealed record Params(
        string GameTypeId, int? DeckId, int Duration, bool ScoreToWinEnabled, int ScoreToWin, bool NightMode, bool KidsMode,
        bool FriendlyFire, int Lives, int MaxHealth, int StartingArmor, int MaxArmor, bool AutoRespawn, int Volume,
        bool RankedWeapon, bool UnlimitedAmmo, string? PrimaryWeaponTypeId, string? SecondaryWeaponTypeId,
        string? MeleeWeaponTypeId, string? AbilityLeftButtonWeaponTypeId, string? AbilityRightButtonWeaponTypeId,
        string? AbilityModeButtonWeaponTypeId, List<string> AvailableWeaponTypeIds)
    {
        public static Params From(GameType type, int? deckId, GetGameLobbySettingsResponse settings) => new(
            type.Id, deckId, type.Duration, settings.ScoreToWinEnabled, settings.ScoreToWin, settings.NightMode, settings.KidsMode,
            settings.FriendlyFire, settings.Lives, settings.MaxHealth, settings.StartingArmor, settings.MaxArmor, settings.AutoRespawn,
            settings.Volume, settings.RankedWeapon, settings.UnlimitedAmmo, settings.PrimaryWeaponTypeId, settings.SecondaryWeaponTypeId,
            settings.MeleeWeaponTypeId, settings.AbilityLeftButtonWeaponTypeId, settings.AbilityRightButtonWeaponTypeId,
            settings.AbilityModeButtonWeaponTypeId, settings.AvailableWeaponTypeIds);
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (FindSettings(args.Length > 0 ? args[0] as Params : null) is not { } settings)
        {
            LoadScene<AdminSceneController>();
            return;
        }
        Model = Cache.CashedGameSettings = settings;
        // once for the visit: the states begin anew whenever the link comes or goes
        Model.GetGameTimeDatas();
        StateMachine.ApplyState<GameLobbyInitState>();
    }

    /// <summary>The rules edited before hold for the same type of game; the players are those chosen last.</summary>
    private static GameLobbyModel? FindSettings(Params? parameters)
    {
        var edited = Cache.CashedGameSettings;
        if (parameters is null) return edited;
        if (edited?.GameTypeId != parameters.GameTypeId) return GrabSettingsFromParameters(parameters);
        edited.DeckId = parameters.DeckId;
        return edited;
    }

    private static GameLobbyModel GrabSettingsFromParameters(Params parameters) => new()
    {
        GameTypeId = parameters.GameTypeId,
        DeckId = parameters.DeckId,
        Duration = parameters.Duration,
        ScoreToWin = parameters.ScoreToWinEnabled,
        ScoreToWinValue = parameters.ScoreToWin,
        NightMod = parameters.NightMode,
        KidsMod = parameters.KidsMode,
        FriendlyFire = parameters.FriendlyFire,
        AutoRespawn = parameters.AutoRespawn,
        RankedWeapon = parameters.RankedWeapon,
        UnlimitedAmmo = parameters.UnlimitedAmmo,
        Volume = parameters.Volume,
        Lives = parameters.Lives,
        MaxHealth = parameters.MaxHealth,
        StartArmor = parameters.StartingArmor,
        MaxArmor = parameters.MaxArmor,
        PrimaryWeapon = parameters.PrimaryWeaponTypeId ?? "",
        SecondaryWeapon = parameters.SecondaryWeaponTypeId ?? "",
        MeleeWeapon = parameters.MeleeWeaponTypeId ?? "",
        AbilityLeftWeapon = parameters.AbilityLeftButtonWeaponTypeId ?? "",
        AbilityModeWeapon = parameters.AbilityModeButtonWeaponTypeId ?? "",
        AbilityRightWeapon = parameters.AbilityRightButtonWeaponTypeId ?? "",
        AvailableWeapons = parameters.AvailableWeaponTypeIds ?? [],
    };
}
