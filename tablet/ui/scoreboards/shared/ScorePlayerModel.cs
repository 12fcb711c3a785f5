/*
 * Ranks players by score, then by kills to deaths, longest run of kills and accuracy; each figure
 * counts only when those before it are equal.
 */
using System;
using System.Globalization;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A player on a scoreboard of teams; the best one sorts first.</summary>
public sealed class ScorePlayerModel(ActiveGamePlayerInfo player, ActiveGameTeamInfo? team)
    : AbstractPlayerModel(player, team), IComparable<ScorePlayerModel>
{
    public int CompareTo(ScorePlayerModel? other)
    {
        if (other is null) return 1;
        // Asking the other player first turns the order round: 300 here against 200 there gives a
        // negative result, so this player sorts first.
        var order = other.Score.CompareTo(Score);
        if (order == 0) order = other.KillsToDeath.CompareTo(KillsToDeath);
        if (order == 0) order = other.MaxConsecutiveKills.CompareTo(MaxConsecutiveKills);
        if (order == 0) order = other.Accuracy.CompareTo(Accuracy);
        return order != 0 ? order : string.Compare(other.Nickname, Nickname, CultureInfo.CurrentCulture, CompareOptions.None);
    }
}
