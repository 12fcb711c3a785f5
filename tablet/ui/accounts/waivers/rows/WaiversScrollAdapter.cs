using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the rows of a waiver and knows which of them still keep the player from signing.</summary>
public sealed class WaiversScrollAdapter : ScrollRectAdapter<WaiverBaseItemModel, WaiverBaseViewHolder, WaiverBaseParams>
{
    /// <summary>False also for a question that was never scrolled into view: nobody signs what he has not been shown.</summary>
    private OrderedDictionary<WaiverQuestionModel, bool> AnswersStates { get; } = [];

    private List<WaiverBaseItemModel> Items => Params.Data ??= [];

    public void AddItems(List<WaiverBaseItemModel> items)
    {
        Items.AddRange(items);
        foreach (var question in items.OfType<WaiverQuestionModel>()) AnswersStates[question] = false;
        List.FitsRows = true;
        List.KindOf = index => (int)Items[index].Type;
        List.SizeOf = CollectItemsSizes;
        List.Reset(Items.Count);
    }

    /// <summary>Marks the missing answers and brings the first row into view that keeps the player from signing.</summary>
    /// <returns>Whether he may sign.</returns>
    public bool CheckAnsweredWaivers()
    {
        foreach (var question in AnswersStates.Keys) question.TrySignWaivers();
        var open = AnswersStates.Keys.FirstOrDefault(
            question => !AnswersStates[question] && question is not WaiverConditionalFormModel { IsAgreed: false });
        if (open is not null) List.ScrollTo(Items.IndexOf(open));
        return open is null;
    }

    protected override WaiverBaseViewHolder CreateViewsHolder(int itemIndex) => Items[itemIndex].Type switch
    {
        WaiversItemTypes.Text => new WaiverTextViewHolder(Params.TextItem()),
        WaiversItemTypes.CheckBox => Follow(new WaiverCheckBoxViewHolder(Params.CheckBoxItem())),
        WaiversItemTypes.QuestionMultiple => Follow(new WaiverMultipleQuestionViewHolder(Params.MultAnswQuestionItem())),
        WaiversItemTypes.QuestionSingle => Follow(new WaiverSingleQuestionViewHolder(Params.SingleAnswQuestionItem())),
        WaiversItemTypes.CustomizeQuestion => Follow(new WaiverCustomQuestionViewHolder(Params.CustomQuestionItem())),
        _ => CreateForm(itemIndex),
    };

    protected override void UpdateViewsHolder(WaiverBaseViewHolder newOrRecycled) => newOrRecycled.SetModel(Items[newOrRecycled.ItemIndex]);

    private float CollectItemsSizes(int index) => Items[index].PanelSize;

    private WaiverBaseViewHolder CreateForm(int index)
    {
        var form = Params.ConditionalForm();
        form.Colapser.SizeWanted = size => HandleSizeChangeRequest(index, size);
        return Follow(new WaiverConditionalFormViewholder(form));
    }

    private WaiverBaseViewHolder Follow<T>(WaiverBaseViewHolder<T> row) where T : WaiverQuestionModel
    {
        Listen(row.Root.Get<WaiverQuestionRenderer<T>>()!.ApplyAnswerState, GetWaiverAnswerState);
        return row;
    }

    private void GetWaiverAnswerState(WaiverQuestionModel question, bool state) => AnswersStates[question] = state;

    /// <summary>The form is the last row, so it grows upwards to show its questions, until it fills the list.</summary>
    private bool HandleSizeChangeRequest(int index, float size)
    {
        List.ResizeRow(index, size, keepEnd: size > List.RowSize(index) && size < Rect.Size.Y);
        return true;
    }
}
