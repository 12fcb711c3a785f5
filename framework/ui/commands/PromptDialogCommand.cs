using Trevano.Core;

namespace Trevano.UI.Commands;

/// <summary>Asks the user something and succeeds as a button is pressed.</summary>
public sealed class PromptDialogCommand : Command<PromptDialogCommand>
{
    private Parameters _parameters = null!;

    /// <summary>The dialog was closed with its first button.</summary>
    public bool IsPositiveClick { get; private set; }

    protected override void OnStart(object?[] args)
    {
        _parameters = (Parameters)args[0]!;
        UIManager.ShowBlocker(false);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        UIManager.HideBlocker();
    }

    private void OnButtonClicked(string text)
    {
        IsPositiveClick = text == _parameters.FirstBtn;
        FinishCommand(true);
    }

    /// <summary>The texts of the dialog; without a second button there is only one.</summary>
    public sealed class Parameters(string title, string message, string firstButton, string secondButton)
    {
        public readonly string Title = title;
        public readonly string Message = message;
        public readonly string FirstBtn = firstButton;
        public readonly string SecondBtn = secondButton;

        public Parameters(string message) : this("Message", message, "OK") { }

        public Parameters(string title, string message, string firstButton) : this(title, message, firstButton, "") { }
    }
}
