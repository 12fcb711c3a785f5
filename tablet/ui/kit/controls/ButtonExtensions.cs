using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

public static class ButtonExtensions
{
    private const float LockedAlpha = 0.5f;

    /// <summary>Locks a button together with its canvas group, or frees it.</summary>
    public static void MakeInteractable(this Button button, bool interactable) => SetGroup(button, interactable, LockedAlpha);

    /// <summary>Shows a button, or hides it so that it keeps its place.</summary>
    public static void ShowInPlace(this Button button, bool isShown) => SetGroup(button, isShown, lockedAlpha: 0);

    private static void SetGroup(Button button, bool isFree, float lockedAlpha)
    {
        var group = button.Host.Get<CanvasGroup>() ?? button.Host.Add<CanvasGroup>();
        group.Alpha = isFree ? 1 : lockedAlpha;
        group.Interactable = group.BlocksRaycasts = isFree;
    }
}
