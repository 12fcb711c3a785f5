using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A player of the squad's team, with his gun and his mark. The same row stands in several lists.</summary>
public sealed class ManagePlayerInSquadListItemModel(ArenaPlayerInfo player) : Observable, IFilterAndSortPlayerModel
{
    public ArenaPlayerInfo Player { get; } = player;

    /// <summary>To be in the squad, or to be deleted from it: that depends on the list on show.</summary>
    public bool IsSelected { get; set; }
    public PlayerDeviceInfo GunInfo { get; private set; } = new(null);

    public void TakeGun(DeviceDto? gun)
    {
        if (GunInfo.Id == (gun?.Id ?? 0)) return;
        ClearModel();
        GunInfo = new PlayerDeviceInfo(gun);
        GunInfo.GunConnectionChanged.Add(_ => SetChanged());
        SetChanged();
    }

    /// <summary>The row follows its gun no longer.</summary>
    public void ClearModel() => GunInfo.Dispose();
}
