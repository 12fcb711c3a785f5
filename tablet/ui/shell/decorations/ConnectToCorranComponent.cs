using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The switch that shows the arena link and opens its pop-up.</summary>
public sealed class ConnectToCorranComponent : TrvComponent;
