using System;
using System.Collections.Generic;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// What the operator has to read, wherever he is by now. It waits until he is at a screen of his own: visitors' screens, boards and
/// box displays have other readers.
/// </summary>
public sealed class OperatorNotices : Singleton<OperatorNotices>
{
    private readonly Queue<(string Text, Action? AfterOk)> _waiting = new();

    private static bool IsOperatorThere =>
        OperatorGate.IsOpen && UIManager.CurrentSceneController is { } screen and not UILandscapeSceneController
        && !OperatorGate.IsPublic(screen.GetType());

    public void Tell(string text, Action? afterOk = null)
    {
        _waiting.Enqueue((text, afterOk));
        ShowWaiting();
    }

    protected override void Init()
    {
        base.Init();
        Listen(UIManager.SceneLoaded, ShowWaiting);
    }

    private void ShowWaiting()
    {
        while (IsOperatorThere && _waiting.TryDequeue(out var notice))
            UIManager.ShowWarningDialog(notice.Text, _ => notice.AfterOk?.Invoke());
    }
}
