/*
 * Keeps three things in step: the player's agreement, the nested questions and the height of the
 * row. A tap measures the closed row, changes the model, which shows or hides the questions, and
 * then starts the expander. Nested questions report through the form's own signal, so the list
 * sees the form as a single question.
 */
using System;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the conditional statement, and unfolds its questions while the player agrees to it. A waiver has one at most.</summary>
public sealed class WaiverConditionalFormItemRenderer : WaiverQuestionRenderer<WaiverConditionalFormModel>
{
    public Toggle ConditionToggle { get; set; } = null!;
    public SceneObject ConditionalItems { get; set; } = null!;
    public RowExpander Colapser { get; set; } = null!;
    public Func<WaiverCheckBoxItemRenderer> ConditionalCheckBox { get; set; } = null!;
    public Func<WaiverCustomQestionItemRenderer> ConditionalCustomQuestion { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(ConditionToggle.ValueChanged, OnAgreementChanged);
        Listen(Colapser.ExpandedChanged, OnExpandedStateChanged);
    }

    protected override void OnModelChanged(WaiverConditionalFormModel model)
    {
        base.OnModelChanged(model);
        // Built once and kept, which holds only because the view never has to show a second form.
        if (ConditionalItems.Children.Count == 0) model.ConditionalItemsModels.ForEach(item => AddItem(model, item));
        ConditionToggle.SetWithoutNotify(model.IsAgreed);
        ConditionalItems.Active = model.IsAgreed;
    }

    private void AddItem(WaiverConditionalFormModel form, WaiverQuestionModel item)
    {
        // Only statements and free texts can be nested; a model of another kind fails the cast.
        if (item is WaiverCheckBoxItemModel statement) Add(ConditionalCheckBox(), statement);
        else Add(ConditionalCustomQuestion(), (WaiverCustomQuestionItemModel)item);

        void Add<T>(WaiverQuestionRenderer<T> view, T model) where T : WaiverQuestionModel
        {
            view.Host.SetParent(ConditionalItems);
            view.Model = model;
            // A nested change does not notify the form's model, so the form's state is worked out
            // again here and passed on.
            Listen(view.ApplyAnswerState, () => ApplyAnswerState.Raise(form, form.IsSettled));
        }
    }

    private void OnAgreementChanged(bool isAgreed)
    {
        // Must come before Agree, which redraws the row and unfolds the questions.
        var closed = MeasureHeight();
        Model!.Agree(isAgreed);
        // A row of 200 that needs 800 when open gets a factor of 4. On withdrawal the sizes stay
        // as they were, since the row folds back to the same height.
        if (isAgreed) (Colapser.CollapsedSize, Colapser.ExpandFactor) = (closed, MeasureHeight() / closed);
        IncreaseOrDecreasePanelSize();
    }

    /// <summary>The player may have changed his mind while the row was moving.</summary>
    private void OnExpandedStateChanged(bool isExpanded) => IncreaseOrDecreasePanelSize();

    private void IncreaseOrDecreasePanelSize()
    {
        // Toggles only on a difference, so calling it again after a finished movement is harmless.
        if (Colapser.Expanded != Model!.IsAgreed) Colapser.Toggle();
    }

    private float MeasureHeight()
    {
        // The questions have just been shown or hidden, so the layout is brought up to date before
        // measuring.
        Host.Stage!.Layout.Rebuild(Rect);
        return LayoutSizes.Preferred(Rect, 1);
    }
}
