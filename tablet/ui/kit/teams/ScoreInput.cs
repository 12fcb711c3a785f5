using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Vorbelkantis.UI;

/// <summary>Lets a field follow a score that moves, except while the operator is in it.</summary>
public sealed class ScoreInput : TrvComponent
{
    private string _score = "0";

    /// <summary>Until the operator types, the text is only the score that the team had when he touched the field.</summary>
    private bool _isTyped;

    /// <summary>The operator has typed and left the field; with null where it held no number.</summary>
    public Signal<int?> Edited { get; } = new();

    public InputField Field => Host.Get<InputField>()!;

    public void Show(int score) => Show(score.ToString(CultureInfo.InvariantCulture));

    public void Show(string score)
    {
        _score = score;
        if (!Field.IsEditing) Field.Value = score;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Field.ValueChanged, _ => _isTyped = Field.IsEditing);
        Listen(Field.EndEdit, OnEditingEnded);
    }

    private void OnEditingEnded(string text)
    {
        var wasTyped = _isTyped;
        _isTyped = false;
        int? typed = wasTyped && int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
        if (typed is null) Show(_score);
        if (wasTyped) Edited.Raise(typed);
    }
}
