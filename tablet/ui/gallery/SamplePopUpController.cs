/*
 * Keeps its answer as text while it is open, so Result reads "nothing" unless AgreeButton was
 * pressed.
 */
using Engine.UI;
using Trevano.UI;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Greets whom it was opened for and answers what was pressed.</summary>
internal sealed class SamplePopUpController : UIPopUpController
{
    private string _answer = "nothing";

    public Text Message { get; set; } = null!;
    public Button AgreeButton { get; set; } = null!;

    public override object Result => _answer;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Message.Value = $"Hello {args[0]}. Touching beside this pop-up does nothing.";
        AgreeButton.Clicked.Add(Agree);
    }

    private void Agree()
    {
        // Set before Close, so that whoever reads Result on closing already gets this answer.
        _answer = "agreed";
        Close();
    }
}
