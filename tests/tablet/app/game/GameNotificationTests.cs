/*
 * Checks what each game notification does to the followed game and which controller event it
 * raises. The constructor subscribes to the events and writes each into _events as a name with the
 * player's id, or as a team with its score. Follow starts from one fixed game, the News table
 * pairs notifications with the expected text and warning, and the other tests look at the game
 * object itself. The game has to be followed before Notify, since a notification with another
 * game's id is passed over.
 */
using System.Collections.Generic;
using System.Linq;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Vorbelkantis.Tests.App.GameRecords;
using static Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.GameStateDto;

namespace Vorbelkantis.Tests.App;

public sealed class GameNotificationTests : ServiceTest
{
    private readonly List<string> _events = [];

    public GameNotificationTests()
    {
        void Tell(string name, ActiveGamePlayerInfo player) => _events.Add($"{name} {player.Id}");
        var game = Controller;
        game.ChangedTeamScore.Add((team, score) => _events.Add($"score {team} {score}"));
        game.PlayerAddedToGame.Add(player => Tell("added", player));
        game.PlayerRemovedFromGame.Add(player => Tell("removed", player));
        game.PlayerTeamChanged.Add(player => Tell("team", player));
        game.ChangedPlayer.Add(player => Tell("changed", player));
        game.PlayerDeviceStateChanged.Add(player => Tell("device", player));
        game.PlayerStateChanged.Add(player => Tell("state", player));
        game.GunDetachedFromPlayer.Add(player => Tell("detached", player));
        game.GunAttachedToPlayer.Add(player => Tell("attached", player));
    }

    /// <summary>
    /// Players 1 and 2 share gun 5, so one device notification concerns both; player 3 has no gun.
    /// The state matters as well: a removal has another outcome in Playing than in Ready.
    /// </summary>
    private ActiveGameInfo Follow(GameStateDto state) =>
        Follow(Game("g", state, Team("red", Player(1, gun: 5), Player(2, gun: 5)), Team("blue", Player(3))));

    /// <summary>
    /// Each row holds a notification, the expected events and the expected warning. An unknown
    /// player, team or gun gives a warning and no event, and another game's id gives neither.
    /// Adding player 1 again gives both, because he is warned about but still updated.
    /// </summary>
    public static TheoryData<GameNotification, string, string> News => new()
    {
        { new TeamScoreChangedNotification { GameId = "g", TeamId = "red", Score = 8 }, "score red 8", "" },
        { new TeamScoreChangedNotification { GameId = "g", TeamId = "?", Score = 8 }, "", "Unable to find team with id '?' to update" },
        { new TeamScoreChangedNotification { GameId = "other", TeamId = "red", Score = 8 }, "", "" },
        { new PlayerAddedToGameNotification { GameId = "g", Player = Player(4), NewTeamId = "blue" }, "added 4", "" },
        { new PlayerAddedToGameNotification { GameId = "g", Player = Player(1), NewTeamId = "blue" },
            "added 1", "Player with id '1' already added into game" },
        { new PlayerRemovedFromGameNotification { GameId = "g", PlayerId = 2 }, "removed 2", "" },
        { new PlayerRemovedFromGameNotification { GameId = "g", PlayerId = 9 },
            "", "Unable to find player with id '9' to remove it from game" },
        { new PlayerTeamChangedNotification { GameId = "g", PlayerId = 3, NewTeamId = "red" }, "team 3", "" },
        { new PlayerTeamChangedNotification { GameId = "g", PlayerId = 9 }, "", "Unable to find player with id '9' to change team" },
        { new PlayerChangedNotification { GameId = "g", Player = Player(3, score: 7) }, "changed 3", "" },
        { new PlayerChangedNotification { GameId = "g", Player = Player(9) }, "", "Unable to find player with id '9' to update" },
        { new GameDeviceStateChangedNotification { GameId = "g", DeviceId = 5, NewState = DeviceStateDto.Broken },
            "device 1, device 2", "" },
        { new GameDeviceStateChangedNotification { GameId = "g", DeviceId = 6 },
            "", "Unable to find player to update state of gun with id '6'" },
        { new PlayerStateChangedNotification { GameId = "g", PlayerId = 1 }, "state 1", "" },
        { new PlayerStateChangedNotification { GameId = "g", PlayerId = 9 }, "", "Unable to find player with id '9' to update state" },
        { new GunDetachedFromPlayerNotification { GameId = "g", PlayerId = 1 }, "detached 1", "" },
        { new GunDetachedFromPlayerNotification { GameId = "g", PlayerId = 9 },
            "", "Unable to find player with id '9' to update detachment of gun" },
        { new GunAttachedToPlayerNotification { GameId = "g", PlayerId = 3, Gun = new DeviceDto { Id = 7 } }, "attached 3", "" },
        { new GunAttachedToPlayerNotification { GameId = "g", PlayerId = 9, Gun = new DeviceDto() },
            "", "Unable to find player with id '9' to update attachment of gun" },
    };

    [Theory]
    [MemberData(nameof(News), DisableDiscoveryEnumeration = true)]
    public void News_raise_their_event_or_a_warning(GameNotification notification, string events, string warning)
    {
        Follow(Ready);
        // Drops whatever was logged while the game was being followed, so the warnings below come
        // from the notification alone.
        Log.Clear();
        Notify(notification);
        Assert.Equal(events, string.Join(", ", _events));
        // Keeps the controller's records and cuts them down to the text after its tag. Two
        // warnings would run together in Concat and fail the comparison.
        var warnings = Log.Records.Where(record => record.Contains("[GameController]: ")).Select(record => record.Split("]: ")[1]);
        Assert.Equal(warning, string.Concat(warnings));
    }

    [Fact]
    public void News_change_the_game_in_place()
    {
        var game = Follow(Ready);
        var first = game.Players[0];
        // Player 1 is in the game already, so this moves him from red to blue and takes over the
        // score of 4. Gun 5 is given again because the device notification that follows finds its
        // players by gun id.
        Notify(new PlayerAddedToGameNotification { GameId = "g", Player = Player(1, gun: 5, score: 4), NewTeamId = "blue" });
        Notify(new PlayerChangedNotification { GameId = "g", Player = Player(3, score: 7) });
        Notify(new GameDeviceStateChangedNotification { GameId = "g", DeviceId = 5, NewState = DeviceStateDto.Broken });
        Notify(new TeamScoreChangedNotification { GameId = "g", TeamId = "red", Score = 8 });
        Notify(new PlayerStateChangedNotification
        {
            GameId = "g",
            PlayerId = 3,
            NewState = JoinedPlayerInGameStateDto.Restoring,
            PreviousState = JoinedPlayerInGameStateDto.Ready,
        });

        // The object taken before the news is still the one in the game, so whoever holds it sees
        // the new values.
        Assert.Same(first, game.Players[0]);
        Assert.Equal(("blue", 4, DeviceStateDto.Broken), (first.TeamId, first.Score, first.Gun!.State));
        var third = game.FindPlayer(3)!;
        // The last state told was Restoring, so GetCurrentState falls back on the previous one,
        // Ready.
        Assert.Equal(("blue", 7, JoinedPlayerInGameStateDto.Ready), (third.TeamId, third.Score, third.GetCurrentState()));
        Assert.Equal(8, game.FindTeam("red")!.Score);
    }

    [Fact]
    public void Who_leaves_while_the_game_is_played_stays_in_its_results()
    {
        var game = Follow(Playing);
        // The same notification raises "removed 2" in Ready; in Playing it raises nothing and the
        // player is kept.
        Notify(new PlayerRemovedFromGameNotification { GameId = "g", PlayerId = 2 });
        Assert.Equal([1, 2, 3], game.Ids());
        Assert.Empty(_events);
    }
}
