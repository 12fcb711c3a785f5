using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>An available weapon below the slots, or the invitation to choose some.</summary>
public sealed class WeaponItemRenderer : LobbyWeaponView<WeaponItemModel>
{
    public Signal<string> DelateThisWeapon { get; } = new();

    public Button SelectButton => Row.SelectButton;
    public Button DelateWpn => Row.DeleteButton!;

    protected override void OnInitialize() => Listen(DelateWpn.Clicked, () => DelateThisWeapon.Raise(Model!.ID));

    protected override void OnModelChanged()
    {
        if (Model!.isPlaceHolder) Row.ShowEmpty();
        else base.OnModelChanged();
    }
}
