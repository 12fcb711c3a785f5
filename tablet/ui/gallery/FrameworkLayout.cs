/*
 * Builds the sample screen that tries the framework, with its row, pop-up and combo box entry
 * templates, and the samples that drive it. Each layout method makes a controller, stores the
 * widgets in its properties while building them and attaches it to the finished object. MakePage
 * leads from the gallery to this screen, and its back button loads the gallery again. The samples
 * open the screen through Show and then tap or wait for what they want to display.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.ComboBox;
using Trevano.UI.Controls;
using Trevano.UI.Controls.Containers;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class FrameworkLayout
{
    // entries slide down by one and a half of their height and the distances between them
    private const float ChoiceWidth = 800, ChoiceDistance = 136, EntriesRise = Measure.ControlM * 1.5f;

    /// <summary>The page of the gallery that leads here.</summary>
    public static SceneObject MakePage()
    {
        var open = Primary("Open the sample screen");
        // Loads by the type of the controller, whose UISceneName must match the scene name given
        // to Framework.
        open.Clicked.Add(static () => UIManager.Load(typeof(FrameworkSceneController)));
        return Column(Space.M, Section("Screens, pop-ups, questions and long lists"), open);
    }

    [Scene("GalleryFramework")]
    private static SceneObject Framework()
    {
        // The order of the tabs is the order of the views below and of the numbers the samples
        // pass to Show: 0 dialogs, 1 paged rows, 2 rows of any height.
        var screen = new FrameworkSceneController { Tabs = [Tab("Dialogs"), Tab("10,000 rows"), Tab("Rows of any height")] };
        // The assignments inside the expression hand each widget to the controller as it is made.
        // One left out stays null and fails when OnStart uses it.
        var dialogs = Column(Space.M,
            Row(Space.M, screen.OpenPopUpButton = Secondary("Open a pop-up"), screen.AskButton = Secondary("Ask a question")),
            screen.Answer = Body("No answer yet"),
            Section("Combo box"),
            Row(0, screen.ComboBox = ComboBox())).Fill();
        // All three views lie on top of each other, and the view stack chooses among them.
        var views = Layers(
            dialogs,
            screen.Rows = ListLayouts.PagedList(rowsOnScreen: 15),
            screen.DynamicRows = ListLayouts.DynamicList(rowsOnScreen: 14, Space.S));
        screen.Views = new TrvViewStack { Views = [dialogs.Get<LayoutGroup>()!, screen.Rows, screen.DynamicRows] };
        var back = IconButton(Icon.Back);
        back.Clicked.Add(static () => Stage.Current.Scenes.Load("Gallery"));
        // The controller is attached last, when its tabs, lists and buttons are all set.
        return Screen(Header("Framework", back), Tabs([.. screen.Tabs]), views.With(screen.Views).FillHeight()).With(screen);
    }

    [Template("Gallery/SampleRow")]
    private static SceneObject SampleRow()
    {
        var row = new SampleRow();
        // The row is lower than RowHeight by one small space, which leaves a gap between
        // neighbours.
        return ListRow(row.Title = Heading("")).AsPage(SampleRows.RowHeight - Space.S).With(row);
    }

    [Template("Gallery/SamplePopUp")]
    private static SceneObject SamplePopUp()
    {
        var popUp = new SamplePopUpController();
        return PopUp(Dialog(
            Title("Sample"),
            popUp.Message = Body(""),
            popUp.CloseButton = Secondary("Cancel"),
            popUp.AgreeButton = Primary("Agree"))).With(popUp);
    }

    /// <summary>
    /// Puts together the parts the combo box view needs and returns the controller rather than the
    /// object, because the screen keeps the controller to fill the list later.
    /// </summary>
    private static ComboBoxController ComboBox()
    {
        var main = new ComboBoxItem();
        var background = new Image { Color = Theme.Raised, Corner = Corner.Control };
        // The entries start without height; their rectangle goes to the view as the length of the
        // scrolled content.
        var entries = new SceneObject("entries").At(new(0.5f, 1), new(0, EntriesRise), new(ChoiceWidth, 0));
        var view = new ComboBoxView
        {
            MainItemInList = main,
            ScrollContentLength = entries.Rect,
            ImgBackground = background,
            CanvasGroup = new CanvasGroup(),
            DistanceBetweenItems = (int)ChoiceDistance,
            AnimTime = 0.2f,
            MaxBacgroundLength = 900,
        };
        // Hangs one ChoiceDistance below the top edge and has no height at first. Its image is
        // also the view's background.
        var backdrop = new SceneObject("backdrop").With(background).At(new(0.5f, 1), new(0, -ChoiceDistance), new(ChoiceWidth, 0));
        var controller = new ComboBoxController { View = view };
        // The object needs no variable: the returned controller is attached to it.
        new SceneObject("combo box", backdrop, entries, Choice(main).Over())
            .With(view).With(view.CanvasGroup).With(controller).Wide(ChoiceWidth).High(Measure.ControlM);
        return controller;
    }

    /// <summary>
    /// One entry of the opened list, with the same width and height as the main choice.
    /// </summary>
    [Template("Gallery/SampleChoice")]
    private static SceneObject SampleChoice() =>
        Choice(new SampleChoice()).At(new(0.5f, 1), default, new(ChoiceWidth, Measure.ControlM));

    /// <summary>
    /// Used for the main choice and for the entries alike. The item gets the button and the text
    /// found inside it, so the text "choice" is only there until a real label is set.
    /// </summary>
    private static SceneObject Choice(ComboBoxItem item)
    {
        item.ListButton = Secondary("choice");
        item.LabelText = item.ListButton.Host.GetInChildren<Text>(includeInactive: true)!;
        return item.ListButton.Host.With(item);
    }

    [Sample("framework")] private static void ShowDialogs(StageDriver driver) => Show(driver, 0);
    [Sample("framework-rows")] private static void ShowRows(StageDriver driver) => Show(driver, 1);
    [Sample("framework-rows-of-any-height")] private static void ShowDynamicRows(StageDriver driver) => Show(driver, 2);

    [Sample("framework-combo-box")]
    private static void ShowComboBox(StageDriver driver)
    {
        Show(driver, 0);
        // Domination is the choice made at the start, so this taps the closed combo box. The half
        // second after it is longer than the animation of 0.2 seconds.
        driver.Tap("Domination");
        driver.Seconds(0.5);
    }

    [Sample("framework-pop-up")] private static void ShowPopUp(StageDriver driver) => ShowAfterTap(driver, "Open a pop-up");
    [Sample("framework-question")] private static void ShowQuestion(StageDriver driver) => ShowAfterTap(driver, "Ask a question");

    private static void ShowAfterTap(StageDriver driver, string button)
    {
        Show(driver, 0);
        driver.Tap(button);
        driver.Frames(2);
    }

    /// <summary>
    /// The first frames let the controller start before it is asked for a view, since its OnStart
    /// chooses view 0 and would undo an earlier choice. The later ones let the new view settle.
    /// </summary>
    private static void Show(StageDriver driver, int view)
    {
        driver.Show("GalleryFramework");
        driver.Frames(3);
        driver.Stage.Find<FrameworkSceneController>()!.Show(view);
        driver.Frames(3);
    }
}
