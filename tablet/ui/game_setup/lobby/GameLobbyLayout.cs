using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameLobbyLayout
{
    private const float ActionWidth = 320;

    private static readonly string[] Volumes = ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "10"];

    [Scene("GameLobby")]
    private static SceneObject GameLobby()
    {
        var (gameTime, minutes, seconds) = (OnOff(), NumberField(2).Named("minutes"), NumberField(2).Named("seconds"));
        var (scoreToWin, score) = (OnOff(), NumberField(4).Named("score to win"));
        var (night, kids, friendlyFire) = (OnOff(), OnOff(), OnOff());
        var (lives, health, armor, respawn) = (SettingChoice(), SettingChoice(), SettingChoice(), OnOff());
        var (volume, ranked, ammo) = (SettingChoice(Volumes), OnOff(), OnOff());
        var view = new GameLobbyView
        {
            BtnBack = IconButton(Icon.Back),
            BtnCreate = Primary(Icon.Check, "Create"),
            GamePanelBtn = Tab("Game", Icon.Clock),
            WeaponPanelBtn = Tab("Weapons", Icon.Ammo),
            PlayerPanelBtn = Tab("Players", Icon.Player),
            GunPanelBtn = Tab("Guns", Icon.GunFlash),
            GamePanel = Column(Space.M,
                SettingBlock("Game time", gameTime, TimeFields("Minutes", minutes, "Seconds", seconds)),
                SettingBlock("Score to win", scoreToWin, Captioned("Points", score)),
                SettingsCard(Setting("Night mode", night), Setting("Kids mode", kids), Setting("Friendly fire", friendlyFire))),
            // the loadout is not open yet
            WeaponPanel = Column(Space.M).Hidden(),
            PlayerPanel = Column(Space.M, SettingsCard(
                Setting("Lives", lives), Setting("Maximum health", health), Setting("Starting armor", armor),
                Setting("Automatic respawn", respawn))).Hidden(),
            GunPanel = Column(Space.M, SettingsCard(
                Setting("Volume", volume), Setting("Ranked weapons", ranked), Setting("Unlimited ammo", ammo))).Hidden(),
            GameTimeTgl = gameTime,
            MinutsInput = minutes,
            SecondsInput = seconds,
            ScoreToWinTgl = scoreToWin,
            ScoreToWinInput = score,
            NightModTgl = night,
            KidModTgl = kids,
            FriendlyFireTgl = friendlyFire,
            LivesMenu = lives,
            MaxHealthMenu = health,
            StartingArmorMenu = armor,
            AutoRespawnTgl = respawn,
            VolumeMenu = volume,
            RankedArmorTgl = ranked,
            UnlimitedAmmoTgl = ammo,
        };
        view.WeaponPanelBtn.Interactable = view.BtnCreate.Interactable = false;
        return Screen<GameLobbyController>(c => c.View = view,
            ArenaHeader("Game lobby", view.BtnBack),
            Tabs(view.GamePanelBtn, view.WeaponPanelBtn, view.PlayerPanelBtn, view.GunPanelBtn),
            Scroll(0, view.GamePanel, view.WeaponPanel, view.PlayerPanel, view.GunPanel).Fill(),
            BottomBar(Spacer(), view.BtnCreate.Wide(ActionWidth))).With(view);
    }

    private static Dropdown SettingChoice(params string[] options) => Choice(options).Wide(440);
}
