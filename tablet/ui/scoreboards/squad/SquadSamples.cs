/*
 * Stages the squad scoreboard and its settings for the gallery. Each sample names its number of
 * players, a colour and the buttons to tap, and Show does the rest: it starts a live sample game,
 * stores the squad and goes through the builder. The first "Start" leads to the settings, where
 * the portrait samples stay or tap on; the landscape samples tap "Start" once more to reach the
 * board.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer.UI;

internal static class SquadSamples
{
    private static readonly Color Purple = TeamColors.TeamTypeToColor(ColorTypeDto.Purple);

    [Sample("squad-settings", SampleShapes.Portrait)]
    private static void ShowSettings(StageDriver driver) => Show(driver, players: 5, Purple);

    [Sample("squad-settings-empty", SampleShapes.Portrait)]
    private static void ShowEmptySettings(StageDriver driver) => Show(driver, players: 0, color: null);

    [Sample("squad-settings-add", SampleShapes.Portrait)]
    private static void ShowAdding(StageDriver driver)
    {
        Show(driver, players: 5, Purple, "Add more");
        // The list of players to add may come after the tap has settled, so the sample waits for a
        // nickname from it.
        driver.Await(() => driver.Shows(SamplePlayers.Nicknames[0]));
    }

    /// <summary>
    /// The last tap picks the third nickname, so the sample shows the deletion with a player
    /// chosen.
    /// </summary>
    [Sample("squad-settings-delete", SampleShapes.Portrait)]
    private static void ShowDeleting(StageDriver driver) => Show(driver, players: 8, Purple, "Delete", SamplePlayers.Nicknames[2]);

    [Sample("squad-scoreboard", SampleShapes.Landscape)]
    private static void ShowFour(StageDriver driver) => Show(driver, players: 4, Purple, "Start");

    [Sample("squad-scoreboard-2", SampleShapes.Landscape)]
    private static void ShowTwo(StageDriver driver) => Show(driver, players: 2, color: null, "Start");

    /// <summary>
    /// Five is one more than a row of wide plates holds, and a bright colour puts the choice of ink
    /// to the test.
    /// </summary>
    [Sample("squad-scoreboard-5", SampleShapes.Landscape)]
    private static void ShowFiveInABrightColor(StageDriver driver) => Show(driver, players: 5, Theme.Gold, "Start");

    [Sample("squad-scoreboard-8", SampleShapes.Landscape)]
    private static void ShowEight(StageDriver driver) => Show(driver, players: 8, Purple, "Start");

    private static void Show(StageDriver driver, int players, Color? color, params string[] buttons)
    {
        var game = SampleLiveGame.Make(GameStateDto.Playing, playersInTeam: 12);
        // Done before the game starts, so that the arena begins with the equipped players.
        game.Teams[0].Players = game.Teams[0].Players.ConvertAll(Equipped);
        SampleLiveGame.Start(driver, game).AnswerPlates();
        // The squad is the ids from 1 up to the number of players; zero gives an empty squad. It
        // has to be stored before the taps, since the screens they open read it.
        ScoreboardBrowserUIManager.Instance.Scoreboard.Squad = new SquadScoreboardModel(
            [.. Enumerable.Range(1, players)])
        { Color = color };
        ScoreboardSamples.TapInBuilder(driver, ["Squad", "Start", .. buttons]);
    }

    /// <summary>
    /// Everything is derived from the id, so a sample looks the same on each run while its players
    /// differ. Id 6 gives Edric Lindmere, level 13 - 6 = 7 and experience 2400 / 6 = 400, with a
    /// connected gun. Ids 5 and 10 have no gun, and the gun of id 2 is disconnected. The id must
    /// not be zero because of the division, and the level stays above zero up to id 12.
    /// </summary>
    private static JoinedPlayerDto Equipped(JoinedPlayerDto player)
    {
        var id = player.Profile.Id;
        return new JoinedPlayerDto
        {
            Profile = new VelkanArenaProfileDto
            {
                Id = id,
                Nickname = player.Profile.Nickname,
                FirstName = id % 2 == 0 ? "Edric" : "Ilva",
                LastName = id % 3 == 0 ? "Lindmere" : "Morrend",
                Level = 13 - id,
                Experience = 2400 / id,
                MaxExperience = 2600,
                Member = id == 1,
            },
            Gun = id % 5 == 0
                ? null
                : new DeviceDto { Id = SampleRoster.GunOf(id), State = id == 2 ? DeviceStateDto.Disconnected : DeviceStateDto.Connected },
            State = player.State,
            PlayerSessions = player.PlayerSessions,
        };
    }
}
