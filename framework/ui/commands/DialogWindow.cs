using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Trevano.UI.Commands;

/// <summary>
/// A message with one or two buttons above everything else. It has input of its own: that of the screens may be off.
/// The back key dismisses it, or else presses its last button.
/// </summary>
internal static class DialogWindow
{
    /// <summary>Above an open drop-down list, too.</summary>
    private const int SortingOrder = 40_000;

    /// <param name="texts">What the window says.</param>
    /// <param name="onFirst">The first button was pressed.</param>
    /// <param name="onSecond">The second button was pressed.</param>
    /// <param name="onDismissed">Something beside the window was touched; without it such a touch does nothing.</param>
    public static SceneObject Open(DialogTexts texts, Action onFirst, Action onSecond, Action? onDismissed = null)
    {
        var first = Primary(texts.FirstBtn);
        first.Clicked.Add(onFirst);
        var second = string.IsNullOrEmpty(texts.SecondBtn) ? null : Secondary(texts.SecondBtn);
        second?.Clicked.Add(onSecond);
        var glass = Glass();
        if (onDismissed is not null)
            glass.Host.Add(new Button { IsPassedByKeys = true }).Clicked.Add(onDismissed);

        var title = Title(texts.Title);
        var window = PopUp(glass, Dialog(title, Body(texts.Message), second, first)).Named("DialogWindow")
            .With(new EventSystem { IsModal = true })
            .With(new BackAction(onDismissed ?? (second is null ? onFirst : onSecond)));
        title.Host.Active = texts.Title.Length > 0;
        window.Get<Canvas>()!.SortingOrder = SortingOrder;
        window.SurvivesSceneLoads = true;
        Stage.Current.Add(window);
        // there is only one answer, so Enter gives it
        if (second is null)
            window.Get<EventSystem>()!.Select(first.Host);
        return window;
    }
}
