using System;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Vorbelkantis.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>One of a player's figures. Steps add to what the game tells meanwhile, a typed number replaces it.</summary>
public sealed class ChangeableItemNumeric : TrvComponent
{
    public const string UnlimitedValue = "***";

    private ValueRange _range = new(0, 0);
    private bool _canBeUnlimited;
    private int _liveValue;

    /// <summary>How far the operator has stepped from the live value; null once he has typed another.</summary>
    private int? _steps = 0;

    /// <summary>The latest edit that was sent, until the arena has it.</summary>
    private (int Value, int? Steps)? _sent;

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

    public bool IsEdited => _steps != 0;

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

    /// <summary>Takes the game's value, unless the operator has typed one of his own.</summary>
    public void Follow(int liveValue)
    {
        _liveValue = Math.Clamp(liveValue, _range.MinValue, _range.MaxValue);
        if (_sent is var (value, steps) && value == _liveValue)
        {
            // he may have gone on editing since
            _steps = _steps - steps ?? (Value == value ? 0 : null);
            _sent = null;
        }
        Value = _liveValue + _steps ?? Value;
    }

    /// <summary>Once the arena has what is sent now, it is no edit any more: the next Apply would add the steps again.</summary>
    public void OnSent(EmptyAsyncCall order)
    {
        if (!IsEdited) return;
        var sent = (Value, _steps);
        _sent = sent;
        When(order, () =>
        {
            // the game may have told it, and more, before the answer
            if (_sent == sent) Follow(sent.Value);
        }, () =>
        {
            if (order.IsRefused) _sent = null;
        });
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
        var value = Value + step;
        if (value < _range.MinValue || value > _range.MaxValue) return;
        // no limit is as good as typed: one life less must not make a number of it
        var isTyped = _steps is null || (_canBeUnlimited && value == _range.MaxValue);
        Edit(value, isTyped ? null : value - _liveValue);
    }

    private void OnTyped(int? number)
    {
        if (number is >= 0) Edit(Math.Clamp(number.Value, _range.MinValue, _range.MaxValue), null);
        else Input.Show(StringValue);
    }

    /// <summary>What is put back by hand follows the game again.</summary>
    private void Edit(int value, int? steps)
    {
        _steps = value == _liveValue ? 0 : steps;
        Value = value;
    }

    private void UpdateHighlighter() => Highlighter.Active = IsEditable && IsEdited;
}
