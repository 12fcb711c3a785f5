/*
 * Ties a dialog window to the life of a command. The start hands the texts to OpenWindow, where
 * the subclass opens the window and wires its buttons to finish the command. The release of the
 * command's resources then closes the window.
 */
using Engine;
using Trevano.Core;

namespace Trevano.UI.Commands;

/// <summary>Shows a dialog and succeeds when it is closed. It is started with its <see cref="Parameters"/>.</summary>
public abstract class DialogCommand<T> : Command<T> where T : DialogCommand<T>
{
    private SceneObject? _window;

    public string? Message { get; private set; }

    protected override void OnStart(object?[] args)
    {
        // The first argument has to be a Parameters: another type fails at this cast, null at the
        // next line.
        var parameters = (Parameters)args[0]!;
        Message = parameters.Message;
        _window = OpenWindow(parameters);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        // The window may have been destroyed already, or never opened.
        if (_window is not { IsAlive: true } window)
            return;

        window.Active = false;
        window.Destroy();
    }

    private protected abstract SceneObject OpenWindow(Parameters parameters);

    public sealed class Parameters(string title, string message, string firstButton, string secondButton)
        : DialogTexts(title, message, firstButton, secondButton)
    {
        public Parameters(string message) : this("Message", message, "OK") { }

        /// <summary>
        /// The empty second text makes DialogWindow leave out the second button.
        /// </summary>
        public Parameters(string title, string message, string firstButton) : this(title, message, firstButton, "") { }
    }
}
