using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.AdminUsers.Components;

/// <summary>The counts above the roster of the next game.</summary>
public sealed class AdminPlayerTitleListItem : PlayerCountsListItem;
