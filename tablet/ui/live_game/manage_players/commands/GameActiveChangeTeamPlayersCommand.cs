using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Moves players of the game to the teams that their records name, one by one.</summary>
public sealed class GameActiveChangeTeamPlayersCommand : GameActiveEachPlayerCommand
{
    protected override EmptyAsyncCall Send(int playerId, string gameId, string teamId) =>
        CorranGateway.Instance.Games.ChangePlayerTeam(playerId, gameId, teamId);
}
