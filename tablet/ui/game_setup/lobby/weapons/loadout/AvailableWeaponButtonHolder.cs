using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The title over the available weapons, which opens their picker.</summary>
public sealed class AvailableWeaponButtonHolder : UIView
{
    public required Button SelectBtn { get; init; }
}
