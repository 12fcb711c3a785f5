using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a weapon of the lobby in the row on its object; without one the row is empty.</summary>
public abstract class LobbyWeaponView<T> : UIViewWithModel<T> where T : WeaponModel
{
    public WeaponRow Row => field ??= Host.Get<WeaponRow>()!;

    public override T? Model
    {
        set
        {
            base.Model = value;
            if (value is null) Row.ShowEmpty();
        }
    }

    protected override void OnModelChanged() => Model!.ShowIn(Row);
}
