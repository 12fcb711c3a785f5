using Engine;
using Engine.UI;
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
        var view = new GameLobbyView();
        return Screen<GameLobbyController>(c => c.View = view,
            ArenaHeader("Game lobby", view.BtnBack = IconButton(Icon.Back)),
            Tabs(
                view.GamePanelBtn = Tab("Game", Icon.Clock),
                // the loadout is not open yet
                view.WeaponPanelBtn = Tab("Weapons", Icon.Ammo).Disabled(),
                view.PlayerPanelBtn = Tab("Players", Icon.Player),
                view.GunPanelBtn = Tab("Guns", Icon.GunFlash)),
            Scroll(0,
                view.GamePanel = GameRules(view),
                view.WeaponPanel = Column(Space.M).Hidden(),
                view.PlayerPanel = PlayerRules(view).Hidden(),
                view.GunPanel = GunRules(view).Hidden()).Fill(),
            BottomBar(Spacer(), view.BtnCreate = Primary(Icon.Check, "Create").Wide(ActionWidth).Disabled())).With(view);
    }

    private static SceneObject GameRules(GameLobbyView view) => Column(Space.M,
        SettingBlock("Game time", view.GameTimeTgl = OnOff(), TimeFields(
            "Minutes", view.MinutsInput = NumberField(2).Named("minutes"),
            "Seconds", view.SecondsInput = NumberField(2).Named("seconds"))),
        SettingBlock("Score to win", view.ScoreToWinTgl = OnOff(),
            Captioned("Points", view.ScoreToWinInput = NumberField(4).Named("score to win"))),
        SettingsCard(
            Setting("Night mode", view.NightModTgl = OnOff()),
            Setting("Kids mode", view.KidModTgl = OnOff()),
            Setting("Friendly fire", view.FriendlyFireTgl = OnOff())));

    private static SceneObject PlayerRules(GameLobbyView view) => SettingsCard(
        Setting("Lives", view.LivesMenu = SettingChoice()),
        Setting("Maximum health", view.MaxHealthMenu = SettingChoice()),
        Setting("Starting armor", view.StartingArmorMenu = SettingChoice()),
        Setting("Automatic respawn", view.AutoRespawnTgl = OnOff()));

    private static SceneObject GunRules(GameLobbyView view) => SettingsCard(
        Setting("Volume", view.VolumeMenu = SettingChoice(Volumes)),
        Setting("Ranked weapons", view.RankedArmorTgl = OnOff()),
        Setting("Unlimited ammo", view.UnlimitedAmmoTgl = OnOff()));

    private static Dropdown SettingChoice(params string[] options) => Choice(options).Wide(440);
}
