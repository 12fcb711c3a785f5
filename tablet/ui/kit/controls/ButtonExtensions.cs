using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

public static class ButtonExtensions
{
    private const float LockedAlpha = 0.5f;

    /// <summary>Locks a button together with its canvas group, or frees it.</summary>
    public static void MakeInteractable(this Button button, bool interactable)
    {
        var group = button.Host.Get<CanvasGroup>() ?? button.Host.Add<CanvasGroup>();
        group.Alpha = interactable ? 1 : LockedAlpha;
        group.Interactable = group.BlocksRaycasts = interactable;
    }
}
