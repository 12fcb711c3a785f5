using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.UpsellPackageAssigningStatusDto;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>Sends the edited properties of a player, then his package. Only the package is waited for, and decides the outcome.</summary>
public sealed class ApplyActivePlayerChangesCommand : PlayerStatsPopupCommand
{
    private const string UnableAssignUpsell = "Unable to assign upsell";

    /// <summary>What the operator is to read; null unless the package has failed.</summary>
    public string? Result { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [PlayerPropertiesDto properties])
        {
            FinishCommand(false);
            return;
        }

        // the answer mostly comes when the pop-up is gone
        CorranGateway.Instance.Games.ChangePlayerData(Player.Id, properties)
            .AddListener(new(static () => { }, () => Warn(PendingChanges.UnableToApplyChanges)));
        ChangePackage(Model.Result!.SelectedUpsellPackage);
    }

    private void ChangePackage(int? chosen)
    {
        var arena = CorranGateway.Instance.Arena;
        if (chosen == Player.UpsellPackageId) FinishCommand(true);
        else if (chosen is { } packageId) When(arena.AssignUpsellPackage(Player.Id, packageId), OnAnswer, () => Fail(null));
        else
        {
            arena.DeassignUpsellPackage(Player.Id);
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
        Result = reason is null ? UnableAssignUpsell : $"{UnableAssignUpsell}\n{reason}";
        FinishCommand(false);
    }
}
