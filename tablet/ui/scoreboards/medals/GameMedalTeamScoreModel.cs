using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team's final score; a game that single players win has none.</summary>
public sealed class GameMedalTeamScoreModel : Observable
{
    public Color TeamColor { get; init; }
    public int Score { get; init; }
    public bool IsActive { get; init; }
}
