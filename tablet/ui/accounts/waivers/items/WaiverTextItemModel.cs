/*
 * Carries wording that asks for nothing: it yields no answers and, not being a question, is not
 * checked before signing.
 */
using System.Collections.Generic;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The wording of a waiver.</summary>
public sealed class WaiverTextItemModel(string headerText) : WaiverBaseItemModel(WaiversItemTypes.Text, panelSize: 100)
{
    public string HeaderText { get; } = headerText;

    public override IEnumerable<PopulatedAnswer> CreateAnswers() => [];
}
