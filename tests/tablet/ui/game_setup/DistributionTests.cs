/*
 * Checks how the distribution rules choose a team, both for one player who joins and for a whole
 * list placed at once. Teams are written as text, which MakePlayers turns into a game and its
 * player proxy. A strategy is created over that proxy and chooses from its current content, so
 * Join adds a player after each choice to influence the next. Results are written as team letters,
 * with "-" when no team has room.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Vorbelkantis.Tests.App;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Rule = Zorvex.CorranCustomer.UI.PlayerDistributionType;

namespace Vorbelkantis.Tests.UI;

/// <summary>
/// Order takes the smallest team and the first of equals. Balanced also takes the smallest, but
/// decides between equals by the lower sum of levels: with "3 4, 7, " C goes first as the empty
/// team, C again with sum 1 against 7, then B as the smallest, and C once all have two.
/// </summary>
public sealed class DistributionTests : ServiceTest
{
    /// <param name="teams">The levels of each team's players, after "hidden" for a hidden team.</param>
    [Theory]
    [InlineData(Rule.Order, "5 5, , ", "B C B C A")]
    [InlineData(Rule.Balanced, "3 4, 7", "B A B")]
    [InlineData(Rule.Balanced, "3 4, 7, ", "C C B C")]
    [InlineData(Rule.Balanced, "0 0, 9", "B")]
    [InlineData(Rule.Balanced, ", 0", "A B")]
    [InlineData(Rule.Order, "1 1 1 1 1, 1 1 1 1", "B -")]
    [InlineData(Rule.Random, "1 1 1 1 1, 1 1 1 1", "B -")]
    [InlineData(Rule.Order, "hidden, 1 1 1 1", "B -")]
    public void Each_rule_has_its_own_next_team(Rule rule, string teams, string expected)
    {
        var players = MakePlayers(teams);
        var strategy = PlayerDistributionStrategyFactory.Create(rule, players);
        // The expected text also sets the number of questions asked. The query is lazy, so each
        // player joins before the next team is chosen.
        var chosen = expected.Split(' ').Select(_ => Join(players, strategy.AllocateTeam()));
        Assert.Equal(expected, string.Join(" ", chosen));
    }

    /// <summary>
    /// In the first case all five players are dealt out from A again, as if the teams were empty.
    /// In the second the two in hidden A stay where they are, and only the other two get B and C.
    /// </summary>
    [Theory]
    [InlineData("1 1 1, 1, 1", "A B C A B")]
    [InlineData("hidden 1 1, 1, 1", "B C")]
    public void Everybody_but_the_players_of_hidden_teams_is_placed_anew(string teams, string expected)
    {
        var players = MakePlayers(teams);
        var placed = new List<string>();
        PlayerDistributionStrategyFactory.Create(Rule.Order, players).Distribute(players.Values, (player, teamId) =>
        {
            // The strategy only names a team; writing it to the player is left to this callback.
            player.TeamId = teamId;
            placed.Add(teamId);
        });
        Assert.Equal(expected, string.Join(" ", placed));
    }

    /// <param name="levels">Of the waiting players, with as many teams as there are groups of them.</param>
    [Theory]
    [InlineData("10 1 1, 10 1 10", "21 12")]
    [InlineData("1 1 1 1 1 9", "5")]
    public void Balanced_teams_are_alike_and_take_the_first_of_the_list(string levels, string sums)
    {
        // Six players with 33 levels in two teams of three can come no closer than 21 and 12. In
        // the second case five places go to the first five, and the level 9 at the end stays out.
        var players = MakePlayers(levels);
        // Everybody is taken out of his team first; the groups in the text only decide how many
        // teams there are.
        foreach (var player in players.Values) player.TeamId = null;
        PlayerDistributionStrategyFactory.Create(Rule.Balanced, players)
            .Distribute(players.Values, static (player, teamId) => player.TeamId = teamId);

        Assert.Equal(sums, string.Join(" ", players.Teams.Select(team => players.PlayersInTeam(team.Id).Sum(static player => player.Level))));
    }

    [Fact]
    public void Chance_decides_between_the_smallest_teams()
    {
        // A fixed seed makes the draws the same in each run.
        RandomSource.Seed(1);
        var strategy = PlayerDistributionStrategyFactory.Create(Rule.Random, MakePlayers("1, , "));
        // Nobody joins between the draws, so B and C stay empty and A, with one player, is never
        // among the smallest. Each should get about 100 of the 200.
        var chosen = Enumerable.Range(0, 200).CountBy(_ => strategy.AllocateTeam()!.Id).ToDictionary();
        Assert.Equal(["B", "C"], chosen.Keys.Order());
        Assert.All(chosen.Values, times => Assert.InRange(times, 70, 130));
    }

    /// <summary>Teams A, B, C with room for five players each.</summary>
    private static AdminSortedUsersProxy MakePlayers(string teams)
    {
        var id = 0;
        // The commas separate the teams, and the place gives the letter: the second becomes B.
        // Nothing is trimmed, so "hidden" must stand directly at the start of a team's part, while
        // an empty or blank part makes a team without players.
        var game = GameRecords.Game("game", GameStateDto.Initiated, [.. teams.Split(',').Select((levels, place) => new TeamDto
        {
            Id = $"{(char)('A' + place)}",
            MaxPlayers = 5,
            Hidden = levels.StartsWith("hidden"),
            Players = [.. levels.Split([" ", "hidden"], StringSplitOptions.RemoveEmptyEntries)
                .Select(level => MakePlayer(++id, int.Parse(level)))],
        })]);
        return new AdminSortedUsersProxy(1, game);
    }

    private static JoinedPlayerDto MakePlayer(int id, int level) =>
        new() { Profile = new VelkanArenaProfileDto { Id = id, Level = level } };

    /// <summary>A beginner joins.</summary>
    private static string Join(AdminUsersProxy players, AdminUsersTeam? team)
    {
        if (team is null) return "-";
        // Ids from 100 upwards stay clear of those that MakePlayers counts from 1, and the growing
        // number of players keeps them apart from each other.
        players.AddPlayerToPool(new PlayerProxyWithUpsells(MakePlayer(100 + players.Values.Count(), level: 1), team.Id));
        return team.Id;
    }
}
