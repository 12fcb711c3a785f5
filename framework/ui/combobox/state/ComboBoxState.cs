/*
 * Gives the states of a combo box their controller and view, and switches two optional decorations
 * so that one shows while the other is hidden.
 */
using System;
using Trevano.Core;

namespace Trevano.UI.ComboBox.State;

/// <summary>A state of the combo box on the same object.</summary>
public abstract class ComboBoxState : StateCommand
{
    private ComboBoxController? _controller;

    /// <summary>
    /// Looked up at first use and then kept; a missing controller throws here with the object's
    /// name.
    /// </summary>
    protected ComboBoxController Controller => _controller ??= Host.Get<ComboBoxController>()
        ?? throw new InvalidOperationException($"There is no combo box on '{Host.Name}'.");

    protected ComboBoxView View => Controller.View;

    protected void ShowDecoration(bool isOpened)
    {
        if (View.ClosedComboboxDecorElement is { } closed)
            closed.Active = !isOpened;
        if (View.OpenedComboboxDecorElement is { } opened)
            opened.Active = isOpened;
    }
}
