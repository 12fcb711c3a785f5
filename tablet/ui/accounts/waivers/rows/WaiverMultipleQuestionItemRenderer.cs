namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a question that takes several answers.</summary>
public sealed class WaiverMultipleQuestionItemRenderer : WaiverChoiceItemRenderer<WaiverMultipleQuestionItemModel>;
