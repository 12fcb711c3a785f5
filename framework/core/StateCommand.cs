namespace Trevano.Core;

/// <summary>The base of everything a <see cref="StateMachine"/> runs.</summary>
public class StateCommand : Command<StateCommand>
{
    /// <summary>Overrides call the base first.</summary>
    protected override void OnStart(object?[] args) { }
}
