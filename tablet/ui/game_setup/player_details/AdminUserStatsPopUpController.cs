using System.Collections.Generic;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;

/// <summary>Asks for the deck, the package and the gun of one player. Only Proceed tells them to the opener.</summary>
public sealed class AdminUserStatsPopUpController : UICorranCustomerPopUpController
{
    public Signal<PlayerProxyWithUpsells, int> OnDeckTabSelected { get; } = new();
    public Signal<PlayerProxyWithUpsells, int?> OnUpsellPackageChanged { get; } = new();
    public Signal<PlayerProxyWithUpsells, int?> OnAssignGunChanged { get; } = new();

    public AdminUserStatsPopUpView View { get; } = new();

    /// <param name="PlayerProxy">The player on show.</param>
    /// <param name="AssignedGunIds">Promised to players by edits that are not applied yet.</param>
    /// <param name="UnassignedGunIds">Taken from players by such edits.</param>
    /// <param name="PlayerIsAddedAndApplied">False while the arena does not know yet that the player was added.</param>
    public sealed record Parameters(
        PlayerProxyWithUpsells PlayerProxy, List<int?> AssignedGunIds, List<int> UnassignedGunIds, bool PlayerIsAddedAndApplied);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [Parameters(var player, var assignedGunIds, var unassignedGunIds, var isApplied)])
        {
            Close();
            return;
        }
        View.Title.Value = player.Nickname;
        View.Choices.Gun.IsConnected = gunId => IsConnected(player, gunId);
        View.Choices.Init(player, assignedGunIds, unassignedGunIds, isApplied);
        Listen(View.ProceedButton.Clicked, Proceed);
    }

    /// <summary>Only a gun that is known to be off is shown as such.</summary>
    private static bool IsConnected(PlayerProxy player, int gunId) => player.Gun?.Id == gunId
        ? player.Gun.State != DeviceStateDto.Disconnected
        : AppController.Instance.Admin.ArmoriesService.GetGunById(gunId) is not { Connected: false };

    private void Proceed()
    {
        View.Choices.Report(OnDeckTabSelected, OnUpsellPackageChanged, OnAssignGunChanged);
        Close();
    }
}
