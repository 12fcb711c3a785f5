/*
 * Builds the scene objects of the player pop-up and stores each control in the view while creating
 * it, which is how the states reach them later. PlayerStatsPopup makes the controller, takes its
 * view, builds the two pages and puts the sheet around them; the other methods build parts of the
 * editing page. The pop-up starts with only its spinner showing, the pages hidden and OK disabled,
 * until PlayerStatsPopupReadyState turns all three round. Texts and limits are filled in by the
 * states and the view, not here.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

internal static class PlayerStatsPopupLayout
{
    /// <summary>
    /// Serves both as the width of a step button and as the base of the field's padding, so the
    /// number stays clear of the buttons when this changes.
    /// </summary>
    private const float StepWidth = 96;

    [Template("PopUps/PlayerStats/PlayerStatsPopup")]
    private static SceneObject PlayerStatsPopup()
    {
        var popUp = new PlayerStatsPopupController();
        // The controller brings its own view. The layout has to fill that one, because the states
        // read their controls through Controller.View.
        var view = popUp.View;
        var (progress, editing) = (Loading("Applying the changes...").Hidden(), EditingPage(view));
        // The order must match EditingPage = 0 and ProgressPage = 1 in the view: IsInProgress
        // picks the page by its index alone.
        view.ViewStack = new TrvViewStack { Views = [editing.Get<LayoutGroup>()!, progress.Get<LayoutGroup>()!] };
        return PopUp(Sheet(
            view.TitleText = Title(""),
            popUp.CloseButton = IconButton(Icon.Close),
            Layers(view.LoadingSpinner = Loading(), Layers(progress, editing).With(view.ViewStack).Hidden()).With(view.Choices),
            view.CancelButton = Quiet("Cancel"),
            view.OkButton = Primary("OK").Named("confirm").Wide(312).Disabled())).With(view).With(popUp);
    }

    /// <summary>The package comes last: it takes the room that is left, and scrolls.</summary>
    private static SceneObject EditingPage(PlayerStatsPopupView view) => Column(Space.M,
        view.Choices.GunPart(),
        view.Choices.DeckPart(),
        view.StatsControlsContainer = Statistics(view),
        view.ButtonsContainer = Column(Space.M, Hairline(), Actions(view), Hairline()),
        Layers(view.Choices.PackagePart(), view.UpsellPackagePreviewRenderer = PackagePreview().Hidden()).FillHeight());

    /// <summary>
    /// An editor has to stand inside this container, since ApplyActivePlayerChangesCommand searches
    /// its children for the editors to tell of the order it sent. A new figure also needs its
    /// bounds in InitEditors, a Follow in UpdateView and an entry in GetEditedProperties.
    /// </summary>
    private static SceneObject Statistics(PlayerStatsPopupView view) => Column(Space.M,
        Grid(3, Space.M,
            view.Lives = Editor("Lives"),
            view.Health = Editor("Health"),
            view.Ammo = Editor("Ammo"),
            view.Mags = Editor("Mags"),
            view.Kills = Editor("Kills"),
            view.Deaths = Editor("Deaths"),
            view.Streaks = Editor("Streaks"),
            view.LongestStreaks = Editor("Longest streaks"),
            view.Score = Editor("Score")),
        Grid(2, Space.M,
            view.CurrentWeapon = WeaponButton(view),
            Grid(2, Space.M,
                Figure("K/D", view.Kdratio = Heading("")),
                Figure("ACC", view.Accuracy = Heading(""), Heading("%")))));

    private static ChangeableItemNumeric Editor(string name)
    {
        // a field for digits only would let "-5" pass as 5; the editor refuses the text as a whole
        var field = Field().Named($"{name} field").High(Measure.ControlL);
        // The step buttons lie over the two ends of the field, so the text is moved in by 96 less
        // Space.S.
        field.Host.Padded(new Padding(StepWidth - Space.S, 0));
        (field.SelectsWhole, field.Line!.Style, field.Line.Alignment) = (true, TextStyle.Title, TextAlignment.Center);
        // Created before the row below, as the buttons and the frame are stored in it while the
        // layers are being built. It joins the captioned object at the end.
        var editor = new ChangeableItemNumeric { Input = field.Host.Add(new ScoreInput()) };
        return Captioned(name, Layers(
            field,
            Row(0,
                editor.DecreaseButton = Step(Icon.Minus, $"less {name}"),
                Spacer(),
                editor.IncreaseButton = Step(Icon.Plus, $"more {name}")).FillHeight(0),
            editor.Highlighter = Highlighter())).Add(editor);
    }

    private static Button Step(Sprite sign, string name) => IconButton(sign).Named(name).Wide(StepWidth).Large();

    /// <summary>
    /// A frame without a fill that lies over its control. RaycastTarget is off so that touches
    /// reach the field and the buttons beneath it.
    /// </summary>
    private static SceneObject Highlighter() => new SceneObject("edited")
        .With(new Image { Color = Color.Clear, Corner = Corner.Control, Outline = 6, OutlineColor = Theme.Accent, RaycastTarget = false })
        .Over().Hidden();

    private static Button WeaponButton(PlayerStatsPopupView view)
    {
        var button = Secondary(Icon.Gun, PlayerStatsPopupView.NoWeapon).Named("current weapon").Large();
        // The label takes all free width, which pushes the arrow added next to the right end of
        // the button.
        button.Label!.FillWidth().Alignment = TextAlignment.Left;
        Sign(Icon.ChevronRight).Host.SetParent(button.Host);
        (view.WeaponHighlighter = Highlighter()).SetParent(button.Host);
        return button;
    }

    /// <summary>
    /// The caller makes the value text and keeps it in the view, so it can be changed later. K/D
    /// passes no unit, ACC adds a percent sign.
    /// </summary>
    private static SceneObject Figure(string name, Text value, SceneObject? unit = null) =>
        Row(12, Heading(name).In(Theme.MutedText), value, unit).Aligned(TextAlignment.Center).High(Measure.ControlL);

    /// <summary>No more than five of them fit a player's state at a time.</summary>
    private static CanvasGroup Actions(PlayerStatsPopupView view) => view.ButtonsGroup = Row(Space.S,
        view.StartGame = Action(Secondary(Icon.Play, "Start")),
        view.ReturnInGame = Action(Secondary(Icon.PlayerAdd, "Return")),
        view.SpawnPlayer = Action(Secondary(Icon.Heart, "Spawn")),
        view.ResetGame = Action(Secondary(Icon.Restart, "Reset")),
        view.KillPlayer = Action(Danger(Icon.Skull, "Kill")),
        view.EndGame = Action(Danger(Icon.Stop, "End")),
        view.BanPlayer = Action(Danger(Icon.Lock, "Ban"))).Add<CanvasGroup>();

    /// <summary>
    /// The buttons that are active share the width of the row, so a player's state with fewer
    /// actions gets wider ones.
    /// </summary>
    private static Button Action(Button button)
    {
        button.Host.Padded(new Padding(Space.S, 0));
        return button.Large().FillWidth();
    }
}
