/*
 * Ties a ScoreButton to its model: draws label, colour and shape when the model changes, and
 * passes presses on. Listeners receive the model, so AddingScoreCommand can read points and sound
 * directly from it.
 */
using System;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Shows a button of the score entry: its points, or the title of its sound.</summary>
public sealed class ButtonItemRenderer(ScoreButton view) : TrvComponentWithModel<ButtonItemModel>
{
    public Signal<ButtonItemModel> OnScoreButtonClicked { get; } = new();

    public Button Button => view.Button;

    protected override void OnStart()
    {
        base.OnStart();
        // The model is read at the moment of the press, so it must be set by then.
        Listen(Button.Clicked, () => OnScoreButtonClicked.Raise(Model!));
    }

    protected override void OnModelChanged(ButtonItemModel model)
    {
        var label = model.Type == ButtonType.Score ? model.Score.ToString(CultureInfo.InvariantCulture) : model.Title;
        view.Show(label, model.Color, IsRound(model.Shape));
    }

    /// <summary>
    /// A new shape needs a case here, or showing a button that has it throws.
    /// </summary>
    private static bool IsRound(ButtonShape shape) => shape switch
    {
        ButtonShape.Oval => true,
        ButtonShape.Rectangle => false,
        _ => throw new ArgumentOutOfRangeException(nameof(shape), shape, "Uknown button shape"),
    };
}
