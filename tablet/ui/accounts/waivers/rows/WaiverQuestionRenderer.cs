using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What all questions show: their text, whether they are required, and that the answer is missing.</summary>
public abstract class WaiverQuestionRenderer<T> : WaiverItemRenderer<T> where T : WaiverQuestionModel
{
    public Text QuestionText { get; set; } = null!;
    public SceneObject IsRequiredMark { get; set; } = null!;
    public SceneObject UnSignWaiver { get; set; } = null!;

    /// <summary>Whether the question lets the player sign; told whenever it is shown or changed.</summary>
    public Signal<WaiverQuestionModel, bool> ApplyAnswerState { get; } = new();

    protected override void OnModelChanged(T model)
    {
        QuestionText.Value = model.QuestionText;
        IsRequiredMark.Active = model.IsRequired;
        UnSignWaiver.Active = model.IsMissing;
        ApplyAnswerState.Raise(model, model.IsSettled);
    }
}
