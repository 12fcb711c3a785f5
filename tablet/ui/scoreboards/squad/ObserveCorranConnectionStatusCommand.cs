namespace Zorvex.CorranCustomer.UI;

/// <summary>Loads the squad anew when a lost link returns: the arena has forgotten whom the tablet watched.</summary>
public sealed class ObserveCorranConnectionStatusCommand : SquadScoreboardCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(WatchLink().OnConnected, () => StateMachine.ApplyState<SquadScoreboardInitState>());
    }
}
