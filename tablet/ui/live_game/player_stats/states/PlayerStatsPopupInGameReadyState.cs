using System;
using Engine.UI;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.PopUps.WeaponChange;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The operator edits a player of the game. The actions are sent at once, everything else with Apply.</summary>
public sealed class PlayerStatsPopupInGameReadyState : PlayerStatsPopupReadyState
{
    private const string ActionFault = "Cant perform action";
    private const float BusyAlpha = 0.7f;

    private static IGamesEndpoint Games => CorranGateway.Instance.Games;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Offer(View.StartGame, Games.PlayerStartGame);
        Offer(View.EndGame, Games.PlayerEndGame);
        Offer(View.KillPlayer, Games.PlayerKill);
        Offer(View.SpawnPlayer, Games.PlayerRespawn);
        Offer(View.BanPlayer, Games.PlayerBan);
        Offer(View.ReturnInGame, Games.PlayerReturnInGame);
        Listen(View.ResetGame.Clicked, ResetPlayer);
        Listen(View.CurrentWeapon.Clicked, ChangeWeapons);
        Listen(View.OkButton.Clicked, Apply);
    }

    private void Offer(Button button, Func<int, EmptyAsyncCall> action) => Listen(button.Clicked, () =>
    {
        EnableActions(false);
        When(action(Player.Id), () => EnableActions(true), () =>
        {
            EnableActions(true);
            Warn(ActionFault);
        });
    });

    private void EnableActions(bool enable) => (View.ButtonsGroup.Alpha, View.ButtonsGroup.Interactable) = (enable ? 1 : BusyAlpha, enable);

    private void ResetPlayer()
    {
        var playerId = Player.Id;
        Controller.Close();
        // the answer comes when the pop-up is gone
        Games.PlayerReset(playerId).AddListener(new(static () => { }, () => Warn(ActionFault)));
    }

    private void ChangeWeapons()
    {
        var reported = Model.EtalonPlayerdata!.WeaponSettings;
        Open<WeaponChangePopUpController>(
            OnWeaponsChosen,
            new WeaponChangePopUpController.Parameters(Player.Id, Model.GameWeapons, Model.PlayerWeapon ?? reported, reported));
    }

    private void OnWeaponsChosen(WeaponChangePopUpController popUp)
    {
        if (popUp.Result is not PlayerWeaponSettingsDto loadout) return;
        Model.PlayerWeapon = loadout;
        View.WeaponHighlighter.Active = true;
    }

    private void Apply()
    {
        var choices = View.Choices;
        if (choices.WithdrawLostGun() is { } gunId)
        {
            Warn(PendingChanges.ExplainLostGun(Player, gunId));
            return;
        }

        Model.Result = new PlayerStatsPopupResult(choices.UpsellPackageId, choices.AssignGunResult.GunAssignmentChanged, choices.GunId);
        ShowProgress(true);
        Run<ApplyActivePlayerChangesCommand>(_ => Controller.Close(), OnApplyFailed, GetEditedProperties(Model.Result));
    }

    private void OnApplyFailed(ApplyActivePlayerChangesCommand command)
    {
        ShowProgress(false);
        Warn(command.Result ?? PendingChanges.UnableToApplyChanges);
    }

    private void ShowProgress(bool isShown) => (View.IsInProgress, Controller.CloseButton!.Interactable) = (isShown, !isShown);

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
