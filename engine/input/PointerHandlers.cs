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
    /// <summary>1 for a single click or tap, 2 for the second of a quick pair, and so on; known when the press comes.</summary>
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
/// <summary>Lets a drag that it has no use for go to what lies around it.</summary>
public interface IDragFilter
{
    /// <summary>Something can be moved at all; else a press stays a press however the finger trembles.</summary>
    bool CanDrag => true;
    bool WantsDrag(Vector2 direction);
}

public interface IScrollHandler { void OnScroll(PointerData pointer); }
public interface ISelectHandler { void OnSelect(); }
public interface IDeselectHandler { void OnDeselect(); }
/// <summary>Enter or Space was pressed while it has the focus.</summary>
public interface ISubmitHandler { void OnSubmit(); }
/// <summary>Gets keys and typed text while it has the focus; true when it used the event.</summary>
public interface IFocusInput { bool OnInput(InputEvent input); }

/// <summary>Lets a graphic refuse points inside its rectangle.</summary>
public interface IHitFilter { bool IsHit(Vector2 stagePoint, Camera? camera); }
