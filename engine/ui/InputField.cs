using System;

namespace Engine.UI;

public enum ContentKind { Standard, WholeNumber, Decimal, Email, Name, Password, Pin }

/// <summary>A line of text to edit. Tells every real change, also one made by code.</summary>
public class InputField : Selectable
{
    private string _value = "";

    public Signal<string> ValueChanged { get; set; } = new();
    /// <summary>Enter was pressed, or the field lost the focus.</summary>
    public Signal<string> EndEdit { get; set; } = new();
    public Signal<string> Submitted { get; set; } = new();

    public string Value
    {
        get => _value;
        set
        {
            value ??= "";
            if (_value == value) return;
            SetWithoutNotify(value);
            ValueChanged.Raise(value);
        }
    }

    public virtual void SetWithoutNotify(string value)
    {
        _value = value ?? "";
        StateChanged();
    }

    public string Placeholder { get; set; } = "";
    public ContentKind Kind { get; set; }
    /// <summary>0: no limit.</summary>
    public int CharacterLimit { get; set; }
    /// <summary>Shows its text but takes no input.</summary>
    public bool ReadOnly { get; set; }
    /// <summary>Text so far, position, character: returns the character to take, or '\0' to refuse it.</summary>
    public Func<string, int, char, char>? Check { get; set; }

    /// <summary>Puts the caret into the field.</summary>
    public void Activate() => EventSystem.Current?.Select(Host);
}
