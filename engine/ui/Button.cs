namespace Engine.UI;

/// <summary>Clicked by finger, mouse, or Enter and Space while it has the focus.</summary>
public class Button : Selectable, IPointerClickHandler, ISubmitHandler, IHasSubject
{
    public Signal Clicked { get; set; } = new();

    public Image? Image => TargetGraphic as Image ?? Host.Get<Image>();

    /// <summary>What is written on it.</summary>
    public Text? Label { get; init; }

    /// <summary>The icon on it.</summary>
    public Image? Sign { get; init; }

    public virtual void OnPointerClick(PointerData pointer) => Click();
    public virtual void OnSubmit() => Click();

    object? IHasSubject.SubjectOf(SceneObject control) => Label?.Value;

    /// <summary>As if pressed; a disabled button does nothing.</summary>
    public void Click()
    {
        if (IsActiveAndEnabled && IsInteractable) Clicked.Raise();
    }
}
