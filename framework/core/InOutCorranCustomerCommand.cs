namespace Trevano.Core;

/// <summary>A state command that makes one value out of another.</summary>
public abstract class InOutCorranCustomerCommand<TInput, TOutput> : StateCommand
{
    public TInput? In { get; private set; }

    /// <summary>Set when the command finished with success.</summary>
    public TOutput? Out { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        In = args is [{ } input, ..] ? (TInput)input : default;
    }

    protected void Finish(TOutput output)
    {
        Out = output;
        FinishCommand(true);
    }
}
