using System;
using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer;

/// <summary>The base of a screen's states and commands, which stand on the screen's own object.</summary>
public abstract class UICorranCustomerCommand<T> : StateCommand where T : Component
{
    private T? _controller;

    protected T Controller => _controller.OrNull() ?? (_controller = Host.Get<T>())!;

    /// <inheritdoc cref="Questions.Ask"/>
    protected void Ask(ConfirmPopUpController.Params question, Action onConfirm, Action? onCancel = null) =>
        Lifetime.Ask(question, onConfirm, onCancel);

    /// <inheritdoc cref="ArenaLink.ListenToLink"/>
    protected void ListenToLink(Action<bool> onChanged) => Lifetime.ListenToLink(onChanged);
}
