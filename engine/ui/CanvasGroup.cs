namespace Engine.UI;

/// <summary>Fades, disables or makes untouchable everything below it.</summary>
public sealed class CanvasGroup : Component
{
    private float _alpha = 1;
    private bool _interactable = true;

    public float Alpha { get => _alpha; set { if (_alpha != value) { _alpha = value; Host?.Stage?.Invalidate(); } } }
    public bool Interactable { get => _interactable; set { if (_interactable != value) { _interactable = value; Host?.Stage?.Invalidate(); } } }
    public bool BlocksRaycasts { get; set; } = true;
}
