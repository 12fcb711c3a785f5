/*
 * Checks components with a model, views, the view stack, images, buttons, timers and the pool by
 * running them on the stage that StageTest supplies. Small private classes note their callbacks as
 * words or add to a number, so one comparison proves which callbacks ran, how often and in what
 * order. Objects go on the stage first, Driver then lets frames or time pass, and the notes are
 * compared last. Where a test asserts before a frame has run, that timing is part of the rule.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Atlas;
using Trevano.UI.Controls;
using Trevano.UI.Controls.Containers;
using Xunit;

namespace Ui;

public class ComponentTests : StageTest
{
    private class Player : Observable;

    private class Row : TrvComponentWithModel<Player>
    {
        public readonly List<string> Calls = [];
        protected override void OnModelChanged(Player model) => Calls.Add("changed");
        /// <summary>
        /// Tells the parameter from the property: "first" means that a model arrives while Model is
        /// still null, so the hook runs before the property holds it. A model set before the start
        /// is already in the property when the hook runs, and gives "next".
        /// </summary>
        protected override void OnApplyModel(Player? model) => Calls.Add(model is null ? "none" : Model is null ? "first" : "next");
    }

    /// <summary>
    /// Unlike a plain Row, which applies nothing before its first frame, a badge applies its model
    /// on assignment and is enabled or disabled with it.
    /// </summary>
    [ActivationWithModel]
    private class Badge : Row;

    [Fact]
    public void A_component_follows_its_model_from_the_start_to_the_end()
    {
        var (first, second) = (new Player(), new Player());
        var row = SceneObject.OnStage("row").Add<Row>();
        row.Model = first;
        first.SetChanged();
        Assert.Empty(row.Calls);
        Driver.Frames();
        first.SetChanged();
        row.Model = second;
        first.SetChanged();
        row.Model = second;
        second.SetChanged();
        row.Model = null;
        second.SetChanged();
        // The first frame gives "next" and "changed", and first.SetChanged another "changed".
        // Taking second gives "next" and "changed", after which first is no longer heard.
        // Assigning second again repeats the pair, so an equal model is not skipped. Its
        // SetChanged adds "changed", null gives "none", and then second is silent too.
        Assert.Equal(["next", "changed", "changed", "next", "changed", "next", "changed", "changed", "none"], row.Calls);

        row.Model = first;
        row.Host.Destroy();
        Driver.Frames();
        row.Calls.Clear();
        first.SetChanged();
        Assert.Empty(row.Calls);
    }

    [Fact]
    public void A_component_can_be_shown_only_while_it_has_a_model()
    {
        var badge = SceneObject.OnStage("badge").Add<Badge>();
        badge.Model = null;
        Assert.False(badge.enabled);
        badge.Model = new Player();
        Assert.True(badge.enabled);
        Assert.Equal(["none", "first", "changed"], badge.Calls);
        Driver.Frames();
        Assert.Equal(5, badge.Calls.Count);

        badge.Release();
        Assert.Equal((false, true), (badge.enabled, badge.IsReleased));
        badge.enabled = true;
        Assert.False(badge.IsReleased);
    }

    private class Listener : TrvComponent, IObserver
    {
        public readonly Player Model = new();
        public readonly Signal Signal = new();
        public readonly Signal<int> Numbers = new();
        public int Heard { get; private set; }

        protected override void OnStart()
        {
            Listen(Signal, () => Heard++);
            Listen(Numbers, number => Heard += number);
            Listen(Model, this);
            // Flips the sign at the end, so the sum shows both that the release ran and that
            // nothing was heard after it: 1 + 2 + 10 = 13 becomes -13, while one more change heard
            // would make it -3.
            AtRelease(() => Heard = -Heard);
        }

        public void OnObjectChanged(Observable observable) => Heard += 10;
    }

    [Fact]
    public void A_component_listens_until_its_end()
    {
        var listener = SceneObject.OnStage("listener").Add<Listener>();
        Driver.Frames();
        listener.Signal.Raise();
        listener.Numbers.Raise(2);
        listener.Model.SetChanged();
        listener.Host.Destroy();
        Driver.Frames();
        listener.Model.SetChanged();
        Assert.Equal((false, false, -13), (listener.Signal.HasListeners, listener.Numbers.HasListeners, listener.Heard));
    }

    private class View<T> : UIViewWithModel<T> where T : class
    {
        public readonly List<string> Calls = [];
        protected override void OnInitialize() => Calls.Add("initialize");
        protected override void OnModelChanged() => Calls.Add("changed");
        /// <summary>
        /// Throws after noting its call, to show that a failing reset does not keep the view tied
        /// to its model: the last SetChanged adds no word.
        /// </summary>
        protected override void OnModelReset() { Calls.Add("reset"); throw new System.InvalidOperationException(); }
    }

    [Fact]
    public void A_view_initialises_once_and_lets_its_model_go()
    {
        Log.Expect(nameof(System.InvalidOperationException));
        var player = new Player();
        var view = SceneObject.OnStage("view").Add<View<Player>>();
        view.Model = player;
        Driver.Frames();
        player.SetChanged();
        view.Host.Destroy();
        Driver.Frames();
        player.SetChanged();
        Assert.Equal(["initialize", "changed", "changed", "reset"], view.Calls);

        // A string is no Observable, and no frame runs here: initialising and the first change
        // both happen within the assignment.
        var plain = SceneObject.OnStage("plain").Add<View<string>>();
        plain.Model = "text";
        Assert.Equal(["initialize", "changed"], plain.Calls);
    }

    private class Page : Component;

    [Fact]
    public void A_view_stack_shows_one_view_and_tells_which()
    {
        var pages = new List<Component>();
        var stack = new TrvViewStack { Views = pages };
        var tabs = new TabNavigator { Views = pages };
        var root = SceneObject.OnStage("root");
        for (var i = 0; i < 3; i++)
        {
            var page = new SceneObject("page" + i);
            pages.Add(page.Add<Page>());
            page.SetParent(root);
        }

        var told = new List<string>();
        stack.OnViewChanged.Add(view => told.Add(view.Host.Name));
        root.Add(stack);
        Driver.Frames();
        Assert.Equal("page0", stack.SelectedView!.Host.Name);
        foreach (var index in new[] { 2, 2, -3, 7 }) stack.SelectedIndex = index;
        stack.SelectedView = pages[1];
        stack.SelectedView = pages[1];
        // page0, selected at the start, is not told. Index 2 is told once although set twice, -3
        // is held to 0, 7 to the last index 2, and page1 is told once as well.
        Assert.Equal(["page2", "page0", "page2", "page1"], told);
        Assert.Equal([false, true, false], pages.ConvertAll(p => p.Host.Active));
        Assert.True(stack.IsViewSelected((Page)pages[1]));
        Assert.Same(pages[0], stack.GetView<Page>());

        root.Add(tabs);
        tabs.SelecedIndex = 5;
        Assert.Equal([false, false, true], pages.ConvertAll(p => p.Host.Active));
        tabs.SelectView(pages[0]);
        Assert.Equal(0, tabs.SelecedIndex);
    }

    [Fact]
    public void An_image_shows_the_picture_of_a_name()
    {
        var texture = new Texture(1, 1);
        Sprite[] sprites = [new(texture) { Name = "on" }, new(texture) { Name = "on" }];
        var image = new Image();
        var host = SceneObject.OnStage("switch").With(image);
        var atlas = SceneObject.OnStage("pictures").Add(new Atlas { SpriteList = [.. sprites] });
        var extended = host.Add(new ExtendedImage { Atlas = atlas });
        extended.SetSprite("on");
        Assert.Same(sprites[0], image.Sprite);
        extended.SetSprite("On");
        Assert.Null(image.Sprite);
        Assert.True(HasRecord("Sprite name On not found in atlas pictures"));
    }

    [Fact]
    public void A_button_tells_clicks_with_their_pointer_while_it_is_on()
    {
        var calls = new List<string>();
        var host = SceneObject.OnStage("button");
        var button = host.Add<ExtendedButton>();
        // Kept in a variable because removing needs the delegate that was added; a second lambda
        // with the same body would be a different one.
        System.Action removed = () => calls.Add("removed");
        button.PointerClick.AddListener(() => calls.Add("plain"));
        button.PointerClick.AddListener(data => calls.Add("data " + data.Id));
        button.PointerClick.AddListener(removed);
        button.PointerClick.RemoveListener(removed);
        button.OnPointerClick(new PointerData { Id = 4 });
        button.Interactable = false;
        button.OnPointerClick(new PointerData { Id = 5 });
        // The listener with pointer data runs before the plain one, although it was added later.
        // The click with Id 5 is missing because the button was off.
        Assert.Equal(["data 4", "plain"], calls);

        UIManager.ButtonClicked.Add(clicked => calls.Add(clicked.Host.Name));
        button.Interactable = true;
        host.Get<Button>()!.Click();
        Assert.Equal("button", calls[^1]);
    }

    /// <summary>
    /// Fractions of a second are cut off, not rounded, and hours appear from 3600 seconds on: 3725
    /// is 1 hour, 2 minutes and 5 seconds.
    /// </summary>
    [Theory]
    [InlineData(59.99f, "00:59")]
    [InlineData(65.9f, "01:05")]
    [InlineData(3599.5f, "59:59")]
    [InlineData(3600f, "01:00:00")]
    [InlineData(3725f, "01:02:05")]
    public void A_duration_has_a_text(float seconds, string text) => Assert.Equal(text, TimerService.GetFormattedTime(seconds));

    [Fact]
    public void A_timer_counts_down_also_in_the_background()
    {
        var (finished, values) = (0, new List<float>());
        var timer = TimerService.CreateTimer();
        timer.OnFinished.Add(() => finished++);
        timer.OnValueChanged.Add(values.Add);
        Driver.Seconds(1);
        Assert.Empty(values);

        timer.Begin(5);
        Driver.Seconds(1);
        timer.Stop();
        Driver.Seconds(3);
        Assert.InRange(timer.RemainingTime, 3.9f, 4.1f);
        timer.Resume();
        Driver.Frames();
        Stage.Pause(true);
        Driver.Time.Advance(10);
        Stage.Pause(false);
        // The ten seconds away use up the rest at once, yet the finish is told only by a frame
        // that runs afterwards.
        Assert.Equal((0f, 0), (timer.RemainingTime, finished));
        Driver.Frames(2);
        Assert.Equal((0f, 1, false), (values[^1], finished, timer.enabled));

        timer.Begin(3);
        timer.Reset();
        Driver.Seconds(4);
        // Resets the timer from inside its own callback; the step under way must then not go on to
        // finish, so the count stays 1.
        timer.OnValueChanged.Add(_ => timer.Reset());
        timer.Begin(3);
        Driver.Seconds(4);
        Assert.Equal(1, finished);
    }

    [Theory]
    [InlineData("minimised meanwhile", 60)]
    [InlineData("begun while minimised", 60)]
    [InlineData("in sight", 5)]
    public void A_count_down_follows_real_time_once(string window, int framesPerSecond)
    {
        Driver.Seconds(100);
        var (timer, told) = (TimerService.CreateTimer(), 0f);
        timer.OnValueChanged.Add(left => told = left);
        if (window == "begun while minimised") Stage.Pause(true);
        timer.Begin(60);
        if (window == "minimised meanwhile") Stage.Pause(true);
        // Ten seconds pass in each case, as 600 steps of 1/60 or 50 steps of 0.2, so 60 comes down
        // to 50 less the two frames below. Taking the time away off twice would leave about 40.
        for (var frame = 0; frame < 10 * framesPerSecond; frame++)
        {
            Driver.Time.Advance(1.0 / framesPerSecond);
            Stage.Step();
        }
        if (window != "in sight") Stage.Pause(false);

        Driver.Frames(2);
        Assert.InRange(told, 49.9f, 50);
    }

    private class Unit : TrvBehaviour, ICachedTransform;

    [Fact]
    public void A_pool_never_grows()
    {
        Layouts.AddTemplate(TemplateFactory.GetPath(typeof(Unit)), () => new SceneObject("unit").With(new Unit()));
        var pool = new Pool<Unit>();
        pool.Initialize(2);
        var (first, second) = (pool.Create(5, 6), pool.Create(7, 8));
        Assert.Equal(5, first!.Rect.WorldPosition.X);
        Assert.True(second!.Host.ActiveInHierarchy);
        Assert.Null(pool.Create(0, 0));
        pool.Release(first);
        // The second release is only logged; if it were counted, no unit would be active instead
        // of one.
        pool.Release(first);
        Assert.Contains(Printed, entry => entry.Text == " UNIT ALREADY RETURNED TO POOL");
        Assert.Equal((1, 2, false), (pool.ActiveCount, pool.Capacity, pool.IsEmpty));
        Assert.Same(first, pool.Create(1, 1));
        // IsEmpty means that no unit is left to hand out, not that none is in use: both are active
        // here.
        Assert.True(pool.IsEmpty);
    }
}
