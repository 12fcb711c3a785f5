using System;
using System.Collections.Generic;
using System.Linq;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator gives teams down a deck. His hand touches where his eye saw the button a moment before.</summary>
public sealed class HandTests : ScriptedTest
{
    private const double SecondsFromEyeToHand = 0.25, SecondsOfTap = 0.05;
    private const int Taps = 30, FramesBetweenVisitors = 30, FirstVisitor = 100;

    private readonly Random _random = new(7);
    private int _visitors;

    private static AdminUsersSceneModel Model => Current<AdminUsersSceneController>().Model!;

    private static Dictionary<int, string> Teams => Model.CurrentUsersProxy.Values
        .Where(static player => player.TeamId is not null).ToDictionary(static player => player.Id, static player => player.TeamId!);

    [Theory]
    [InlineData(0.35, false)]
    [InlineData(1.2, false)]
    [InlineData(0.35, true)]
    [InlineData(0.7, true)]
    [InlineData(1.2, true)]
    [InlineData(2.2, true)]
    public void Each_tap_does_what_it_was_aimed_at_or_nothing_where_another_player_has_just_come(double pace, bool isBusy)
    {
        SampleRoster.FillPool(Arena, Enumerable.Range(0, 2 * Taps), static _ => 1);
        OpenMenu(SampleLiveGame.Make(GameStateDto.Initiated, playersInTeam: 0));
        Tap("Manage active games");
        Tap("On Deck");

        var hits = 0;
        for (var tap = 0; tap < Taps; tap++)
        {
            var row = FindNext(tap % 2);
            var (target, place, before) = (row.Model!, Driver.MiddleOf(row.BtnTeams[tap % 2].Host), Teams);
            Pass(SecondsFromEyeToHand, isBusy);
            Driver.TapAt(place, SecondsOfTap);
            var given = Teams.Except(before).ToList();
            Assert.All(given, team => Assert.Equal((target.Id, Model.CurrentUsersProxy.Teams[tap % 2].Id), (team.Key, team.Value)));
            hits += given.Count;
            Pass(pace - SecondsFromEyeToHand - SecondsOfTap, isBusy);
        }

        Assert.InRange(hits, isBusy ? Taps / 2 : Taps, Taps);
    }

    [Fact]
    public void A_screen_takes_the_next_tap_of_whoever_has_opened_it_at_once()
    {
        OpenMenu(SampleLiveGame.Make(GameStateDto.Initiated, playersInTeam: 0));
        Driver.Seconds(1);
        Driver.Tap("Manage active games");
        Assert.True(Driver.Seconds(0.25, static () => UIManager.CurrentSceneController is AdminUsersSceneController { Model: not null }));
        // its state begins after that
        Driver.Frames(2);
        Driver.TapAt(Driver.MiddleOf(Driver.Find("On Deck")));

        Assert.Equal(AdminUsersFilterType.OnDeck, Model.FilterType);
    }

    /// <summary>The first row in sight whose player has no team; scrolls on when there is none.</summary>
    private AdminPlayerListItem FindNext(int team)
    {
        var buttons = Driver.FindTappableControls().ConvertAll(static control => control.Host);
        var rows = Driver.Stage.FindAll<AdminPlayerListItem>();
        if (rows.Find(row => row.Model is { TeamId: null } && buttons.Contains(row.BtnTeams[team].Host)) is { } next) return next;
        Driver.Wheel(rows[0].Host.GetInParents<ScrollView>()!.Host, -5);
        Settle();
        return FindNext(team);
    }

    private void Pass(double seconds, bool isBusy)
    {
        for (var end = Driver.Stage.Time + seconds; Driver.Stage.Time < end; Driver.Frames())
            if (isBusy && _random.Next(FramesBetweenVisitors) == 0) ComeOrGo();
    }

    /// <summary>Somebody signs in at the kiosk, or leaves the deck.</summary>
    private void ComeOrGo()
    {
        if (_random.Next(2) == 0)
        {
            var waiting = Model.CurrentUsersProxy.Values.Where(static player => player.TeamId is null).ToList();
            Arena.Notify(new PlayerRemovedFromPoolNotification { PlayerId = waiting[_random.Next(waiting.Count)].Id });
            return;
        }
        var visitor = new PlayerInPoolDto { Profile = SampleRoster.MakeProfile(FirstVisitor + _visitors++) };
        Arena.Notify(new PlayerAddedToPoolNotification { Player = visitor, DeckId = 1 });
    }
}
