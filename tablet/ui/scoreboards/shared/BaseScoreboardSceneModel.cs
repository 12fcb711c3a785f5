using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What all scoreboards of a game share: the game, its clock and the operator's choices.</summary>
public abstract class BaseScoreboardSceneModel(ScoreboardModel scoreboard) : Observable, ITimerModel
{
    public ScoreboardModel Scoreboard { get; } = scoreboard;
    public HashSet<Color> SelectedTeamsColors => Scoreboard.SelectedTeamsColors;
    public bool ShowPreviousGame => Scoreboard.ShowPreviousGame;
    public virtual ActiveGameInfo? Game => ScoreboardBrowserUIManager.Instance.Game;
    public static ActiveGameInfo? CurrentGame => ScoreboardBrowserUIManager.CurrentGame;
    public int GameTime { get; set; } = ScoreboardBrowserUIManager.Instance.Game?.CalculateShownTime() ?? 0;
    public int RemainingStartDelay { get; set; }
    public bool EnableTimer => Scoreboard.ShowTimer;
    public bool IsPaused { get; set; }

    public static Color TeamTypeToColor(ColorTypeDto type) => TeamColors.KnownOrWhite(type);

    public static ColorTypeDto TeamTypeToColor(Color color) => TeamColors.TeamTypeToColor(color, alpha: 255);

    /// <summary>The clock is on show, with a time of a game that has begun.</summary>
    public bool IsNeedToUpdateGameTimer() => GameTime > 0 && EnableTimer
        && Game is { State: var state } && (state.IsInPlay() || state.IsFinished());
}
