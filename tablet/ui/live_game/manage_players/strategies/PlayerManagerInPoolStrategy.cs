using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players who wait on a deck.</summary>
public sealed class PlayerManagerInPoolStrategy()
    : PlayerManagerActionStrategy<GameActiveManagePlayersBulkEditState>(Icon.Edit, "Bulk edit", isDeck: true);
