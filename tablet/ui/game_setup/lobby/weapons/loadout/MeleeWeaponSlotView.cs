using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The slot of the melee weapon, with the choice of what sets it off.</summary>
public sealed class MeleeWeaponSlotView : LoadoutSlotView<MeleeWeaponSlotModel>
{
    private int _activationIndex;

    /// <summary>The operator has chosen another entry.</summary>
    public Signal<int> SendActivationTypeToBaseItem { get; } = new();

    public required Dropdown ActivationDropDownMenu { get; init; }

    public void ShowActivation(int index) => ActivationDropDownMenu.Value = _activationIndex = index;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Listen(ActivationDropDownMenu.ValueChanged, OnDropMenuChanged);
    }

    private void OnDropMenuChanged(int id)
    {
        // the menu also reports what it was told to show
        if (id != _activationIndex) SendActivationTypeToBaseItem.Raise(id);
    }
}
