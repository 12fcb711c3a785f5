using System.Globalization;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>Shows a gun in a cell of the grid, and lets the real one flash so that it can be found on its rack.</summary>
public sealed class ArmoryGunItemRenderer : CellHolder
{
    private readonly GunCell _cell;
    private int _gunId;

    public ArmoryGunItemRenderer(GunCell cell) : base(cell.Root)
    {
        _cell = cell;
        cell.Selection.ValueChanged.Add(isOn => GunSelectionChanged.Raise(_gunId, isOn));
        cell.Flash.Clicked.Add(() => CorranGateway.Instance.Arena.MakeSelectedGunFlash(_gunId));
    }

    /// <summary>The gun was ticked or unticked by hand.</summary>
    public Signal<int, bool> GunSelectionChanged { get; } = new();

    public void Show(ArmoryGunItemModel model, int? selectedGunId)
    {
        Root.Active = model.Gun is not null;
        if (model.Gun is not { } gun) return;
        if (_gunId != gun.Id) Root.StandsForAnother();
        _gunId = gun.Id;
        _cell.Number.Value = gun.Id.ToString(CultureInfo.InvariantCulture);
        _cell.Lamp.Color = gun.Connected ? Color.White : Color.Black;
        _cell.Armory = model.Armory.Color;
        _cell.Selection.SetWithoutNotify(gun.Id == selectedGunId);
    }
}
