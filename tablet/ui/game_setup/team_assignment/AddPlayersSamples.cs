/*
 * Gallery samples of the add-players panel with accounts, with guests and while loading. Open sets
 * up a roster and the arena's answer, then taps its way to the panel; Loading holds the answer
 * back instead. Both rely on Show and TapInTurn from AdminUsersSamples.
 */
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.CorranCustomer.UI.AdminUsersSamples;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The add-players panel, opened from the team assignment.</summary>
internal static class AddPlayersSamples
{
    private const CorranCustomerRequestType Register = CorranCustomerRequestType.GET_PLAYERS_IN_ARENA;
    private const int OnRoster = 6, Accounts = 40, Guests = 30;

    [Sample("add-players", SampleShapes.Portrait)]
    private static void WithAccounts(StageDriver driver)
    {
        Open(driver);
        TapInTurn(driver, "Dustbunny", "MoonCommando 19", "Mossback");
    }

    [Sample("add-players-guests", SampleShapes.Portrait)]
    private static void WithGuests(StageDriver driver)
    {
        Open(driver);
        TapInTurn(driver, "Guests", "number of guests");
        driver.Type("4");
        TapInTurn(driver, "Select");
    }

    [Sample("add-players-loading", SampleShapes.Portrait)]
    private static void Loading(StageDriver driver)
    {
        Show(driver, teams: 2, OnRoster);
        // Held before the tap, or the answer could arrive and end the loading that is to be shown.
        SampleTablet.Current.Arena.Hold(Register);
        TapInTurn(driver, "Add more");
    }

    private static void Open(StageDriver driver)
    {
        Show(driver, teams: 2, OnRoster);
        // Set before the panel is opened, so that its request finds the 40 accounts and 30 guests.
        SampleTablet.Current.Arena.Answers[Register] = request => new GetPlayersInArenaResponse
        {
            Id = request.Id,
            Players = [.. Enumerable.Range(0, Accounts).Select(SampleRoster.MakeProfile), .. Enumerable.Range(1, Guests).Select(MakeGuest)],
        };
        TapInTurn(driver, "On Deck", "Add more");
        // The samples tap names next, so the list must have arrived first.
        driver.Await(() => driver.Shows("Dustbunny"));
    }

    /// <summary>
    /// Guest 4 gets the id -4. Numbers start at 1, since 0 has no negative.
    /// </summary>
    private static GuestArenaProfileDto MakeGuest(int number) => new() { Id = -number, Nickname = $"Guest {number}" };
}
