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
    public sealed record Params(GameType Type, int? DeckId, GetGameLobbySettingsResponse Settings);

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

    /// <summary>Takes the deck back to the screen on which it was chosen.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) LoadScene(AppCache.Instance.SceneNavigation.Previous([Model.DeckId]));
    }

    /// <summary>The rules edited before hold for the same type of game; the players are those chosen last.</summary>
    private static GameLobbyModel? FindSettings(Params? parameters)
    {
        var edited = Cache.CashedGameSettings;
        // made into a game, they would take the place of one that somebody else has made of others
        if (parameters is null) return GameBrowserUIManager.Instance.ShowsGameOfOthers ? null : edited;
        if (edited?.GameTypeId != parameters.Type.Id) return GrabSettingsFromParameters(parameters);
        edited.DeckId = parameters.DeckId;
        return edited;
    }

    private static GameLobbyModel GrabSettingsFromParameters(Params parameters) => new()
    {
        GameTypeId = parameters.Type.Id,
        DeckId = parameters.DeckId,
        Duration = parameters.Type.Duration,
        ScoreToWin = parameters.Settings.ScoreToWinEnabled,
        ScoreToWinValue = parameters.Settings.ScoreToWin,
        NightMod = parameters.Settings.NightMode,
        KidsMod = parameters.Settings.KidsMode,
        FriendlyFire = parameters.Settings.FriendlyFire,
        AutoRespawn = parameters.Settings.AutoRespawn,
        RankedWeapon = parameters.Settings.RankedWeapon,
        UnlimitedAmmo = parameters.Settings.UnlimitedAmmo,
        Volume = parameters.Settings.Volume,
        Lives = parameters.Settings.Lives,
        MaxHealth = parameters.Settings.MaxHealth,
        StartArmor = parameters.Settings.StartingArmor,
        MaxArmor = parameters.Settings.MaxArmor,
        PrimaryWeapon = parameters.Settings.PrimaryWeaponTypeId ?? "",
        SecondaryWeapon = parameters.Settings.SecondaryWeaponTypeId ?? "",
        MeleeWeapon = parameters.Settings.MeleeWeaponTypeId ?? "",
        AbilityLeftWeapon = parameters.Settings.AbilityLeftButtonWeaponTypeId ?? "",
        AbilityModeWeapon = parameters.Settings.AbilityModeButtonWeaponTypeId ?? "",
        AbilityRightWeapon = parameters.Settings.AbilityRightButtonWeaponTypeId ?? "",
        AvailableWeapons = parameters.Settings.AvailableWeaponTypeIds ?? [],
    };
}
