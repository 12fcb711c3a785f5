namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a question that takes one answer.</summary>
public sealed class WaiverSingleAnswerQuestionItemRenderer : WaiverChoiceItemRenderer<WaiverOneAnswerItemModel>;
