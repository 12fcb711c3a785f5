using System;
using System.Collections.Generic;
using System.Globalization;
using Engine.UI;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator is told by every screen that collects changes to players and sends them together.</summary>
public static class PendingChanges
{
    public const string UnableToApplyChanges = "Unable to apply changes";
    public const string ChangesLost = "The game has changed in the arena meanwhile. Your unapplied changes are lost";
    public const string SomeChangesLost = "Some players were moved in the arena meanwhile. Your unapplied changes to them are lost";

    private const string UnableToChangeAssignment = "Unable to change upsell assignment for {0} players";
    private const string NotEnoughBatlleCoinsToAssignUpsells = "Unable to assign upsell to {0} players. Not enough battle coins";

    public static readonly ConfirmPopUpController.Params BackConfirmParams = new(
        "Warning", "You have unsaved changes that will be lost if you leave. Are you sure to proceed?", "Confirm", "Cancel",
        isWarning: true);

    public static string ExplainLostGun(PlayerProxy player, int gunId) =>
        $"Gun {gunId} is not free any more. {player.Nickname.Isolated()} does not get it";

    /// <summary>Tells the operator what the arena did not take, also when the game has led him to another screen meanwhile.</summary>
    /// <param name="call">The request.</param>
    /// <param name="isDone">The arena's news have shown all changes, so that only the answer got lost.</param>
    /// <param name="afterFault">Lets the operator go on.</param>
    public static void TellOutcome(this AsyncCall<ManagePlayersResponse> call, Func<bool> isDone, Action afterFault) =>
        call.AddListener(new(WarnOfRefusedPackages, () =>
        {
            if (isDone()) afterFault();
            else OperatorNotices.Instance.Tell(UnableToApplyChanges, afterFault);
        }));

    /// <summary>One warning with a line for each kind of refusal; none when the arena took every package.</summary>
    private static void WarnOfRefusedPackages(ManagePlayersResponse response)
    {
        var lines = new List<string>();
        Tell(UnableToChangeAssignment, response.FailedPlayersToChangeUpsellAssignment);
        Tell(NotEnoughBatlleCoinsToAssignUpsells, response.FailedAssignmentNotEnoughBattleCoins);
        if (lines.Count > 0) OperatorNotices.Instance.Tell(string.Join("\n", lines));

        void Tell(string format, int players)
        {
            if (players > 0) lines.Add(string.Format(CultureInfo.InvariantCulture, format, players));
        }
    }
}
