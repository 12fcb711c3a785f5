namespace Trevano.Core;

/// <summary>A command that tells how it ended; <typeparamref name="T"/> is the command's own class.</summary>
public abstract class Command<T> : Command where T : Command<T>
{
    protected Command() => AsyncToken = new AsyncToken<T>((T)this);

    public AsyncToken<T> AsyncToken { get; }

    protected override void OnFinishCommand(bool success)
    {
        base.OnFinishCommand(success);
        if (success)
            AsyncToken.FireResponse();
        else
            AsyncToken.FireFault();
    }
}
