/*
 * Holds the controls of the player pop-up and turns a player's record into what they show. The
 * layout sets the controls once, before any state runs; after that UpdateView feeds the editors
 * from a record and picks the actions that fit the player's state in the current game.
 * UpdateKillDeathRatio works from the editors instead of the record. IsInProgress switches between
 * the editing page and the progress page and locks the two bottom buttons along with it.
 */
using System;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls.Containers;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>Everything that can be changed about one player while a game runs.</summary>
public sealed class PlayerStatsPopupView : TrvComponent
{
    /// <summary>
    /// Label of the weapon button before the first record, and again whenever the record has no
    /// weapon or one with an empty name.
    /// </summary>
    public const string NoWeapon = "Weapons";
    /// <summary>
    /// Positions in ViewStack.Views, which the layout fills in this order.
    /// </summary>
    private const int EditingPage = 0, ProgressPage = 1;

    public Text TitleText { get; set; } = null!;
    public SceneObject LoadingSpinner { get; set; } = null!;
    public TrvViewStack ViewStack { get; set; } = null!;
    /// <summary>
    /// Made with the view, as the layout already asks it for the gun, deck and package parts while
    /// it builds the page.
    /// </summary>
    public PlayerChoicesComponent Choices { get; } = new();
    public UpsellPackagePreviewRenderer UpsellPackagePreviewRenderer { get; set; } = null!;

    public SceneObject StatsControlsContainer { get; set; } = null!;
    public ChangeableItemNumeric Lives { get; set; } = null!;
    public ChangeableItemNumeric Health { get; set; } = null!;
    public ChangeableItemNumeric Ammo { get; set; } = null!;
    public ChangeableItemNumeric Mags { get; set; } = null!;
    public ChangeableItemNumeric Kills { get; set; } = null!;
    public ChangeableItemNumeric Deaths { get; set; } = null!;
    public ChangeableItemNumeric Streaks { get; set; } = null!;
    public ChangeableItemNumeric LongestStreaks { get; set; } = null!;
    public ChangeableItemNumeric Score { get; set; } = null!;
    public Button CurrentWeapon { get; set; } = null!;
    /// <summary>Marks a loadout that waits to be applied.</summary>
    public SceneObject WeaponHighlighter { get; set; } = null!;
    public Text Kdratio { get; set; } = null!;
    public Text Accuracy { get; set; } = null!;

    public SceneObject ButtonsContainer { get; set; } = null!;
    public CanvasGroup ButtonsGroup { get; set; } = null!;
    public Button StartGame { get; set; } = null!;
    public Button EndGame { get; set; } = null!;
    public Button KillPlayer { get; set; } = null!;
    public Button SpawnPlayer { get; set; } = null!;
    public Button ResetGame { get; set; } = null!;
    public Button BanPlayer { get; set; } = null!;
    public Button ReturnInGame { get; set; } = null!;

    public Button CancelButton { get; set; } = null!;
    public Button OkButton { get; set; } = null!;

    public bool IsInProgress
    {
        get => ViewStack.SelectedIndex == ProgressPage;
        set
        {
            ViewStack.SelectedIndex = value ? ProgressPage : EditingPage;
            // Setting false enables OK as well as Cancel, so use it only when the operator may
            // apply again.
            CancelButton.Interactable = OkButton.Interactable = !value;
        }
    }

    public void UpdateView(PlayerGameEntityDto record, int playerId)
    {
        // Bullets and magazines belong to the weapon in hand. Without one both editors are locked
        // and follow 0.
        Ammo.IsEditable = Mags.IsEditable = record.CurrentWeapon is not null;
        Lives.Follow(record.Lives);
        Health.Follow(record.Health);
        Ammo.Follow(record.CurrentWeapon?.Bullets ?? 0);
        Mags.Follow(record.CurrentWeapon?.Magazines ?? 0);
        Kills.Follow(record.Kills);
        Deaths.Follow(record.Deaths);
        Streaks.Follow(record.Streak);
        LongestStreaks.Follow(record.LongestStreaks);
        Score.Follow(record.Score);
        Accuracy.Value = record.Accuracy.ToString(CultureInfo.InvariantCulture);
        CurrentWeapon.Label!.Value = record.CurrentWeapon is { Name.Length: > 0 } weapon ? weapon.Name : NoWeapon;
        // The actions depend on the running game and not on the record. No game, or a game without
        // this player, gives null here.
        ShowActionsFor(GameController.Instance.CurrentGame?.FindPlayer(playerId));
    }

    public void UpdateKillDeathRatio()
    {
        // Without deaths the ratio is the number of kills, which avoids a division by zero: 7
        // kills and 0 deaths show 7. Otherwise it is rounded to two places: 7 and 3 show 2.33. A
        // tie goes to the even digit, so 1 and 8, which is 0.125, show 0.12.
        var ratio = Deaths.Value <= 0 ? Kills.Value : (float)Math.Round((double)Kills.Value / Deaths.Value, 2);
        Kdratio.Value = ratio.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Comparing with true makes a null player fail each test, so all actions are hidden and the
    /// weapon button is locked. A player who is only playing gets End, Ban, Kill, Spawn and Reset;
    /// one who is only removed gets Reset, and Return unless the game runs in continuous duration
    /// mode.
    /// </summary>
    private void ShowActionsFor(ActiveGamePlayerInfo? player)
    {
        var isPreGame = player?.IsPreGameState() == true;
        var isPlaying = player?.IsPlaying() == true;
        var isRemoved = player?.IsRemoved() == true;
        StartGame.Host.Active = player?.IsDeferred() == true;
        EndGame.Host.Active = BanPlayer.Host.Active = isPreGame || isPlaying;
        KillPlayer.Host.Active = SpawnPlayer.Host.Active = isPlaying;
        ResetGame.Host.Active = isPlaying || isRemoved;
        ReturnInGame.Host.Active = isRemoved && !player!.GameInfo.EnableContinuousDurationMode;
        CurrentWeapon.Interactable = player?.Gun is not null;
    }
}
