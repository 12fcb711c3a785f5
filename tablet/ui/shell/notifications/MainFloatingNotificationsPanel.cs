using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the open notifications above the screen's content.</summary>
public sealed class MainFloatingNotificationsPanel : TrvComponent;
