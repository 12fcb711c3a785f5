/*
 * Drives the screen and pop-up manager through whole life cycles on a simulated stage and checks
 * the order of what happens. The constructor registers scene and template builders, so a load or
 * an opened pop-up creates small object trees holding the private controllers below. Those
 * controllers and their trigger attributes write to one shared list, which the tests compare with
 * an expected sequence. Loading only records a request; frames must then be run through the driver
 * before the new screen exists, so tests either use the Open helper or run the frames themselves
 * to look at the time between.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Xunit;

namespace Ui;

public class ScreenTests : StageTest
{
    /// <summary>
    /// Static because the nested attributes and controllers write to it without knowing the test
    /// instance. xUnit builds a new instance for each test, so clearing it in the constructor keeps
    /// entries of an earlier test out of the comparisons.
    /// </summary>
    private static readonly List<string> Calls = [];

    public ScreenTests()
    {
        Calls.Clear();
        // First throws this very text whenever it is torn down, and most tests here tear it down.
        // Change both strings together, or the logged error no longer matches what is allowed.
        Log.Allow("An end that fails keeps no screen registered");
        Layouts.AddScene("First", () => Scene<First>());
        Layouts.AddScene("Second", () => Scene<Second>());
        Layouts.AddTemplate(TemplateFactory.GetPath(typeof(QuestionPopUpController)), PopUp<QuestionPopUpController>);
        Layouts.AddTemplate(TemplateFactory.GetPath(typeof(OnlyPopUpController)), PopUp<OnlyPopUpController>);
    }

    private static SceneObject Scene<T>() where T : Component, new() =>
        new SceneObject(typeof(T).Name, new SceneObject("input").With(new EventSystem())).With(new Canvas()).With(new T());

    /// <summary>
    /// The canvas order of 3 is the base of the sorting numbers expected further down: 13, 23 and
    /// 33 are 3 plus one, two and three steps of 10. The button is both placed in the tree and
    /// handed to the controller, so a tap on the object "close" and a click on CloseButton reach
    /// the same one.
    /// </summary>
    private static SceneObject PopUp<T>() where T : UIPopUpController, new()
    {
        var close = new Button();
        return new SceneObject("popup", new SceneObject("close").With(new Image()).With(close))
            .With(new Canvas { SortingOrder = 3 }).With(new T { CloseButton = close });
    }

    /// <summary>
    /// Does not finish by itself, so a screen carrying it stays unstarted until a test calls
    /// FinishTrigger on Last.
    /// </summary>
    private class Waiting : UIControllerTriggerAttribute
    {
        public static Waiting? Last;
        public override void OnControllerStart(UIController controller) { Last = this; Calls.Add("waiting"); }
    }

    /// <summary>
    /// Finishes twice on purpose: the surplus call must neither start the screen a second time nor
    /// count for another trigger. The exact lists in the tests would show a doubled "starts" entry.
    /// </summary>
    private class Immediate : UIControllerTriggerAttribute
    {
        public override void OnControllerStart(UIController controller) { Calls.Add("immediate"); FinishTrigger(); FinishTrigger(); }
    }

    /// <summary>
    /// Sits on the base class and still runs for First and Second, so the attribute is inherited.
    /// Second therefore has two triggers, Waiting and this one.
    /// </summary>
    [Immediate]
    private abstract class Screen : UISceneController
    {
        protected override void OnStart(object?[] args) => Calls.Add($"{GetType().Name} starts {string.Join(" ", args)}");
        protected override void OnAfterStart() => Calls.Add("after");
    }

    [UISceneName("First")]
    private class First : Screen
    {
        /// <summary>
        /// Fails at the end of its life so that every change away from First also checks that the
        /// manager still unregisters and destroys a screen whose cleanup throws.
        /// </summary>
        protected override void OnReleaseResources()
        {
            base.OnReleaseResources();
            throw new InvalidOperationException("An end that fails keeps no screen registered");
        }
    }

    [UISceneName("Second"), Waiting]
    private class Second : Screen;

    private class Nameless : UISceneController;

    private class QuestionPopUpController : UIPopUpController
    {
        public override object? Result => "yes";
        protected override void BeforePopUpClose() => Calls.Add("before close");
    }

    [Singletone]
    private class OnlyPopUpController : QuestionPopUpController;

    private class UnknownPopUpController : UIPopUpController;

    /// <summary>
    /// Joins the request and the frames that carry it out. Tests that need the state between the
    /// two call UIManager.Load directly.
    /// </summary>
    private void Open<T>(params object?[] args)
    {
        UIManager.Load(typeof(T), args);
        Driver.Frames();
    }

    [Fact]
    public void A_screen_gets_its_arguments_and_starts_when_every_trigger_is_done()
    {
        UIManager.SceneLoaded.Add(() => Calls.Add("loaded"));
        Open<First>(1, "a");
        // The handler of SceneLoaded comes before the triggers, the triggers before OnStart with
        // the joined arguments, and OnAfterStart last.
        Assert.Equal(["loaded", "immediate", "First starts 1 a", "after"], Calls);
        var first = Assert.IsType<First>(UIManager.CurrentSceneController);

        Calls.Clear();
        UIManager.SceneUnloaded.Add(controller => Calls.Add($"{controller.GetType().Name} unloaded"));
        UIManager.Load(typeof(Second));
        // The current controller is given up as soon as the load is requested, before any frame
        // has run.
        Assert.Null(UIManager.CurrentSceneController);
        Driver.Frames(5);
        Assert.False(first.IsAlive);
        // Five frames pass and neither "immediate" nor a start is listed: triggers run one after
        // another, and Waiting holds up the rest.
        Assert.Equal(["First unloaded", "loaded", "waiting"], Calls);
        Waiting.Last!.FinishTrigger();
        // Skips the three entries checked above. "Second starts " ends in a blank because joining
        // no arguments gives an empty text.
        Assert.Equal(["immediate", "Second starts ", "after"], Calls.Skip(3));
    }

    [Fact]
    public void A_newer_load_takes_the_place_of_one_that_has_not_begun_with_its_arguments()
    {
        // No frame runs before the next load, so First is not created. Its arguments must vanish
        // with it instead of passing to Second or to the later First, and "waiting" as the sole
        // entry shows that just one screen came up.
        UIManager.Load(typeof(First), "for first");
        Open<Second>();
        Assert.Empty(UIManager.CurrentSceneController!.Args);
        Assert.Equal(["waiting"], Calls);
        Open<First>();
        Assert.Empty(UIManager.CurrentSceneController!.Args);
    }

    [Fact]
    public void Screens_loaded_beside_each_other_get_their_own_arguments()
    {
        // Both requests are pending at once, so a single shared slot for arguments would let the
        // second overwrite the first.
        UIManager.LoadAdditive(typeof(First), "for first");
        UIManager.LoadAdditive(typeof(Second), "for second");
        Driver.Frames(2);
        Assert.Equal(["for first"], Stage.Find<First>()!.Args);
        Assert.Equal(["for second"], Stage.Find<Second>()!.Args);
    }

    [Fact]
    public void A_pop_up_opened_while_a_screen_loads_leaves_that_ones_arguments_alone()
    {
        Open<Second>();
        UIManager.Load(typeof(First), "for first");
        // The pop-up is created between the request and the frame that builds First. It must come
        // up with no arguments and must not use up those kept for the screen.
        Assert.Empty(UIManager.OpenPopUp<QuestionPopUpController>().Args);
        Driver.Frames();
        Assert.Equal(["for first"], UIManager.CurrentSceneController!.Args);
    }

    [Fact]
    public void A_controller_without_a_scene_is_refused()
    {
        // The refusal comes from the Load call itself, so no frames are needed to see it.
        var refusal = Assert.Throws<InvalidOperationException>(() => UIManager.Load(typeof(Nameless)));
        Assert.Equal($"Scene name for type {typeof(Nameless).FullName} not defined. Use UISceneNameAttribute", refusal.Message);
    }

    [Fact]
    public void Pop_ups_lie_above_each_other_and_tell_their_result()
    {
        Open<First>();
        var (one, two) = (UIManager.OpenPopUp<QuestionPopUpController>("x"), UIManager.OpenPopUp<QuestionPopUpController>());
        // Orders are the template's 3 plus 10 for the first and 20 for the second. The plane
        // distances run the other way, 100 - 13 = 87 and 100 - 23 = 77, so a higher pop-up is
        // nearer to the camera.
        Assert.Equal([13, 23], new[] { one, two }.Select(p => p.Host.Get<Canvas>()!.SortingOrder));
        Assert.Equal([87f, 77f], new[] { one, two }.Select(p => p.Host.Get<Canvas>()!.PlaneDistance));
        Assert.NotNull(one.Host.Get<Canvas>()!.Camera);
        Assert.Equal(["x"], one.Args);
        Driver.Frames();

        Calls.Clear();
        one.Closed.Add(popUp => Calls.Add($"closed with {popUp.Result}"));
        // The click closes the pop-up and the direct Close comes on top of it. One "before close"
        // and one "closed" entry show that a repeated close has no effect.
        one.CloseButton!.Click();
        one.Close();
        Assert.Equal(["before close", "closed with yes"], Calls);
        Driver.Frames();
        Assert.False(one.IsAlive);
        Assert.Equal(1, UIManager.CountOpenedPopUps);
        // Closing one pop-up gave back its step, so with one still open the next gets 3 + 20 = 23
        // again.
        Assert.Equal(23, UIManager.OpenPopUp<QuestionPopUpController>().Host.Get<Canvas>()!.SortingOrder);

        Open<First>();
        Assert.Equal(0, UIManager.CountOpenedPopUps);
        // The two pop-ups that went with the old screen are no longer counted, yet their steps are
        // not given back: the order is 3 + 30 = 33, not 13.
        Assert.Equal(33, UIManager.OpenPopUp<QuestionPopUpController>().Host.Get<Canvas>()!.SortingOrder);
    }

    [Fact]
    public void Pop_ups_that_went_with_their_screens_never_lift_one_above_a_dialog()
    {
        Open<First>();
        // Destroying the host bypasses Close, so steps are not returned in the ordinary way. A
        // thousand unchecked steps of 10 would lift the order to about 10000, which must still
        // stay below the dialog.
        for (var i = 0; i < 1000; i++)
            UIManager.OpenPopUp<QuestionPopUpController>().Host.DestroyNow();
        UIManager.ShowWarningDialog("text");
        Driver.Frames();
        var dialog = Stage.FindByName("DialogWindow")!.Get<Canvas>()!;
        Assert.True(UIManager.OpenPopUp<QuestionPopUpController>().Host.Get<Canvas>()!.SortingOrder < dialog.SortingOrder);
    }

    [Fact]
    public void A_pop_up_that_went_with_its_screen_is_not_kept_in_memory()
    {
        Open<First>();
        var popUp = OpenUnheld();
        Driver.Frames();
        Open<Second>();
        Driver.Frames(2);

        // A weak reference does not keep its target alive, so the pop-up survives this collection
        // only if the framework still holds on to it.
        GC.Collect();
        Assert.False(popUp.IsAlive);

        // Must stay a separate method that is not inlined. Otherwise the test's own stack frame
        // could keep the strong reference and the check would fail for no fault of the framework.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference OpenUnheld() => new(UIManager.OpenPopUp<QuestionPopUpController>());
    }

    [Fact]
    public void The_glass_takes_what_misses_the_pop_up()
    {
        Open<First>();
        var below = Stage.FindByName("First")!;
        var button = new Button();
        var clicks = 0;
        button.Clicked.Add(() => clicks++);
        var target = new SceneObject("below").With(new Image()).With(button);
        target.SetParent(below);
        target.Rect.AnchoredPosition = new(300, 300);
        Driver.Frames();
        Driver.Tap("below");
        Assert.Equal(1, clicks);

        var popUp = UIManager.OpenPopUp<QuestionPopUpController>();
        Driver.Frames();
        // Taps the same spot as before by its coordinates. The count stays at 1 because the layer
        // that comes with the pop-up takes the tap before the button below it.
        Driver.TapAt(new(target.Rect.WorldPosition.X, target.Rect.WorldPosition.Y));
        Assert.Equal(1, clicks);
        Driver.Tap("close");
        Driver.Frames();
        Assert.False(popUp.IsAlive);
        Driver.Tap("below");
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void There_is_one_pop_up_of_a_singletone_class_and_none_without_a_template()
    {
        Open<First>();
        var first = UIManager.OpenPopUp<OnlyPopUpController>();
        first.Closed.Add(_ => Calls.Add("closed"));
        UIManager.OpenPopUp<OnlyPopUpController>();
        var last = UIManager.OpenPopUp<OnlyPopUpController>();
        Driver.Frames();
        // Of three opened in a row only the last is left, and the replaced first one went without
        // raising Closed.
        Assert.Equal([last], Stage.FindAll<OnlyPopUpController>());
        Assert.DoesNotContain("closed", Calls);

        // No template was registered for this class: the caller gets null and the log names the
        // path that was looked for.
        Assert.Null(UIManager.OpenPopUp<UnknownPopUpController>());
        Assert.True(HasRecord(TemplateFactory.GetPath(typeof(UnknownPopUpController))));
    }

    [Fact]
    public void A_pop_up_gone_before_its_start_leaves_the_screen_registered()
    {
        Open<First>();
        var unloaded = 0;
        UIManager.SceneUnloaded.Add(_ => unloaded++);
        // Destroyed before any frame, so the pop-up has not started. Its end must not be taken for
        // the end of the screen, which would raise SceneUnloaded and clear the current controller.
        UIManager.OpenPopUp<QuestionPopUpController>().Host.DestroyNow();
        Assert.Equal(0, unloaded);
        Assert.IsType<First>(UIManager.CurrentSceneController);
    }

    [Fact]
    public void The_blocker_is_one_switch_and_goes_with_the_screen()
    {
        // Without a screen there is nothing to block, so the request has no effect and is not
        // remembered.
        UIManager.ShowBlocker(true);
        Assert.False(UIManager.IsShowedBlocker);
        Open<First>();
        UIManager.ShowBlocker(true);
        UIManager.ShowBlocker(false);
        Assert.True(UIManager.IsShowedBlocker);
        // Two shows are undone by one hide: the blocker is a switch, not a counter.
        UIManager.HideBlocker();
        Assert.False(UIManager.IsShowedBlocker);

        UIManager.ShowBlocker(false);
        Open<First>();
        Assert.False(UIManager.IsShowedBlocker);
    }

    /// <summary>
    /// The attribute ties the command to the current screen: it is hosted on the screen's own
    /// object and so dies with it.
    /// </summary>
    [CommandScopeScene]
    private class OfScreen : StateCommand;

    [Fact]
    public void A_command_of_a_screen_goes_with_it()
    {
        Open<First>();
        var command = Command.Execute<OfScreen>();
        Assert.Same(UIManager.CurrentSceneController!.Host, command.Host);
        Open<First>();
        Assert.False(command.IsAlive);
    }
}
