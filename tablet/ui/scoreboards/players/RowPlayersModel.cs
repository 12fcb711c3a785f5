/*
 * Holds the players of one list row together with the colour of their team; the players can be
 * exchanged later, which tells the observers, while the colour stays as built.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Players side by side, in the colour of their team.</summary>
public sealed class RowPlayersModel(IReadOnlyList<ScorePlayerModel> players, Color teamColor) : Observable
{
    public IReadOnlyList<ScorePlayerModel> PlayersModels { get; private set; } = players;
    public Color TeamColor { get; } = teamColor;

    public void SetPlayersInRow(IReadOnlyList<ScorePlayerModel> players)
    {
        PlayersModels = players;
        SetChanged();
    }
}
