/*
 * Keeps whether a statement is ticked, and counts it as answered only while it is. An unticked box
 * is still reported, as false, under its first answer's id.
 */
using System.Collections.Generic;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A statement to tick.</summary>
public sealed class WaiverCheckBoxItemModel(string questionText, bool isRequired, List<WaiverAnswer> answers)
    : WaiverQuestionModel(WaiversItemTypes.CheckBox, panelSize: 200, questionText, isRequired, answers)
{
    private bool _isTicked;

    public override bool IsAnswered => _isTicked;

    public void Tick(bool isTicked)
    {
        // Stored before the notification, because the row redraws from this value.
        _isTicked = isTicked;
        OnAnswerChanged();
    }

    public override IEnumerable<PopulatedAnswer> CreateAnswers() => AsFirstAnswer(_isTicked, null);
}
