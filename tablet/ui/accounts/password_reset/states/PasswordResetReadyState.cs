/*
 * Compares what staff type with the tablet's code and applies EnterPasswordState on a match. No
 * button is needed, as OnTyped judges the text once it is as long as the code. Wrong codes are
 * counted in the AppCache, so leaving the screen does not reset the count. WaitOutPause locks the
 * field while a pause lasts.
 */
using System;
using System.Collections;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for staff to type the reset code; the right one moves on by itself.</summary>
public sealed class PasswordResetReadyState() : PasswordResetSceneState(showsCode: true, showsSave: false)
{
    private const string WrongCode = "Password reset code is wrong.\nPlease try again.";

    private string _code = "";

    private static ResetCodeAttempts Attempts => AppCache.Instance.ResetCodeAttempts;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _code = AppModel.Instance.ResetCode;
        // staff must see whose account their code opens
        View.TxtExplanation.Value = $"Ask the staff to enter this tablet's code, then choose a new PIN for {Controller.Args[0]}";
        Listen(View.InptResetCode.ValueChanged, OnTyped);
        Listen(View.InptResetCode.EndEdit, OnEditEnded);
        // Needed without a pause too: the loop is then skipped, and the field is made ready for
        // typing.
        StartRoutine(WaitOutPause());
    }

    private void OnTyped(string text)
    {
        // keys of the frame in which the pause began may still arrive
        var isPaused = Attempts.PauseLeft > TimeSpan.Zero;
        // During a pause the line shows the time left and must stay.
        if (!isPaused) View.TxtError.Value = "";
        // With the code 2580, 258 waits for more, while 1234 is emptied and counted.
        if (!isPaused && text.Length < _code.Length) return;

        // A notified change would call this method again with an empty text.
        View.InptResetCode.SetWithoutNotify("");
        if (isPaused) return;
        if (text == _code)
        {
            Attempts.Forget();
            Controller.StateMachine.ApplyState<EnterPasswordState>();
            return;
        }
        Attempts.CountWrong();
        View.TxtError.Value = WrongCode;
        if (Attempts.PauseLeft > TimeSpan.Zero) StartRoutine(WaitOutPause());
    }

    /// <summary>
    /// Finds text only if typing stopped short of the full length, since OnTyped empties the rest.
    /// Such a part is called wrong but not counted.
    /// </summary>
    private void OnEditEnded(string text)
    {
        if (text.Length > 0) View.TxtError.Value = WrongCode;
    }

    private IEnumerator WaitOutPause()
    {
        // Read anew each second; 95 seconds left show as 1:35.
        while (Attempts.PauseLeft is { Ticks: > 0 } left)
        {
            View.InptResetCode.Interactable = false;
            View.TxtError.Value = $"Too many wrong codes.\nPlease try again in {(int)left.TotalMinutes}:{left.Seconds:00}.";
            yield return Wait.Seconds(1);
        }
        View.InptResetCode.Interactable = true;
        View.TxtError.Value = "";
        View.InptResetCode.Activate();
    }
}
