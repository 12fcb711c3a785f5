/*
 * Starts the pop-up: it sets the title, shows the parts for a waiting or an active player and
 * chooses the state that follows. A waiting player goes straight to the on-deck state. For an
 * active one the editors get their bounds and his record is requested; the in-game state follows
 * when it arrives, and a fault closes the pop-up.
 */
using System.Collections.Generic;
using System.Globalization;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>Shows the parts that fit the player, and loads the figures of one who is in the game.</summary>
public sealed class PlayerStatsPopupInitState : PlayerStatsPopupState
{
    private const string PlayerDataLoadingFault = "Can`t load data for '{0}'";
    /// <summary>
    /// Upper bounds of the three editors that are set up with canBeUnlimited; the bound itself
    /// still belongs to the range.
    /// </summary>
    private const int UnlimitedLives = 101, UnlimitedMags = 101, UnlimitedAmmo = 255;
    private const int MostHealth = 200, MostCount = 9999, MostScore = 9_999_999;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var isActive = Player.IsActivePlayer();
        View.TitleText.Value = Player.Nickname;
        View.Choices.OnDeckTabsContainer.Active = !isActive;
        View.StatsControlsContainer.Active = View.ButtonsContainer.Active = isActive;
        View.OkButton.Label!.Value = isActive ? "Apply" : "OK";
        if (!isActive)
        {
            StateMachine.ApplyState<PlayerStatsPopupOnDeckReadyState>();
            // Without this the record of a player who is not in the game would be requested too.
            return;
        }

        // The bounds have to be in place before the record arrives and its values reach the
        // editors.
        InitEditors();
        When(CorranGateway.Instance.Games.GetPlayerEntitiesData([Player.Id], GameExistenceSign.Current), OnLoaded, OnFault);
    }

    private void InitEditors()
    {
        View.Lives.Init(new ValueRange(0, UnlimitedLives), canBeUnlimited: true);
        View.Ammo.Init(new ValueRange(0, UnlimitedAmmo), canBeUnlimited: true);
        View.Mags.Init(new ValueRange(0, UnlimitedMags), canBeUnlimited: true);
        View.Health.Init(new ValueRange(0, MostHealth), canBeUnlimited: false);
        View.Score.Init(new ValueRange(0, MostScore), canBeUnlimited: false);
        foreach (var count in (ChangeableItemNumeric[])[View.Kills, View.Deaths, View.Streaks, View.LongestStreaks])
            count.Init(new ValueRange(0, MostCount), canBeUnlimited: false);
    }

    private void OnLoaded(List<PlayerGameEntityDto>? records)
    {
        // An answer without a list, or with a list that lacks this player, is handled like a
        // failed request.
        if (records?.Find(record => record.MainInfo.Id == Player.Id) is not { } record)
        {
            OnFault();
            return;
        }

        // The record comes first, as the in-game state reads its weapon settings without a null
        // check.
        Model.UpdateEtalonPlayerData(record);
        StateMachine.ApplyState<PlayerStatsPopupInGameReadyState>();
    }

    private void OnFault()
    {
        Warn(string.Format(CultureInfo.InvariantCulture, PlayerDataLoadingFault, Player.Nickname));
        Controller.Close();
    }
}
