/*
 * Checks how Singleton components come into being, are adopted, replaced and kept, and how two
 * dispatchers and BackgroundTimer behave over frames. Service is created by reading Instance,
 * whereas Panel needs an explicit Initialize. The dispatcher tests queue work from another thread
 * and let Driver run the frame that carries it out.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Xunit;

namespace Core;

public class SingletonTests : StageTest
{
    private class Service : Singleton<Service>
    {
        public Service? SeenAtInit;
        /// <summary>
        /// Reads Instance from within Init, which shows that the instance is already in place by
        /// then.
        /// </summary>
        protected override void Init() => SeenAtInit = Instance;
    }

    [CustomInitialized]
    private class Panel : Singleton<Panel>;

    [Fact]
    public void A_service_is_made_on_first_use_and_survives_a_change_of_screen()
    {
        var service = Service.Instance;
        Assert.Same(service, service.SeenAtInit);
        Assert.Equal((typeof(Service).FullName, "Trevano"), (service.Host.Name, service.Host.Parent!.Name));

        Layouts.AddScene("next", () => new SceneObject("next"));
        Stage.Scenes.Load("next");
        Driver.Frames();
        Assert.Same(service, Service.Instance);
        Assert.True(service.IsAlive);
    }

    [Fact]
    public void A_service_of_the_scene_is_adopted()
    {
        // A component already on the stage becomes the instance, so reading Instance creates no
        // second one.
        var placed = SceneObject.OnStage("placed").Add<Service>();
        Assert.Same(placed, Service.Instance);
    }

    [Fact]
    public void The_end_of_a_service_makes_room_for_a_new_one()
    {
        var service = Service.Instance;
        // Destroys at once, so the old service is gone before Instance is read again.
        service.Host.DestroyNow();
        Assert.NotSame(service, Service.Instance);
    }

    [Fact]
    public void A_custom_service_waits_for_its_initialisation_and_outlives_others_of_its_class()
    {
        Assert.Null(Panel.Instance);
        Panel.Initialize();
        var panel = Panel.Instance;
        Assert.NotNull(panel);
        // The end of a second Panel must not clear the instance that belongs to the first.
        SceneObject.OnStage("second").Add<Panel>().Host.DestroyNow();
        Assert.Same(panel, Panel.Instance);
    }

    [Fact]
    public void Work_from_other_threads_runs_in_order_in_the_next_frame()
    {
        Log.Expect("lost");
        var calls = new List<int>();
        var dispatcher = SceneObject.OnStage("owner").Add<TrvMainThreadDispatcher>();
        Driver.Frames();
        OnWorker(() =>
        {
            // The 3 is queued only while 1 runs, so it lands behind the failing action and the 2,
            // yet still runs in the same frame. The exception does not stop the rest of the queue.
            dispatcher.Enqueue(() => { calls.Add(1); dispatcher.Enqueue(() => calls.Add(3)); });
            dispatcher.Enqueue(() => throw new System.InvalidOperationException("lost"));
            dispatcher.Enqueue(() => calls.Add(2));
        });
        Assert.Empty(calls);
        Driver.Frames();
        Assert.Equal([1, 2, 3], calls);

        // Reading Instance creates the dispatcher on the main thread, before a worker needs it.
        _ = InternalMainThreadDispatcher.Instance;
        Driver.Frames();
        // Called from the main thread, Invoke runs the action at once, so 4 is there before the
        // frame; the worker's 5 has to wait for it.
        InternalMainThreadDispatcher.Invoke(() => calls.Add(4));
        OnWorker(() => InternalMainThreadDispatcher.Invoke(() => calls.Add(5)));
        Assert.Equal([1, 2, 3, 4], calls);
        Driver.Frames();
        Assert.Equal([1, 2, 3, 4, 5], calls);
    }

    [Fact]
    public void A_restarted_timer_tells_once()
    {
        var completed = new List<double>();
        var timer = SceneObject.OnStage("owner").Add<BackgroundTimer>();
        timer.TimerCompleted.Add(() => completed.Add(Clock.RealTime));
        timer.StartTimer(5);
        Driver.Seconds(1);
        // Restarted at 1 second for 2 more, the timer is due at 3. The first request would have
        // ended at 5, within the ten seconds driven, and must not be reported.
        timer.StartTimer(2);
        Driver.Seconds(10);
        Assert.InRange(Assert.Single(completed), 3, 3.05);

        timer.StartTimer(1);
        timer.StopTimer();
        Assert.False(timer.IsRunnign);
        Driver.Seconds(2);
        Assert.Single(completed);
    }
}
