namespace Zorvex.CorranCustomer;

/// <summary>Sorts by the colour of the gun's armory, then by the gun's number; players without a gun come last.</summary>
public sealed class SortByGunIdComparer : SortByComparer
{
    private const int GunsPerArmory = 1000;

    public static int GetSortValue(PlayerProxyWithUpsells player) =>
        player.Gun is { } gun ? gun.Id + GunsPerArmory * (int)gun.ArmoryColor : int.MaxValue;

    public override int Compare(PlayerProxyWithUpsells? x, PlayerProxyWithUpsells? y) =>
        GetSortValue(x!).CompareTo(GetSortValue(y!));
}
