/*
 * Runs one game from its creation to play, once for each way in which the arena may time its
 * messages. The test plays the arena: it replaces the game record, then notifies, holds or answers
 * requests as the habit demands. Becomes reports a state and Order presses a button that asks for
 * the next one, so the two alternate through the second half. Whatever the habit, the tablet must
 * reach the same screens and never offer an order twice.
 */
using System.Linq;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

/// <summary>
/// The road from Create to a running game. The arena fills the teams by itself and tells so in the game's record alone; beyond that
/// each has a habit of its own.
/// </summary>
public sealed class ArenaHabitsTests : ScriptedTest
{
    /// <summary>
    /// The game as it is before the teams are filled; it also serves below as the outdated answer.
    /// </summary>
    private static readonly ActiveGameDto Empty = SampleLiveGame.Make(GameStateDto.Initiating, playersInTeam: 0);

    /// <summary>
    /// TellsTwice repeats each state, SubscribesLate holds the reply to the subscription,
    /// AnswersLate holds the game record, and TakesItsTime lets 25 seconds pass after an order.
    /// </summary>
    public enum Habit
    {
        None, TellsTwice, SubscribesLate, AnswersLate, TakesItsTime,
    }

    [Theory]
    [InlineData(Habit.None)]
    [InlineData(Habit.TellsTwice)]
    [InlineData(Habit.SubscribesLate)]
    [InlineData(Habit.AnswersLate)]
    [InlineData(Habit.TakesItsTime)]
    public void A_game_is_created_filled_and_started(Habit habit)
    {
        // Accept only agrees to the orders; the states themselves are reported by Becomes.
        Arena.Accept(SETUP_GAME, START_GAME);
        Arena.Answers[CREATE_GAME] = request => new CreateGameResponse { Id = request.Id, Game = Arena.Game = Empty };
        SampleRoster.FillPool(Arena, Enumerable.Range(0, 8), static _ => 1);
        OpenMenu();
        foreach (var tap in new[] { "Create new game", "Create" }) Tap(tap);
        Await("Game lobby");
        // Held only once the lobby is open, so the screens before it load undisturbed.
        if (habit == Habit.SubscribesLate) Arena.Hold(SUBSCRIBE_TO_GAME_EVENTS);
        if (habit == Habit.AnswersLate) Arena.Hold(GET_ACTIVE_GAME);
        Arena.TakeRequests();
        Tap("Create");
        Notify(new GameCreatedNotification { Game = Empty });

        // The arena moves all eight players at once: four into each of the two teams, none left in
        // the pool.
        Arena.Game = SampleLiveGame.Make(GameStateDto.Initiated, playersInTeam: 4);
        SampleRoster.FillPool(Arena, [], static _ => 1);
        // With a late subscription the change is never notified. The tablet has to find the filled
        // teams after the reply alone.
        if (habit == Habit.SubscribesLate) Reply(SUBSCRIBE_TO_GAME_EVENTS);
        else Becomes(GameStateDto.Initiated);
        // The first waiting request gets the still empty game and the others the current one, so
        // the old answer must not be the last word.
        if (habit == Habit.AnswersLate) Arena.Reply(GET_ACTIVE_GAME, new GetActiveGameResponse { Id = "", Game = Empty });
        while (habit == Habit.AnswersLate && Arena.Count(GET_ACTIVE_GAME) > 0) Reply(GET_ACTIVE_GAME);
        Await("Players: 8");
        Assert.Equal(2, Driver.Texts().Count(static text => text == "4/40"));
        Assert.True(CanTap("Ready"));

        Tap(SampleRoster.MakeProfile(0).Nickname);
        // The same state is reported again while the player's pop-up is open, which must not close
        // it.
        Becomes(GameStateDto.Initiated);
        Assert.NotNull(Driver.Stage.Find<AdminUserStatsPopUpController>());
        Tap("Proceed");

        Order("Ready");
        Becomes(GameStateDto.Setup);
        Becomes(GameStateDto.Ready);
        Order("Start");
        Becomes(GameStateDto.Starting);
        Becomes(GameStateDto.Playing);
        Await<GameActiveSceneController>();
        Assert.False(Shows("Message"));

        void Becomes(GameStateDto state)
        {
            GameBecomes(state);
            if (habit == Habit.TellsTwice) GameBecomes(state);
        }

        // Presses a button and checks that it stays locked while the way back stays open. A
        // repeated old state must not release it, nor may 25 seconds, which is less than the 30
        // after which the tablet gives up waiting.
        void Order(string button)
        {
            Tap(button);
            if (habit == Habit.TellsTwice) GameBecomes(Arena.Game.State);
            if (habit == Habit.TakesItsTime) Driver.Seconds(25);
            // a second order would be refused by an arena that is busy with the first
            Assert.True(!CanTap(button) && CanTap("back"));
        }
    }
}
