/*
 * Applies three settings to a subtree: a new Alpha asks the stage for a redraw, a new Interactable
 * notifies the controls below, and BlocksRaycasts is merely kept here.
 */
namespace Engine.UI;

/// <summary>Fades, disables or makes untouchable everything below it.</summary>
public sealed class CanvasGroup : Component
{
    private float _alpha = 1;
    private bool _interactable = true;

    public float Alpha { get => _alpha; set { if (_alpha != value) { _alpha = value; Host?.Stage?.Invalidate(); } } }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            if (Host is null) return;
            // Inactive controls are told too, so that none reappears with an outdated state.
            foreach (var control in Host.GetAllInChildren<Selectable>(includeInactive: true)) control.StateChanged();
        }
    }

    public bool BlocksRaycasts { get; set; } = true;
}
