namespace Trevano.Core;

/// <summary>A state that may be finished from a worker thread.</summary>
public abstract class AsyncFinishStateCommand : StateCommand
{
    private const double SecondsUntilFinish = 0.1;

    protected bool IsRequestedToFinish { get; private set; }

    protected bool IsFinishedSuccessfully { get; private set; }

    /// <summary>Finishes the command on the main thread, never inside this call. The last outcome before that counts.</summary>
    protected void FinishCommandAsync(bool success)
    {
        IsFinishedSuccessfully = success;
        IsRequestedToFinish = true;
        ScheduleUpdate(SecondsUntilFinish, true);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (!IsRequestedToFinish)
            return;

        IsRequestedToFinish = false;
        FinishCommand(IsFinishedSuccessfully);
    }
}
