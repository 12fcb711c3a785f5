/*
 * Answers which phase a game state belongs to, so that callers need not list the states
 * themselves. Team assignment is the early part of the pregame, so a state such as Initiated
 * satisfies both tests.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.GameStateDto;

namespace Zorvex.CorranCustomer;

/// <summary>Groups of the states a game can have.</summary>
public static class GameStateDtoExtensions
{
    /// <summary>
    /// Winding down counts as finished already: ManualEnd and Finishing pass, not only GameOver.
    /// </summary>
    public static bool IsFinished(this GameStateDto state) => state is ManualEnd or Finishing or GameOver;

    public static bool IsPregame(this GameStateDto state) =>
        state is Initiating or Initiated or Reinitiating or Setup or Ready or Starting;

    public static bool IsTeamAssignment(this GameStateDto state) => state is Initiating or Initiated or Reinitiating;

    /// <summary>A pause is part of it.</summary>
    public static bool IsInPlay(this GameStateDto state) => state == Playing || state.IsPause();

    public static bool IsPause(this GameStateDto state) => state is Paused or Pausing or Resuming;
}
