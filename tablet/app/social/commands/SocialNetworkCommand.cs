using System;
using System.Threading;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>A command that waits for answers of the social network; whatever comes after its end is dropped.</summary>
public abstract class SocialNetworkCommand : StateCommand
{
    private const double SecondsInBrowser = 180;

    private readonly CancellationTokenSource _end = new();

    protected static FacebookController Controller => FacebookController.Instance;

    protected static ISocialNetwork Network => Controller.Network;

    protected CancellationToken End => _end.Token;

    /// <summary>There is no event when the user closes the browser, so the wait for him counts as cancelled after a while.</summary>
    protected CancellationToken EndOfBrowser()
    {
        ScheduleUpdate(SecondsInBrowser, repeat: false);
        return End;
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        _end.Cancel();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _end.Cancel();
    }

    /// <summary>Goes on after another command has succeeded, and fails with it.</summary>
    protected void After<T>(AsyncToken<T> step, Action next) =>
        step.AddResponder(new Responder<T>(Lifetime.Guard<T>(_ => next()), _ => FinishCommand(false)));

    /// <summary>An answer that can't be handled ends the command as a failure.</summary>
    protected Action<SocialAnswer> WhileRunning(Action<SocialAnswer> handle) => Lifetime.Guard<SocialAnswer>(answer =>
    {
        try
        {
            handle(answer);
        }
        catch (Exception exception)
        {
            Logger.LogException(AppLogChannel.Facebook, exception, "Unable to handle the answer to {0}", GetType().Name);
            FinishCommand(false);
        }
    });
}
