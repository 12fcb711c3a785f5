using System;
using System.Collections;
using System.Numerics;

namespace Engine.UI;

public enum ContentKind { Standard, WholeNumber, Decimal, Email, Name, Password, Pin }

/// <summary>A line of text to edit. Tells every real change, also one made by code.</summary>
public class InputField : Selectable, IFocusInput, IPointerClickHandler, IBeginDragHandler, IDragHandler, IDragFilter
{
    private const double BlinkTime = 0.53;

    private string _placeholder = "";
    private ContentKind _kind;
    private bool _isRevealed;
    private Routine? _blinking;

    public InputField()
    {
        Editor.Filter = (text, at, character) =>
        {
            character = ContentRules.Check(_kind, text, at, character);
            return character == '\0' || Check is null ? character : Check(text(), at, character);
        };
    }

    public Signal<string> ValueChanged { get; set; } = new();
    /// <summary>Enter was pressed, or the field lost the focus.</summary>
    public Signal<string> EndEdit { get; set; } = new();
    public Signal<string> Submitted { get; set; } = new();

    /// <summary>Draws the line; its colour, style and alignment are the field's.</summary>
    public FieldText? Line { get; set; }

    internal TextEditor Editor { get; } = new();
    internal string Composition { get; private set; } = "";
    internal int CompositionCaret { get; private set; }
    internal bool ShowsCaret { get; private set; }

    public string Value
    {
        get => Editor.Text;
        set
        {
            value ??= "";
            if (Editor.Text == value) return;
            SetWithoutNotify(value);
            ValueChanged.Raise(value);
        }
    }

    public virtual void SetWithoutNotify(string value)
    {
        var (caret, isWholeSelected) = (Editor.Caret, Editor.HasSelection && Editor.SelectedText == Value);
        Editor.Reset(value ?? "");
        // a handler may correct the text while it is typed
        if (IsEditing) Editor.MoveTo(caret);
        if (IsEditing && isWholeSelected) Editor.SelectAll();
        StateChanged();
    }

    public string Placeholder { get => _placeholder; set { _placeholder = value; StateChanged(); } }
    public ContentKind Kind { get => _kind; set { _kind = value; StateChanged(); } }
    /// <summary>0: no limit.</summary>
    public int CharacterLimit { get => Editor.Limit; set => Editor.Limit = value; }
    /// <summary>The tap that puts the caret into the field selects everything, so that typing takes its place.</summary>
    public bool SelectsWhole { get; set; }
    /// <summary>Shows its text but takes no input.</summary>
    public bool ReadOnly { get; set; }
    /// <summary>Text so far, position, character: returns the character to take, or '\0' to refuse it.</summary>
    public Func<string, int, char, char>? Check { get; set; }

    /// <summary>Shows a password as it is.</summary>
    public bool IsRevealed { get => _isRevealed; set { _isRevealed = value; StateChanged(); } }
    public bool IsMasked => ContentRules.IsMasked(_kind) && !_isRevealed;

    /// <summary>The caret is in the field.</summary>
    public bool IsEditing { get; private set; }

    /// <summary>
    /// The user ended the last edit himself, by Enter or by going elsewhere. Not so after the back key, or when the field went away.
    /// </summary>
    public bool WasFinished { get; internal set; }

    /// <summary>Puts the caret into the field, and follows <see cref="SelectsWhole"/> as a tap does.</summary>
    public void Activate()
    {
        EventSystem.Current?.Select(Host);
        if (SelectsWhole) BeginByKeys();
        else Begin();
    }

    public override void OnSelect()
    {
        base.OnSelect();
        // a finger that takes hold of the field may only want to scroll
        if (!Host.Stage!.Input.HasTouches) BeginByKeys();
    }

    private void BeginByKeys()
    {
        Begin();
        if (IsEditing) Editor.SelectAll();
        StateChanged();
    }

    private void Begin()
    {
        if (IsEditing || ReadOnly || !IsFocused || !IsInteractable) return;
        (IsEditing, WasFinished) = (true, false);
        Device.TextInput.Start(Rect.WorldRect, _kind);
        ShowCaret();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        End();
    }

    protected internal override void HandleDisable()
    {
        End();
        base.HandleDisable();
    }

    private void End()
    {
        if (!IsEditing) return;
        IsEditing = false;
        (Composition, CompositionCaret) = ("", 0);
        _blinking?.Stop();
        Device.TextInput.Stop();
        Editor.MoveTo(Editor.Caret);
        StateChanged();
        EndEdit.Raise(Value);
    }

    /// <summary>Makes the caret visible now, and blink from here on.</summary>
    private void ShowCaret()
    {
        _blinking?.Stop();
        ShowsCaret = true;
        _blinking = StartRoutine(Blink());
        StateChanged();

        IEnumerator Blink()
        {
            while (true)
            {
                yield return Wait.Seconds(BlinkTime);
                ShowsCaret = !ShowsCaret;
                Line?.Show(this);
            }
        }
    }

    public override void OnPointerDown(PointerData pointer)
    {
        base.OnPointerDown(pointer);
        var wasEditing = IsEditing;
        // a mouse has its wheel to scroll with
        if (pointer.Id == InputState.Mouse) Begin();
        if (!IsEditing || Line is null) return;
        var index = Line.IndexAt(pointer.Position);
        switch (pointer.ClickCount)
        {
            case 1 when wasEditing || !SelectsWhole: Editor.MoveTo(index); break;
            case 2 when !IsMasked: Editor.SelectWordAt(index); break;
            default: Editor.SelectAll(); break;
        }
        ShowCaret();
    }

    public override void OnPointerUp(PointerData pointer)
    {
        var isTapped = IsPressed && !pointer.IsDragging;
        base.OnPointerUp(pointer);
        if (!isTapped && !IsEditing && IsFocused) EventSystem.Current?.Select(null);
    }

    public void OnPointerClick(PointerData pointer)
    {
        if (IsEditing) return;
        Begin();
        if (!IsEditing || Line is null) return;
        if (SelectsWhole) Editor.SelectAll();
        else Editor.MoveTo(Line.IndexAt(pointer.Position));
        StateChanged();
    }

    /// <summary>A drag along the line selects; across it, it scrolls what is around.</summary>
    public bool WantsDrag(Vector2 direction) => IsEditing && MathF.Abs(direction.X) > MathF.Abs(direction.Y);

    public void OnBeginDrag(PointerData pointer)
    {
        if (IsEditing && Line is not null) Editor.MoveTo(Line.IndexAt(pointer.PressPosition));
    }

    public void OnDrag(PointerData pointer)
    {
        if (!IsEditing || Line is null) return;
        Editor.MoveTo(Line.IndexAt(pointer.Position), select: true);
        ShowCaret();
    }

    public bool OnInput(InputEvent input)
    {
        if (!IsInteractable || ReadOnly) return false;
        // the focus came by a touch that ended elsewhere
        if (!IsEditing && input is TextTyped or KeyPress { Key: Key.Enter or Key.Space }) Begin();
        if (!IsEditing) return false;
        switch (input)
        {
            case TextTyped typed:
                (Composition, CompositionCaret) = ("", 0);
                Apply(Editor.Insert(typed.Text));
                return true;
            case TextComposed composed:
                (Composition, CompositionCaret) = (composed.Text, composed.Caret);
                ShowCaret();
                return true;
            case KeyPress press:
                return OnKey(press);
            default:
                return false;
        }
    }

    private bool OnKey(KeyPress press)
    {
        // while a text is composed the keys belong to the input method
        if (Composition.Length > 0) return true;
        if (press.Key == Key.Enter)
        {
            if (!press.IsRepeat) Submit();
            return true;
        }
        if (FieldKeys.Do(Editor, press, IsMasked) is not { } changed) return press.Character != '\0' || press.Key == Key.Space;
        Apply(changed);
        return true;
    }

    private void Submit()
    {
        Submitted.Raise(Value);
        if (EventSystem.Of(Host) is { } system && system.Selected == Host) system.MoveOnTo(null, byKeys: false);
    }

    private void Apply(bool changed)
    {
        ShowCaret();
        if (changed) ValueChanged.Raise(Value);
    }

    protected internal override void StateChanged()
    {
        if (IsEditing && !IsInteractable) EventSystem.Of(Host)?.Select(null);
        Line?.Show(this);
        base.StateChanged();
    }
}
