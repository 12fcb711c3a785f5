namespace Trevano.UI.Commands;

/// <summary>A question of the application.</summary>
public sealed class ShowPromptDialogCommand : QuestionCommand<ShowPromptDialogCommand>;
