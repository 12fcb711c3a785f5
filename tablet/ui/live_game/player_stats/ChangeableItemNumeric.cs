using System;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>One of a player's figures, to be typed or stepped. It is edited while it differs from the game's value.</summary>
public sealed class ChangeableItemNumeric : TrvComponent
{
    public const string UnlimitedValue = "***";

    private ValueRange _range = new(0, 0);
    private bool _canBeUnlimited;
    private int _liveValue;

    /// <summary>With the value, whenever it is drawn.</summary>
    public Signal<int> OnValueChanged { get; } = new();

    public ScoreInput Input { get; set; } = null!;
    public Button IncreaseButton { get; set; } = null!;
    public Button DecreaseButton { get; set; } = null!;
    public SceneObject Highlighter { get; set; } = null!;

    /// <summary>Is kept within the range. Setting it leaves a field alone that is being typed in.</summary>
    public int Value
    {
        get;
        set
        {
            field = Math.Clamp(value, _range.MinValue, _range.MaxValue);
            Input.Show(StringValue);
            UpdateHighlighter();
            OnValueChanged.Raise(field);
        }
    }

    public string StringValue =>
        _canBeUnlimited && Value >= _range.MaxValue ? UnlimitedValue : Value.ToString(CultureInfo.InvariantCulture);

    public bool IsEdited => Value != _liveValue;

    public bool IsEditable
    {
        get;
        set
        {
            field = Input.Field.Interactable = IncreaseButton.Interactable = DecreaseButton.Interactable = value;
            UpdateHighlighter();
        }
    } = true;

    /// <summary>Null while the operator has left the value alone.</summary>
    public int? EditedValue => IsEdited ? Value : null;

    /// <param name="valueRange">The bounds.</param>
    /// <param name="canBeUnlimited">The upper bound stands for no limit at all.</param>
    public void Init(ValueRange valueRange, bool canBeUnlimited) => (_range, _canBeUnlimited) = (valueRange, canBeUnlimited);

    /// <summary>Takes the game's value, unless the operator has given one of his own.</summary>
    public void Follow(int liveValue)
    {
        var isEdited = IsEdited;
        _liveValue = Math.Clamp(liveValue, _range.MinValue, _range.MaxValue);
        Value = isEdited ? Value : _liveValue;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(IncreaseButton.Clicked, () => Step(1));
        Listen(DecreaseButton.Clicked, () => Step(-1));
        Listen(Input.Edited, OnTyped);
    }

    private void Step(int step)
    {
        if (Value + step >= _range.MinValue && Value + step <= _range.MaxValue) Value += step;
    }

    private void OnTyped(int? number)
    {
        if (number is >= 0) Value = number.Value;
        else Input.Show(StringValue);
    }

    private void UpdateHighlighter() => Highlighter.Active = IsEditable && IsEdited;
}
