using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Keeps the model's picture of the arena link current.</summary>
public sealed class DetectCorranStateChangedCommand : StateCommand;
