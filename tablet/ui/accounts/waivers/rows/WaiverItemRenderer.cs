using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the rows of one kind in turn, each at once: the list measures a row as soon as it is bound.</summary>
[ActivationWithModel]
public abstract class WaiverItemRenderer<T> : TrvComponentWithModel<T> where T : WaiverBaseItemModel;
