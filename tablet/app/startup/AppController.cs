/*
 * Holds the state machine that takes the application from AppInitializeState through AppSetupState
 * to AppReadyState, along with the objects those states produce. The constructor registers the
 * transitions, and Init enters the first state. AppInitializeState then hands back the model and
 * the cache through ApplyModel and SetCache. Whenever the machine changes while in the ready
 * state, Ready is raised.
 */
using Engine;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Diagnostics;
using Trevano.Utils;

namespace Zorvex.CorranCustomer;

/// <summary>Owns the run of the application: start-up, saved settings, caches, the game and the arena's services.</summary>
public sealed class AppController : Singleton<AppController>, IStateMachineContainer, IObserver
{
    private readonly StateFlow _stateFlow;
    private bool _initialized;

    public AppController()
    {
        StateMachine = new StateMachine(this);
        // Is added before Init applies the first state, so no change goes unheard.
        StateMachine.Changed.Add(OnStateChanged);
        _stateFlow = new StateFlow(this, StateMachine);
        _stateFlow.Add(new StateFlow.NextStatePair(typeof(AppInitializeState), typeof(AppSetupState), typeof(AppInitializeState)));
        _stateFlow.Add(new StateFlow.NextStatePair(typeof(AppSetupState), typeof(AppReadyState), typeof(AppInitializeState)));
        _stateFlow.Add(new StateFlow.NextStatePair(typeof(AppReadyState), typeof(AppInitializeState)));
        Admin = new AdminController();
    }

    /// <summary>Raised each time the application becomes ready.</summary>
    public Signal Ready { get; } = new();

    /// <summary>The cloud accepts this version; there is no need to ask again in this run.</summary>
    public bool IsAppVersionWasChecked { get; set; }
    public StateMachine StateMachine { get; }
    /// <summary>
    /// Null until AppInitializeState has applied a model.
    /// </summary>
    public AppModel? Model { get; private set; }
    public AppCache? Cache { get; private set; }
    public IGameController? GameController { get; private set; }
    public DiagnosticCommand? DiagnosticCommand { get; set; }
    public AdminController Admin { get; }
    /// <summary>
    /// Compares the exact type; false while there is no state.
    /// </summary>
    public bool IsReady => StateMachine.State?.GetType() == typeof(AppReadyState);
    public SceneObject HostObject => Host;

    public void ApplyModel(AppModel model)
    {
        // The controller stops observing the old model before it is replaced. The new one must not
        // be null.
        Model?.RemoveObserver(this);
        Model = model;
        model.AddObserver(this);
    }

    public void SetCache(AppCache cache) => Cache = cache;

    public void Next(StateCommand previousState) => _stateFlow.Next(previousState);

    /// <summary>
    /// Does nothing with changes of the model; AppReadyState saves them through its own listener.
    /// </summary>
    public void OnObjectChanged(Observable observable) { }

    protected override void Init()
    {
        base.Init();
        // Lets the steps below run once, even if Init is called again. The flag is set last, so an
        // exception on the way leaves it false.
        if (_initialized) return;
        UIManager.Gate = CorranCustomerUIManager.Admit;
        StateMachine.ApplyState<AppInitializeState>();
        GameController = Host.AddChildComponent<GameController>();
        _initialized = true;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Model?.RemoveObserver(this);
    }

    private void OnStateChanged(StateMachine machine)
    {
        if (IsReady) Ready.Raise();
    }
}
