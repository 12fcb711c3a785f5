/*
 * Picks the medals for the scoreboard in one call to Build, after which the two lists can be read.
 * ShownMedals gathers the medals that may be shown, and Build splits them by type into the top
 * players' and the others, of which FilterMedals keeps one per type.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Chooses which of a game's medals are shown.</summary>
public sealed class ScoreboardMedalsBuilder(ActiveGameInfo game)
{
    /// <summary>The most valuable player of each team.</summary>
    public List<GameMedalsItemModel> TopPlayersMedals { get; private set; } = [];

    /// <summary>One holder of each other kind.</summary>
    public List<GameMedalsItemModel> OthersMedals { get; private set; } = [];

    public void Build()
    {
        // Without a configuration both lists stay empty.
        if (AppConfig.GameMedalsConfig is not { } config) return;
        // The lookup runs through the medals once, and gives an empty group where a key is
        // missing.
        var isTop = ShownMedals(config).ToLookup(medal => medal.TypeId == config.MVPMedalTypeId);
        // Keeps the first medal of each team colour, in the order of the game's players.
        TopPlayersMedals = [.. isTop[true].DistinctBy(static medal => medal.TeamColorType)];
        OthersMedals = FilterMedals(isTop[false]);
    }

    private IEnumerable<GameMedalsItemModel> ShownMedals(GameMedalsConfig config)
    {
        foreach (var player in game.Players)
        {
            if (game.FindTeam(player.TeamId) is not { } team) continue;
            // Only the player's latest session counts, and it must exist; a type unknown to the
            // configuration is skipped.
            foreach (var medal in player.PlayerSessions[^1].Medals ?? [])
                if (config.MedalTypeIdToSpecification.GetValueOrDefault(medal.TypeId) is { IsShowedInCorran: true } specification)
                    yield return new GameMedalsItemModel(specification, medal, team.Color, player);
        }
    }

    private List<GameMedalsItemModel> FilterMedals(IEnumerable<GameMedalsItemModel> medals) =>
        [.. medals.GroupBy(static medal => medal.TypeId).Select(kind => ChooseHolder([.. kind])).Order()];

    /// <summary>The winners have their victory: a medal rather goes to somebody who lost.</summary>
    private GameMedalsItemModel ChooseHolder(List<GameMedalsItemModel> holders)
    {
        var winners = game.Teams.FindAll(team => game.WinTeamIds?.Contains(team.Id) == true);
        // Teams are matched by colour. If red won and red and blue hold a medal, blue gets it; if
        // only reds hold it, one of them is drawn. The draw is random, so building again can
        // choose somebody else.
        var losers = holders.FindAll(medal => !winners.Exists(team => medal.TeamEquals(team.Color)));
        var candidates = losers.Count > 0 ? losers : holders;
        return candidates[RandomSource.Range(0, candidates.Count)];
    }
}
