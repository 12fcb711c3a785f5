/*
 * Hands the list its rows together with a factory for each kind. WaiverRowsLayout.Templates
 * supplies the factories, and WaiversScrollAdapter calls the one that fits a row's type when it
 * creates a holder.
 */
using System;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The rows of a waiver, and what makes a view for each kind.</summary>
public sealed class WaiverBaseParams : BaseParamsWithData<WaiverBaseItemModel>
{
    /// <summary>
    /// This and the other factories must be set and return a new view at each call, since a holder
    /// keeps its view.
    /// </summary>
    public Func<WaiverTextItemRenderer> TextItem { get; init; } = null!;
    public Func<WaiverCheckBoxItemRenderer> CheckBoxItem { get; init; } = null!;
    public Func<WaiverMultipleQuestionItemRenderer> MultAnswQuestionItem { get; init; } = null!;
    public Func<WaiverSingleAnswerQuestionItemRenderer> SingleAnswQuestionItem { get; init; } = null!;
    public Func<WaiverCustomQestionItemRenderer> CustomQuestionItem { get; init; } = null!;
    public Func<WaiverConditionalFormItemRenderer> ConditionalForm { get; init; } = null!;
}
