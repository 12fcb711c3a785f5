/*
 * Builds the lobby scene: a header, four tabs, the four panels lying over each other, and a bottom
 * bar. Each control is stored in the GameLobbyView while the tree is built, which is how the
 * states reach it. The amounts on the player and gun panels share one pattern, a dropdown between
 * a minus and a plus button, and the volume adds a row of bars that follows its dropdown and can
 * also set it.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameLobbyLayout
{
    /// <summary>
    /// AmountHeight serves the dropdown, its step buttons and their row alike, so that they line
    /// up.
    /// </summary>
    private const float ActionWidth = 320, AmountHeight = 288, BarsHeight = 560, RuleHeight = 680;

    /// <summary>
    /// Each text stands at the place of its own number, so the volume's entry can be used as the
    /// level itself.
    /// </summary>
    private static readonly string[] Volumes = ["0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "10"];

    [Scene("GameLobby")]
    private static SceneObject GameLobby()
    {
        var view = new GameLobbyView();
        // Only the game panel starts visible; the others are hidden until their tab is chosen.
        // Cancel and Done are hidden at first too, and Create is disabled.
        return Screen<GameLobbyController>(c => c.View = view,
            ArenaHeader("Game lobby", view.BtnBack = IconButton(Icon.Back)),
            Tabs(
                view.GamePanelBtn = Tab("Game", Icon.Clock),
                view.WeaponPanelBtn = Tab("Weapons", Icon.Ammo),
                view.PlayerPanelBtn = Tab("Players", Icon.Player),
                view.GunPanelBtn = Tab("Guns", Icon.GunFlash)),
            Layers(
                view.GamePanel = GameRules(view),
                view.PlayerPanel = PlayerRules(view).Hidden(),
                view.GunPanel = GunRules(view).Hidden(),
                view.WeaponPanel = LobbyWeaponsLayout.Weapons(view).Hidden()).With(view.Rules).Fill(),
            BottomBar(
                Spacer(),
                view.CancelBtn = Secondary("Cancel").OnBackKey().Hidden(),
                view.DoneSelectionBtn = Primary("Done").Wide(ActionWidth).Hidden(),
                view.BtnCreate = Primary(Icon.Check, "Create").Wide(ActionWidth).Disabled())).With(view);
    }

    private static SceneObject GameRules(GameLobbyView view) => Panel(
        SettingBlock("Game time", view.GameTimeTgl = OnOff(), TimeFields(
            "Minutes", view.MinutsInput = NumberField(2).Named("minutes"),
            "Seconds", view.SecondsInput = NumberField(2).Named("seconds"))),
        SettingBlock("Score to win", view.ScoreToWinTgl = OnOff(),
            Captioned("Points", view.ScoreToWinInput = NumberField(4).Named("score to win"))),
        SettingsCard(
            Setting("Night mode", view.NightModTgl = OnOff()).FillHeight(),
            Setting("Kids mode", view.KidModTgl = OnOff()).FillHeight(),
            Setting("Friendly fire", view.FriendlyFireTgl = OnOff()).FillHeight()).FillHeight());

    /// <summary>
    /// The three number lists are empty here and get their entries from GameLobbyInitState, because
    /// the armor list depends on the arena's maximum.
    /// </summary>
    private static SceneObject PlayerRules(GameLobbyView view) => Panel(
        Amount(Icon.Heart, "Lives", view.LivesMenu = Numbers()),
        Amount(Icon.Medic, "Maximum health", view.MaxHealthMenu = Numbers()),
        Amount(Icon.Shield, "Starting armor", view.StartingArmorMenu = Numbers()),
        SettingsCard(Row(Space.M, CardSign(Icon.Restart), Setting("Automatic respawn", view.AutoRespawnTgl = OnOff()).FillWidth())));

    /// <summary>
    /// The volume's entries are fixed, so they are given here. The dropdown is assigned in an
    /// earlier argument than the one that builds the bars, so it exists when they attach to it.
    /// </summary>
    private static SceneObject GunRules(GameLobbyView view) => Panel(
        Amount(Icon.Volume, "Volume", view.VolumeMenu = Numbers(Volumes), VolumeBars(view.VolumeMenu)),
        Row(Space.M,
            Rule(Icon.Ranked, "Ranked weapons", view.RankedArmorTgl = OnOff()),
            Rule(Icon.Ammo, "Unlimited ammo", view.UnlimitedAmmoTgl = OnOff())).High(RuleHeight));

    private static SceneObject Panel(params ReadOnlySpan<SceneObject?> cards) =>
        Column(Space.M, cards).Padded(new Padding(0, 0, 0, Space.M));

    /// <summary>A number that is chosen from its list or stepped through it.</summary>
    private static SceneObject Amount(Sprite icon, string name, Dropdown choice, SceneObject? picture = null) => ChoiceCard(icon, name,
        picture,
        Row(Space.M, Step(choice, Icon.Minus, -1).Named($"less {name}"), choice, Step(choice, Icon.Plus, 1).Named($"more {name}"))
            .High(AmountHeight)).InTheMiddle();

    private static Dropdown Numbers(params string[] options) => LargeChoice(AmountHeight, TextStyle.DisplayL, TextStyle.DisplayM, options);

    private static Button Step(Dropdown choice, Sprite icon, int step)
    {
        var button = FilledIconButton(icon).Wide(Measure.ControlXl).High(AmountHeight);
        // Moves the place in the list, not the number shown: plus on starting armor goes from
        // "Off" at 0 to "1" at 1. It sets the same Value as a choice from the list, so whoever
        // listens to the dropdown needs no handling of its own for the buttons.
        button.Clicked.Add(() => choice.Value += step);
        return button;
    }

    /// <summary>
    /// Makes bars for the levels 1 to 10. Level 0 has none; it is reached through the list or the
    /// minus button and leaves all bars unlit.
    /// </summary>
    private static SceneObject VolumeBars(Dropdown volume) =>
        Row(Space.M, [.. Enumerable.Range(1, Volumes.Length - 1).Select(level => VolumeBar(volume, level))])
            .Padded(new Padding(0, 0, 0, Space.Xl));

    /// <summary>Lit from its level on; a tap anywhere in its column chooses that.</summary>
    private static SceneObject VolumeBar(Dropdown volume, int level)
    {
        // The height grows with the level: 56 for level 1, 280 for level 5 and the full 560 for
        // level 10.
        var bar = Plate(Theme.Raised, Corner.Tab).High(BarsHeight * level / (Volumes.Length - 1));
        var button = new Button { IsPassedByKeys = true };
        button.Clicked.Add(() => volume.Value = level);
        // The bar keeps no state of its own but follows the dropdown, however its value was
        // changed. A volume of 3 lights the bars 1 to 3.
        volume.ValueChanged.Add(value => bar.Color = value >= level ? Theme.Accent : Theme.Raised);
        // The spacer pushes the bar to the bottom. The clear image and the button belong to the
        // whole column, so a tap above a short bar counts as well.
        return Column(0, Spacer(), bar).Named($"volume {level}").With(new Image { Color = Color.Clear }).With(button)
            .FillWidth().High(BarsHeight);
    }

    /// <summary>
    /// Stacks sign, name and switch in the middle of a card; two of them share the row below the
    /// volume.
    /// </summary>
    private static SceneObject Rule(Sprite icon, string name, SceneObject control) =>
        Card(Middle(Sign(icon, Measure.IconXl, Theme.MutedText), Gap(Space.S), Title(name), Gap(Space.L), control)).Fill();
}
