using System;
using System.Collections.Generic;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the screens that hand out guns listen to.</summary>
public static class GunNews
{
    private static IArmoriesService Armories => AppController.Instance.Admin.ArmoriesService;

    /// <summary>Tells of every change of an armory or of one of its guns.</summary>
    public static void ListenToArmories(this Lifetime lifetime, Action onChanged)
    {
        lifetime.Listen(Armories.Reloaded, onChanged);
        lifetime.Listen(Armories.ArmoryAdded, onChanged);
        lifetime.Listen(Armories.ArmoryRemoved, onChanged);
        lifetime.Listen(Armories.ItemsAddedToArmory, onChanged);
        lifetime.Listen(Armories.GunConnectionChanged, onChanged);
        lifetime.Listen(Armories.GunAssignmentChanged, onChanged);
    }

    /// <summary>
    /// Tells the id of a gun that the arena hands out. If an edit that is not applied yet has freed that gun, it is free no longer.
    /// </summary>
    public static void ListenToGunsHandedOut(this Lifetime lifetime, Action<int> onHandedOut)
    {
        lifetime.Listen(Armories.GunAssignmentChanged, gun =>
        {
            if (gun.Assigned) onHandedOut(gun.Id);
        });
        // a gun that goes straight from one player to the next raises no event in the armories
        lifetime.Listen(CorranGateway.Instance.PlayersPool.GunAssignmentChanged, news =>
        {
            if (news.Player.AssignedGunId is { } id) onHandedOut(id);
        });
        lifetime.Listen(GameController.Instance.GunAttachedToPlayer, player =>
        {
            if (player.Gun is { } gun) onHandedOut(gun.Id);
        });
    }

    /// <summary>Keeps a list of freed guns clear of those that the arena hands out.</summary>
    public static void ForgetGunsHandedOut(this Lifetime lifetime, List<int> freedGunIds) =>
        lifetime.ListenToGunsHandedOut(gunId => freedGunIds.RemoveAll(id => id == gunId));
}
