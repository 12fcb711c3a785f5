using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Brings players into the teams that their records name, one by one.</summary>
public sealed class GameActiveAddPlayersCommand : GameActiveEachPlayerCommand
{
    protected override EmptyAsyncCall Send(int playerId, string gameId, string teamId) =>
        CorranGateway.Instance.Games.AddPlayerToTeam(playerId, gameId, teamId);
}
