/*
 * Drives the scoreboard menu against the practice arena, first to a squad board and then to a
 * session ranking. The arena is playing before the menu opens, and the game is ended before the
 * ranking is started.
 */
using Xunit;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>The boards that ask the arena for more than its game, over the real link.</summary>
public sealed class BoardsRoadTests : PracticeTest
{
    [Fact]
    public void A_squad_and_a_session_show_what_the_arena_has()
    {
        Arena.Tell("state Playing");
        Arena.Tell("step 60");
        OpenMenu();
        AwaitArena();
        Tap("Scoreboards");
        Tap("Squad");
        Tap("Start");
        AwaitArena();
        Tap("Add more");
        Await(() => Driver.Stage.Find<ManagePlayerInSquadListItemRenderer>() is not null);
        Tap(Driver.Stage.Find<ManagePlayerInSquadListItemRenderer>()!);
        Tap("Add");
        Tap("Start");
        Await(() => Driver.Stage.Find<PlatePlayerView>()?.Model is not null);
        AwaitArena();
        // Without a model this gives default, zero deaths and zero score, so the first reading
        // waits until the plate has one.
        var figures = () => Driver.Stage.Find<PlatePlayerView>()!.Model is { } plate ? (plate.Deaths, plate.Score) : default;
        var before = figures();
        Tell("step 200");
        Assert.NotEqual(before, figures());
        Tap("back");
        Tap("back");

        Tell("state GameOver");
        Tap("Session ranking");
        Tap("Start");
        Await(() => Driver.Stage.Find<LeaderboardScrollAdapter>()?.List.Count > 0);
        AssertNoBreaches();
    }
}
