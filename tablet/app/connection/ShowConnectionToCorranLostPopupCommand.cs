using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Tells the operator once when the arena link is lost on a screen that needs it.</summary>
public sealed class ShowConnectionToCorranLostPopupCommand : StateCommand;
