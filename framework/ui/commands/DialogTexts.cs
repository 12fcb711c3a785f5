namespace Trevano.UI.Commands;

/// <summary>The texts of a dialog; without a second button there is only one.</summary>
public abstract class DialogTexts(string title, string message, string firstButton, string secondButton)
{
    public readonly string Title = title;
    public readonly string Message = message;
    public readonly string FirstBtn = firstButton;
    public readonly string SecondBtn = secondButton;
}
