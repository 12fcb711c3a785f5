using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Shows a weapon of the pop-up in a row, and tells when that is tapped.</summary>
public abstract class BaseWeaponItemView : UIViewWithModel<BaseWeaponItemModel>
{
    public Signal<BaseWeaponItemModel> Selected { get; } = new();

    protected WeaponRow Row => Host.Get<WeaponRow>()!;

    protected override void OnInitialize() => Listen(Row.SelectButton.Clicked, () =>
    {
        if (Model is { } weapon) Selected.Raise(weapon);
    });

    protected sealed override void OnModelChanged() => UpdateView();

    protected virtual void UpdateView()
    {
        Row.Show(WeaponFigure.DMG, Model!.Damage);
        Row.Show(WeaponFigure.RPM, Model.RPM);
    }
}
