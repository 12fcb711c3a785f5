/*
 * Carries a player's score, rank and row modes through a running game. Setters that go through
 * Change notify observers even if the value is the same; EditingScore and SelectedForManualWin
 * change silently.
 */
using System;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A player of a running game scored by hand.</summary>
public sealed class ManualScoringGamePlayerModel : ManualPlayerItemModel
{
    public ManualScoringGamePlayerModel(ManualPlayerItemModel item, ColorTypeDto teamColor)
        : base(item.PlayerType, item.PlayerName, selectable: false)
    {
        (Id, RemovePLayersEnabled, TeamColor) = (item.Id, item.RemovePLayersEnabled, teamColor);
        // The global id and avatar are taken over only for this player type.
        if (item.PlayerType == ManualPlayerType.Velkan) SetVelkanProperties(item.UserGlobalId, item.AvatarUrl);
    }

    public ColorTypeDto TeamColor { get; }

    /// <summary>His place in the team, from 1.</summary>
    public int Rank { get; set => Change(ref field, value); }

    /// <summary>Never below 0.</summary>
    public int Score { get; set => Change(ref field, EditingScore = Math.Max(value, 0)); }

    /// <summary>What is being typed in his row.</summary>
    public int EditingScore { get; set; }
    public bool SelectedForManualWin { get; set; }

    public bool IsEditingMode { get; private set => Change(ref field, value); }
    public bool IsManualWinMode { get; private set => Change(ref field, value); }
    public bool IsEndGameMode { get; private set => Change(ref field, value); }

    /// <summary>The nearest number that can be a score.</summary>
    public static int Limit(long score) => (int)Math.Clamp(score, 0, int.MaxValue);

    public void SetEditMode() => IsEditingMode = true;

    public void SetManualWinMode(bool on) => IsManualWinMode = on;

    public void SetEndGameMode() => IsEndGameMode = true;

    /// <summary>
    /// The right side is evaluated first, so a cancel writes the old score back, and the Score
    /// setter resets EditingScore with it: 50 being edited to 70 ends as 50 in both.
    /// </summary>
    public void ApplyEditedChanges(bool cancelled) => (Score, IsEditingMode) = (cancelled ? Score : EditingScore, false);

    /// <summary>
    /// Stores before notifying, so observers read the new value. Score sets EditingScore while the
    /// argument is evaluated, so the two already agree by then.
    /// </summary>
    private void Change<T>(ref T member, T value)
    {
        member = value;
        SetChangedAndCommit();
    }
}
