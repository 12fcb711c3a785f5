using Engine;

namespace Trevano.UI.Commands;

/// <summary>Asks the user something; all other input is blocked until a button is pressed.</summary>
public abstract class QuestionCommand<T> : DialogCommand<T> where T : QuestionCommand<T>
{
    private bool _isBlocking;

    /// <summary>The dialog was closed with its first button.</summary>
    public bool IsPositiveClick { get; private set; }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        if (_isBlocking)
            UIManager.HideBlocker();
    }

    private protected override SceneObject OpenWindow(Parameters parameters)
    {
        var window = DialogWindow.Open(parameters, () => Answer(parameters.FirstBtn), () => Answer(parameters.SecondBtn));
        UIManager.ShowBlocker(false);
        _isBlocking = true;
        return window;

        // two buttons of the same text mean the same
        void Answer(string text)
        {
            IsPositiveClick = text == parameters.FirstBtn;
            FinishCommand(true);
        }
    }
}
