using Engine.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.UpsellPackageAssigningStatusDto;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>
/// Sends the edited properties of a player, then his package. Only the package is waited for, and decides the outcome. The operator is
/// told of each failure, also when the pop-up is gone.
/// </summary>
public sealed class ApplyActivePlayerChangesCommand : PlayerStatsPopupCommand
{
    private const string UnableAssignUpsell = "Unable to assign upsell";

    private string _name = "";

    private string ChangesFault => $"{PendingChanges.UnableToApplyChanges} to {_name}";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _name = Player.Nickname.Isolated();
        var order = CorranGateway.Instance.Games.ChangePlayerData(Player.Id, (PlayerPropertiesDto)args[0]!);
        order.TellOfFault(ChangesFault);
        foreach (var figure in View.StatsControlsContainer.GetAllInChildren<ChangeableItemNumeric>()) figure.OnSent(order);
        ChangePackage(Model.Result!.SelectedUpsellPackage);
    }

    private void ChangePackage(int? chosen)
    {
        var (arena, player) = (CorranGateway.Instance.Arena, Player);
        if (chosen == player.UpsellPackageId) FinishCommand(true);
        // not through this command's lifetime: the game may take the pop-up away before the answer
        else if (chosen is { } packageId)
            arena.AssignUpsellPackage(player.Id, packageId).AddListener(new(OnAnswer, () =>
            {
                // the arena's news may have shown it although the answer got lost
                if (player.UpsellPackageId == packageId) FinishCommand(true);
                else Fail(null);
            }));
        else
        {
            arena.DeassignUpsellPackage(player.Id).TellOfFault(ChangesFault);
            FinishCommand(true);
        }
    }

    private void OnAnswer(UpsellPackageAssigningStatusDto status)
    {
        if (status == Ok) FinishCommand(true);
        else Fail(Explain(status));
    }

    private static string? Explain(UpsellPackageAssigningStatusDto refusal) => refusal switch
    {
        PlayerIsNotExist => "The player is not exist in the game",
        UpsellPackageIsNotExist => "The upsell is not exist",
        NotEnoughBattleCoins => "Not enough battle coins",
        _ => null,
    };

    private void Fail(string? reason)
    {
        var fault = $"{UnableAssignUpsell} to {_name}";
        OperatorNotices.Instance.Tell(reason is null ? fault : $"{fault}\n{reason}");
        FinishCommand(false);
    }
}
