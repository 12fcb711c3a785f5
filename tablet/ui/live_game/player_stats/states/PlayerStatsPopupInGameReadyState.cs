/*
 * Handles the pop-up for a player in the game, once his record has been loaded. Each action button
 * sends its own order and locks the row of actions until the answer, except Reset, which closes
 * the pop-up at once. A chosen loadout only waits in the model. Apply gathers it with the edited
 * figures, the gun and the package, shows the progress page and runs
 * ApplyActivePlayerChangesCommand, whose outcome either closes the pop-up or brings the editing
 * page back.
 */
using System;
using System.Collections.Generic;
using Engine.UI;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.PopUps.WeaponChange;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The operator edits a player of the game. The actions are sent at once, everything else with Apply.</summary>
public sealed class PlayerStatsPopupInGameReadyState : PlayerStatsPopupReadyState
{
    /// <summary>Followed by the button's label and the player: the operator may read it at another player's pop-up.</summary>
    private const string ActionFault = "Cant perform action";
    private const float BusyAlpha = 0.7f;

    private static IGamesEndpoint Games => CorranGateway.Instance.Games;

    /// <summary>Whether a player lacks what was ordered, from his sessions at that time and what he is now.</summary>
    private delegate bool IsUndone(List<PlayerSessionDto> then, ActiveGamePlayerInfo now);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Each test describes the state in which the order has not taken effect: a player who is
        // still deferred was not started.
        Offer(View.StartGame, Games.PlayerStartGame, static (_, now) => now.IsDeferred());
        Offer(View.EndGame, Games.PlayerEndGame, static (_, now) => !now.IsRemoved());
        // Deaths are compared with the last session known when the order was given. If that had 4,
        // a player still at 4 was not killed, and one at 5 was.
        Offer(View.KillPlayer, Games.PlayerKill, static (then, now) => now.Deaths <= then[^1].Deaths);
        // the game does not tell who is up, but a second order harms nobody
        Offer(View.SpawnPlayer, Games.PlayerRespawn, static (_, now) => now.IsPlaying());
        Offer(View.BanPlayer, Games.PlayerBan, static (_, now) => !now.IsRemoved());
        Offer(View.ReturnInGame, Games.PlayerReturnInGame, static (_, now) => now.IsRemoved());
        Listen(View.ResetGame.Clicked, ResetPlayer);
        Listen(View.CurrentWeapon.Clicked, ChangeWeapons);
        Listen(View.OkButton.Clicked, Apply);
    }

    private void Offer(Button button, Func<int, EmptyAsyncCall> action, IsUndone isUndone) => Listen(button.Clicked, () =>
    {
        EnableActions(false);
        // Success and failure both unlock the row, otherwise one failed order would leave the
        // operator without actions.
        When(Order(button, action, isUndone), () => EnableActions(true), () => EnableActions(true));
    });

    private EmptyAsyncCall Order(Button button, Func<int, EmptyAsyncCall> action, IsUndone isUndone)
    {
        // Needs a running game that contains the player. The buttons are active only if UpdateView
        // found him there.
        var (id, then) = (Player.Id, GameController.Instance.CurrentGame!.FindPlayer(Player.Id)!.PlayerSessions);
        var order = action(id);
        // The text, the id and the sessions are taken now, so the later check does not depend on
        // the pop-up. A player who is no longer in the game does not count as undone.
        order.TellIfUndone(
            $"{ActionFault}: {button.Label!.Value} {Player.Nickname.Isolated()}",
            game => game.FindPlayer(id) is { } now && isUndone(then, now));
        return order;
    }

    private void EnableActions(bool enable) => (View.ButtonsGroup.Alpha, View.ButtonsGroup.Interactable) = (enable ? 1 : BusyAlpha, enable);

    private void ResetPlayer()
    {
        // A reset shows either as another number of sessions or as figures that dropped. With 2
        // sessions and 3 kills, 1 death in the last, finding the same again means undone; a third
        // session or 0 kills means done.
        Order(View.ResetGame, Games.PlayerReset, static (then, now) =>
            now.PlayerSessions.Count == then.Count && now.Kills >= then[^1].Kills && now.Deaths >= then[^1].Deaths);
        Controller.Close();
    }

    private void ChangeWeapons()
    {
        // Never null here, because the init state stores the record before it enters this state.
        var reported = Model.EtalonPlayerdata!.WeaponSettings;
        // Opens on the loadout that waits, if there is one, so a second visit continues from the
        // first choice. The reported loadout goes along as well, for comparison.
        Open<WeaponChangePopUpController>(
            OnWeaponsChosen,
            new WeaponChangePopUpController.Parameters(Player.Id, Model.GameWeapons, Model.PlayerWeapon ?? reported, reported));
    }

    private void OnWeaponsChosen(WeaponChangePopUpController popUp)
    {
        // Leaving the weapon pop-up without a result keeps an earlier choice and its mark.
        if (popUp.Result is not PlayerWeaponSettingsDto loadout) return;
        // A result without edits drops the waiting loadout, so Apply sends null for the weapons.
        Model.PlayerWeapon = popUp.Model.IsEdited ? loadout : null;
        View.WeaponHighlighter.Active = popUp.Model.IsEdited;
    }

    private void Apply()
    {
        var choices = View.Choices;
        // With a lost gun nothing is sent. The operator sees the warning and has to press Apply
        // again.
        if (choices.WithdrawLostGun() is { } gunId)
        {
            Warn(PendingChanges.ExplainLostGun(Player, gunId));
            return;
        }

        // Must be set before the command runs, which reads the package from Model.Result.
        Model.Result = new PlayerStatsPopupResult(choices.UpsellPackageId, choices.AssignGunResult.GunAssignmentChanged, choices.GunId);
        ShowProgress(true);
        // On failure the page comes back with the pop-up still open, so the operator can change
        // his choice and retry.
        Run<ApplyActivePlayerChangesCommand>(_ => Controller.Close(), _ => ShowProgress(false), GetEditedProperties(Model.Result));
    }

    private void ShowProgress(bool isShown) => (View.IsInProgress, Controller.CloseButton!.Interactable) = (isShown, !isShown);

    /// <summary>
    /// The gun has three cases: no descriptor when the assignment was not touched, a descriptor
    /// with an id for a new gun, and a descriptor with a null id when the gun was taken away.
    /// </summary>
    private PlayerPropertiesDto GetEditedProperties(PlayerStatsPopupResult result) => new()
    {
        Lives = View.Lives.EditedValue,
        Health = View.Health.EditedValue,
        Ammo = View.Ammo.EditedValue,
        Magazines = View.Mags.EditedValue,
        Kills = View.Kills.EditedValue,
        Deaths = View.Deaths.EditedValue,
        Streak = View.Streaks.EditedValue,
        LongestStreaks = View.LongestStreaks.EditedValue,
        Score = View.Score.EditedValue,
        WeaponSettings = Model.PlayerWeapon,
        AssignedGun = result.GunAssignmentChanged ? new AssignedGunDescriptorDto { GunId = result.AssignedGun } : null,
    };
}
