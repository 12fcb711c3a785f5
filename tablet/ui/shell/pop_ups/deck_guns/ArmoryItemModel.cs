using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>An armory with the counts of its guns, and whether they are to be handed out.</summary>
public sealed class ArmoryItemModel : Observable
{
    private IArmoryInfo _armoryInfo = null!;
    private List<int> _gunIds = [];

    public ArmoryItemModel(IArmoryInfo armoryInfo) => UpdateModel(armoryInfo);

    public string Id => _armoryInfo.Id;
    public string ArmoryName => _armoryInfo.Name;
    public Color Color => TeamColors.KnownOrWhite(_armoryInfo.Color);
    public int AllGunsCount => _gunIds.Count;

    /// <summary>Connected, and nobody's.</summary>
    public int AvailableGunsCount { get; private set; }
    public bool IsSelected { get; set; }

    public void UpdateModel(IArmoryInfo armoryInfo)
    {
        _armoryInfo = armoryInfo;
        var guns = armoryInfo.Guns.DistinctBy(static gun => gun.Id).ToList();
        _gunIds = [.. guns.Select(static gun => gun.Id).Order()];
        AvailableGunsCount = guns.Count(static gun => gun is { Connected: true, Assigned: false });
        SetChanged();
    }

    /// <summary>Such as "ID: 1-3, 5, 7-8".</summary>
    public string FormIdsString()
    {
        // within a run, id and index rise together
        var runs = _gunIds.Index().GroupBy(static gun => gun.Item - gun.Index, static gun => gun.Item)
            .Select(static run => run.Count() == 1 ? $"{run.First()}" : $"{run.First()}-{run.Last()}");
        return _gunIds.Count == 0 ? "" : "ID: " + string.Join(", ", runs);
    }
}
