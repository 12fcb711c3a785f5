using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the next game and of the pool, as the operator wants them.</summary>
public sealed class AdminUsersSceneModel(ActiveGameDto game, AdminSortedUsersProxy players) : RosterModel<AdminUsersSceneResult>(players)
{
    /// <summary>Takes in who leaves a team.</summary>
    public const int DefaultDeckId = 1;

    public AdminSortedUsersProxy CurrentUsersProxy { get; } = players;
    public string GameId => Phase.GameId;
    public GamePhase Phase { get; } = new(game.Id, GameStateDtoExtensions.IsTeamAssignment);
    public AdminUsersFilterType FilterType { get; set; }
    public OnDeckUsersFilterType OnDeckFilterType { get; set; } = OnDeckUsersFilterType.OnDeck1;

    /// <summary>Null on the tabs that show more than one deck, or none.</summary>
    public OnDeckUsersFilterType? ShownDeck => FilterType == AdminUsersFilterType.OnDeck ? OnDeckFilterType : null;

    /// <summary>The operator has agreed to set the game up without the pending changes.</summary>
    public bool AreChangesGivenUp { get; set; }

    /// <summary>Packages count in this game.</summary>
    public bool EnableAllowUpsells { get; } = game.Settings.EnableAllowUpsells;

    protected override int? DeckOfLeavers => DefaultDeckId;

    /// <summary>None of the decks is his while he is in a team.</summary>
    protected override void Show(PlayerProxy player, RosterPlace place) =>
        base.Show(player, place.TeamId is null ? place : place with { DeckId = null });
}
