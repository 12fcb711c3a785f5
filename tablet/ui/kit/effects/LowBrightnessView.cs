using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Marks what dims the screen below it.</summary>
public sealed class LowBrightnessView : TrvComponent;
