using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Vorbelkantis.UI;

/// <summary>Lets a field follow a score that moves, except while the operator is in it.</summary>
public sealed class ScoreInput : TrvComponent
{
    private string _score = "0";

    /// <summary>What stood in the field when the operator went into it; the score may have moved on since.</summary>
    private string _untouched = "";

    /// <summary>The operator has changed the text and finished it himself; with null where it is no number.</summary>
    public Signal<int?> Edited { get; } = new();

    public InputField Field => Host.Get<InputField>()!;

    public void Show(int score) => Show(score.ToString(CultureInfo.InvariantCulture));

    public void Show(string score)
    {
        _score = score;
        if (!Field.IsEditing) Field.Value = _untouched = score;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Field.EndEdit, OnEditingEnded);
    }

    private void OnEditingEnded(string text)
    {
        var isEdited = Field.WasFinished && text != _untouched;
        _untouched = text;
        int? typed = isEdited && int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
        if (typed is null) Show(_score);
        if (isEdited) Edited.Raise(typed);
    }
}
