/*
 * Sets guns and packages planned on this tablet against changes that reach the arena by another
 * way, on the pool, team assignment and running game screens. Open leads to one of them, Plan
 * notes a change in the model of the current screen, HandOut and Tell alter the arena, and Apply
 * sends what is left of the plans. Model and Rows look up the current scene at each use, so the
 * same helpers serve the three screens. After Apply the rows are new objects, and a test has to
 * fetch them again through Row.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>Pending guns and packages while another tablet works on the same players, on each screen that has them.</summary>
public sealed class PendingEquipmentTests : PracticeTest
{
    private const string Pool = "pool", Teams = "team assignment", Running = "running game";

    public static TheoryData<string> Screens => [Pool, Teams, Running];

    /// <summary>They have a base in common, but no type.</summary>
    private static dynamic Model => UIManager.CurrentSceneController switch
    {
        OnDeckUsersSceneController pool => pool.Model!,
        AdminUsersSceneController teams => teams.Model!,
        _ => GamePlayers.Users!,
    };

    /// <summary>
    /// Yields an empty sequence while the scene or its model is not there yet, so AwaitRows can
    /// poll it during loading.
    /// </summary>
    private static IEnumerable<PlayerProxyWithUpsells> Rows => UIManager.CurrentSceneController switch
    {
        OnDeckUsersSceneController pool => pool.Model?.UsersProxy.Values,
        AdminUsersSceneController teams => teams.Model?.CurrentUsersProxy.Values,
        GameActiveSceneController => GamePlayers.Users?.UsersProxy.Values,
        _ => null,
    } ?? [];

    /// <summary>
    /// Players on deck 2 who have a gun but no package. Planning a package or a change of deck
    /// takes a player off this list and shifts the indexes, so tests copy the ids before they plan.
    /// </summary>
    private static List<int> Armed =>
        [.. Rows.Where(static row => row is { DeckId: 2, GunId: not null, UpsellPackageId: null }).Select(static row => row.Id)];

    /// <summary>
    /// Read from the arena's own game, not from the tablet, so it shows what was really handed out.
    /// </summary>
    private JsonNode FirstInGame => Arena.Game()["Teams"]![0]!["Players"]![0]!;

    /// <summary>
    /// The plans form a chain: the first player is to get 41, which frees his own gun for the
    /// second. When 41 goes to the holder, the first keeps his gun and the second's promise falls
    /// with it. The third's plan for 42 depends on neither and must still be applied.
    /// </summary>
    [Theory]
    [MemberData(nameof(Screens))]
    public void A_gun_that_goes_to_another_is_promised_no_longer_nor_is_the_one_it_would_have_freed(string screen)
    {
        Open(screen);
        var (first, second, third, holder) = (Armed[0], Armed[1], Armed[2], Armed[3]);
        var guns = (Row(first).GunId, Row(second).GunId);
        Plan(first, 41);
        Plan(second, guns.Item1);
        Plan(third, 42);

        HandOut(holder, 41);
        CloseWarning($"Gun 41 is not free any more. {Row(first).Nickname} does not get it\n"
            + $"Gun {guns.Item1} is not free any more. {Row(second).Nickname} does not get it");
        Assert.Equal(guns, (Row(first).GunId, Row(second).GunId));

        Apply();
        Assert.Equal((guns, 42, 41), ((Row(first).GunId, Row(second).GunId), Row(third).GunId, Row(holder).GunId));
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void A_promised_gun_is_not_taken_from_a_player_of_the_game(string screen)
    {
        Open(screen);
        var player = Row(Armed[0]);
        Plan(player.Id, 41);

        HandOut(FirstInGame["Profile"]!["Id"]!.GetValue<int>(), 41);
        CloseWarning($"Gun 41 is not free any more. {player.Nickname} does not get it");
        // The lost gun was the only pending change, so nothing is left to apply.
        Assert.False(CanTap("Apply"));
    }

    /// <summary>
    /// Changing decks keeps the plan, leaving the pool ends it. The mover goes to deck 4 with gun
    /// 41 and package 2, so his old gun stays free for the heir. The leaver also ends on deck 4,
    /// but he was gone in between and has neither gun nor package.
    /// </summary>
    [Theory]
    [MemberData(nameof(Screens))]
    public void Gun_and_package_stay_with_who_only_changes_his_deck(string screen)
    {
        Open(screen);
        var (mover, heir, leaver) = (Armed[0], Armed[1], Armed[2]);
        var freed = Row(mover).GunId;
        Plan(mover, 41, packageId: 2);
        Plan(heir, freed);
        Plan(leaver, 42, packageId: 2);

        Tell($"player {mover} join 4");
        Tell($"player {leaver} leave");
        // The tablet has to see the leaver gone before he returns, or the two steps might pass for
        // a plain change of deck.
        Driver.Seconds(3);
        Tell($"player {leaver} join 4");

        // Run before and after Apply, so the plan on display and the result from the arena must
        // agree.
        Check();
        Apply();
        Check();

        void Check()
        {
            Assert.Equal((4, 41, 2, freed), (Row(mover).DeckId, Row(mover).GunId, Row(mover).UpsellPackageId, Row(heir).GunId));
            Assert.Equal((null, null), (Row(leaver).GunId, Row(leaver).UpsellPackageId));
        }
    }

    [Fact]
    public void A_player_of_a_running_game_gets_his_gun_at_once_and_so_only_a_free_one()
    {
        Open(Running);
        var (leaver, holder) = (Armed[0], Armed[1]);
        var gun = Row(leaver).GunId;
        Plan(leaver, 42);
        // Picks by nickname, so the choice does not hang on the order of the rows.
        var player = Rows.Where(static row => row.TeamId is not null).MinBy(static row => row.Nickname)!;
        foreach (var tap in (string[])["In game", player.Nickname, "Assign gun"]) Tap(tap);
        // The leaver's old gun is free only once his plan for 42 is applied, too late for a player
        // who gets his gun at once. It must therefore not be offered.
        Assert.Null(Driver.FindTappable($"{gun}"));
        foreach (var tap in (string[])["41", "Assign"]) Tap(tap);

        HandOut(holder, 41);
        // The first Apply meets the warning about 41. The plan of the leaver for 42 has to outlive
        // it and goes through with the second.
        Tap("Apply");
        CloseWarning($"Gun 41 is not free any more. {player.Nickname} does not get it");
        Tap("Apply");
        AwaitArena();
        Assert.Equal((41, 42), (Row(holder).GunId, Row(leaver).GunId));
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void What_the_arena_has_given_during_an_outage_replaces_what_was_planned(string screen)
    {
        Open(screen);
        var (given, spared) = (Armed[0], Armed[1]);
        Plan(given, 41, packageId: 2);
        Plan(spared, 42, packageId: 2);

        // the tablet does not hear of this
        Arena.Tell("silent on");
        var joined = FirstInGame["Profile"]!["Id"]!.GetValue<int>();
        // The last two maps give packages and guns by player id. The given player gets package 1
        // and gun 43 instead of the planned 2 and 41, while the spared one is left out and keeps
        // his plan.
        CorranGateway.Instance.PlayersPool.ManageOnDeckPlayers([], [], [], new() { [given] = 1 }, new() { [given] = 43, [joined] = 44 });
        // The tablet hears nothing now, so gun 44 in the arena's game is the sign that the request
        // was carried out.
        Await(() => $"{FirstInGame["Gun"]?["Id"]}" == "44");
        // The connection drops while the arena is still silent, so the tablet learns of the
        // changes only after it is up again.
        foreach (var command in new[] { "down", "silent off", "up" }) Arena.Tell(command);
        CloseWarning(PendingChanges.SomeChangesLost, speed: 5);
        if (Shows("Close")) Tap("Close");
        AwaitRows();
        Apply();
        Assert.Equal((43, 1, 42, 2), (Row(given).GunId, Row(given).UpsellPackageId, Row(spared).GunId, Row(spared).UpsellPackageId));
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void Who_is_deleted_and_taken_back_keeps_his_gun_and_is_only_moved(string screen)
    {
        Open(screen);
        var player = Row(Armed[0]);
        var gunId = player.GunId;
        Plan(player.Id, 41);
        Model.RemovePlayerFromPool(player);
        // The last argument is the new deck. The removal has dropped the plan for 41, so he comes
        // back with the gun he had before.
        Model.AddPlayerFromArena(new ArenaPlayerInfo(PlayerKind.Velkan, player.Id, player.Nickname, "", "", 1, 0, 1, false, null), 3);

        Assert.Equal(gunId, Row(player.Id).GunId);
        Apply();
        Assert.Equal((3, gunId), (Row(player.Id).DeckId, Row(player.Id).GunId));
    }

    /// <summary>
    /// Throws if the player is missing or listed twice, so a lookup also checks that his row is
    /// unique.
    /// </summary>
    private static PlayerProxyWithUpsells Row(int playerId) => Rows.Single(row => row.Id == playerId);

    /// <summary>
    /// A null gun is passed on to the model, whereas a null package means that the package is left
    /// alone. Model is dynamic, so a renamed method shows up only when the tests run.
    /// </summary>
    private static void Plan(int playerId, int? gunId, int? packageId = null)
    {
        Model.ChangeGunAssignment(Row(playerId), gunId);
        if (packageId is not null) Model.ChangeUpsellAssignment(Row(playerId), packageId);
    }

    private void Open(string screen)
    {
        OpenMenu();
        Tell("create team-battle");
        Tell(screen == Running ? "state Playing" : "state Initiated");
        Tap(screen == Pool ? "Manage pool" : "Manage active games");
        if (screen == Running) Tap("Manage players");
        AwaitRows();
    }

    /// <summary>As another tablet does it.</summary>
    private void HandOut(int playerId, int gunId)
    {
        // Only the map of guns is filled. The request goes past the model of the screen, which
        // learns of it from the arena.
        CorranGateway.Instance.PlayersPool.ManageOnDeckPlayers([], [], [], [], new() { [playerId] = gunId });
        AwaitArena();
    }

    private void Apply()
    {
        // Waiting for this very row object to vanish tells the new rows from the old ones, which
        // may show the same values.
        var before = Row(Armed[0]);
        Tap("Apply");
        Await(() => !Rows.Contains(before));
        AwaitRows();
        AssertNoBreaches();
    }

    private void AwaitRows()
    {
        Await(static () => Armed.Count > 0);
        AwaitArena();
        Settle();
    }
}
