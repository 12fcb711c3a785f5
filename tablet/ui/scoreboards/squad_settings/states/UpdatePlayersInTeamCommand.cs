namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the lists in step with the game: players come, go and change teams, guns are handed out and taken back.</summary>
public sealed class UpdatePlayersInTeamCommand : SquadSettingsCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var games = GameController.Instance;
        Listen(games.ChangedGame, Model.UpdateSelectedTeamPlayersList);
        Listen(games.PlayerAddedToGame, OnPlayerChanged);
        Listen(games.PlayerRemovedFromGame, OnPlayerChanged);
        Listen(games.PlayerTeamChanged, OnPlayerChanged);
        Listen(games.GunDetachedFromPlayer, OnPlayerChanged);
        Listen(games.GunAttachedToPlayer, OnPlayerChanged);
    }

    private void OnPlayerChanged(ActiveGamePlayerInfo player)
    {
        if (player.TeamId == Model.SelectedTeam?.Id || Model.FindRow(player.Id) is not null) Model.UpdateSelectedTeamPlayersList();
    }
}
