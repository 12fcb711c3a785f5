/*
 * Couples a number field with two buttons and raises Changed with the limited value, whether it
 * was typed or stepped. Show sets the starting score and the team colour silently. A step only
 * writes to the field, and the field's own change does the rest in OnChanged.
 */
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Corrects a score: a field between a button that lowers and one that raises it.</summary>
public sealed class ScoreStepper : TrvComponent
{
    public const float Width = 640;
    /// <summary>
    /// Ten digits can exceed an int, such as 9999999999. Value therefore parses a long and limits
    /// it afterwards; an int would fail to parse and count as 0.
    /// </summary>
    private const int MostDigits = 10;

    private readonly InputField _field = Field("", ContentKind.WholeNumber).Named("score").FillWidth();
    private readonly Button _decrease = FilledIconButton(Icon.Minus), _increase = FilledIconButton(Icon.Plus);

    public Signal<int> Changed { get; } = new();

    /// <summary>A text that is no number counts as 0.</summary>
    public int Value =>
        long.TryParse(_field.Value, CultureInfo.InvariantCulture, out var typed) ? ManualScoringGamePlayerModel.Limit(typed) : 0;

    public static ScoreStepper Make()
    {
        var stepper = new ScoreStepper();
        var field = stepper._field;
        (field.Line!.Style, field.Line.Alignment) = (TextStyle.Title, TextAlignment.Center);
        (field.CharacterLimit, field.SelectsWhole) = (MostDigits, true);
        return Row(Space.S, stepper._decrease, field, stepper._increase).Wide(Width).Add(stepper);
    }

    public void Show(int score, ColorTypeDto team)
    {
        // Silent, or showing a score would be reported as an edit. OnChanged doesn't run then, so
        // the lower button is set here as well.
        _field.SetWithoutNotify($"{score}");
        _decrease.Interactable = score > 0;
        var color = TeamColors.KnownOrWhite(team);
        foreach (var button in (Button[])[_decrease, _increase])
            (button.Image!.Color, button.Sign!.Color) = (color, TeamColors.InkOn(color));
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(_decrease.Clicked, () => Step(-1));
        Listen(_increase.Clicked, () => Step(1));
        Listen(_field.ValueChanged, OnChanged);
    }

    /// <summary>
    /// The sum is a long, so a step up from the largest int is limited instead of wrapping round.
    /// From an empty field, a step up gives 1.
    /// </summary>
    private void Step(long by) => _field.Value = $"{ManualScoringGamePlayerModel.Limit(Value + by)}";

    private void OnChanged()
    {
        _decrease.Interactable = Value > 0;
        Changed.Raise(Value);
    }
}
