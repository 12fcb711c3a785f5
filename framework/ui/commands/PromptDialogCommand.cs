namespace Trevano.UI.Commands;

/// <summary>The framework's own question, also behind <see cref="UIManager.ShowWarningDialog(string)"/>.</summary>
public sealed class PromptDialogCommand : QuestionCommand<PromptDialogCommand>;
