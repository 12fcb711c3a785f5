using System.Numerics;

namespace Engine.UI;

/// <summary>One pointer, finger or mouse, as a widget sees it. Positions are canvas units, y up.</summary>
public sealed class PointerData
{
    public int Id { get; set; }
    public Vector2 Position { get; set; }
    public Vector2 Delta { get; set; }
    public Vector2 PressPosition { get; set; }
    /// <summary>The object that took the press.</summary>
    public SceneObject? PressedObject { get; set; }
    /// <summary>The object under the pointer.</summary>
    public SceneObject? HoveredObject { get; set; }
    public SceneObject? DraggedObject { get; set; }
    public Vector2 WheelSteps { get; set; }
    public int ClickCount { get; set; }
    public bool IsDragging { get; set; }
}

public interface IPointerEnterHandler { void OnPointerEnter(PointerData pointer); }
public interface IPointerExitHandler { void OnPointerExit(PointerData pointer); }
public interface IPointerDownHandler { void OnPointerDown(PointerData pointer); }
public interface IPointerUpHandler { void OnPointerUp(PointerData pointer); }
/// <summary>Pressed and released on the same object, without a drag in between.</summary>
public interface IPointerClickHandler { void OnPointerClick(PointerData pointer); }
public interface IBeginDragHandler { void OnBeginDrag(PointerData pointer); }
public interface IDragHandler { void OnDrag(PointerData pointer); }
public interface IEndDragHandler { void OnEndDrag(PointerData pointer); }
public interface IScrollHandler { void OnScroll(PointerData pointer); }
public interface ISelectHandler { void OnSelect(); }
public interface IDeselectHandler { void OnDeselect(); }
/// <summary>Gets keys and typed text while it has the focus; true when it used the event.</summary>
public interface IFocusInput { bool OnInput(InputEvent input); }

/// <summary>Lets a graphic refuse points inside its rectangle.</summary>
public interface IHitFilter { bool IsHit(Vector2 stagePoint, Camera? camera); }
