/*
 * Draws a ButtonModel on a ScoreButton and turns its clicks into a signal that carries the model,
 * which the panel passes on.
 */
using System.Globalization;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a button's title, else its score.</summary>
public sealed class ButtonView(ScoreButton button) : TrvComponentWithModel<ButtonModel>
{
    public Signal<ButtonModel> OnScoreButtonClicked { get; } = new();

    protected override void OnStart()
    {
        base.OnStart();
        Listen(button.Button.Clicked, OnButtonClicked);
    }

    protected override void OnModelChanged(ButtonModel model)
    {
        // A score button of 50 without a title reads "50", one titled "Base hit" reads that; a
        // sound button without a title stays blank.
        var showsScore = model.Type == ButtonType.Score && string.IsNullOrEmpty(model.Title);
        var label = showsScore ? model.Score.ToString(CultureInfo.InvariantCulture) : model.Title ?? "";
        button.Show(label, model.Color, isRound: model.Shape == ButtonShape.Oval);
    }

    /// <summary>
    /// Reads the model at the moment of the click, because the panel gives a view new models over
    /// time.
    /// </summary>
    private void OnButtonClicked() => OnScoreButtonClicked.Raise(Model!);
}
