/*
 * Draws a choice question from its model and passes selections and typed text back to it. The
 * answer rows are kept when the view moves to another question, and filled anew each time.
 */
using System;
using System.Collections.Generic;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a question with a row for each of its answers, however many.</summary>
public abstract class WaiverChoiceItemRenderer<T> : WaiverQuestionRenderer<T> where T : WaiverChoiceItemModel
{
    private readonly List<QuestionAnswer> _answers = [];

    public SceneObject Answers { get; set; } = null!;
    public Func<QuestionAnswer> AnswerTemplate { get; set; } = null!;

    protected override void OnModelChanged(T model)
    {
        base.OnModelChanged(model);
        while (_answers.Count < model.AnswersData.Count) _answers.Add(AddRow());
        // Surplus rows are hidden, not removed: after a question with five answers, one with three
        // uses rows 0 to 2 and hides 3 and 4.
        for (var i = 0; i < _answers.Count; i++) _answers[i].Host.Active = i < model.AnswersData.Count;
        for (var i = 0; i < model.AnswersData.Count; i++)
        {
            var answer = model.AnswersData[i];
            _answers[i].InitAnswer(
                answer.Id, answer.Title ?? "", model.IsSelected(answer.Id), answer.CustomAnswer, model.OtherAnswer(answer.Id));
            // A missing answer could be given in any row, so all of them are marked.
            _answers[i].ChangeAlertMarkerState(model.IsMissing);
        }
    }

    private QuestionAnswer AddRow()
    {
        var row = AnswerTemplate();
        row.Host.SetParent(Answers);
        // Model and id are read when the player acts, because both change as the row is reused.
        Listen(row.OnAnswerStateChanged, () => Model!.Select(row.Id, row.State));
        // Write does not notify, so typing causes no redraw.
        Listen(row.CustomAnswer.ValueChanged, text => Model!.Write(row.Id, text));
        return row;
    }
}
