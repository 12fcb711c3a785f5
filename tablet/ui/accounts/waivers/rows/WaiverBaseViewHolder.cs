/*
 * Joins the list, which knows only the common row model, to renderers that each want a model of
 * their own type. The adapter creates a holder around a renderer and later calls SetModel for
 * every item the holder is to show.
 */
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of the waiver's list, reused only for items of its own kind.</summary>
public abstract class WaiverBaseViewHolder(SceneObject root) : RowHolder(root)
{
    /// <summary>
    /// Called for new and reused rows alike, so nothing of the previous item may be relied on.
    /// </summary>
    public abstract void SetModel(WaiverBaseItemModel model);
}

/// <inheritdoc/>
public abstract class WaiverBaseViewHolder<T>(WaiverItemRenderer<T> view) : WaiverBaseViewHolder(view.Host) where T : WaiverBaseItemModel
{
    /// <summary>
    /// The cast throws if a holder gets an item of another kind; the adapter's KindOf, which tells
    /// the list each row's type, keeps them apart.
    /// </summary>
    public override void SetModel(WaiverBaseItemModel model) => view.Model = (T)model;
}

/// <summary>
/// The renderer must already be attached to its scene object, whose Host becomes the row's root.
/// </summary>
internal sealed class WaiverTextViewHolder(WaiverTextItemRenderer view) : WaiverBaseViewHolder<WaiverTextItemModel>(view);

internal sealed class WaiverCheckBoxViewHolder(WaiverCheckBoxItemRenderer view) : WaiverBaseViewHolder<WaiverCheckBoxItemModel>(view);

internal sealed class WaiverMultipleQuestionViewHolder(WaiverMultipleQuestionItemRenderer view)
    : WaiverBaseViewHolder<WaiverMultipleQuestionItemModel>(view);

internal sealed class WaiverSingleQuestionViewHolder(WaiverSingleAnswerQuestionItemRenderer view)
    : WaiverBaseViewHolder<WaiverOneAnswerItemModel>(view);

internal sealed class WaiverCustomQuestionViewHolder(WaiverCustomQestionItemRenderer view)
    : WaiverBaseViewHolder<WaiverCustomQuestionItemModel>(view);

internal sealed class WaiverConditionalFormViewholder(WaiverConditionalFormItemRenderer view)
    : WaiverBaseViewHolder<WaiverConditionalFormModel>(view);
