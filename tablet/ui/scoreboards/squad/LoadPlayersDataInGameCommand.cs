using System.Collections.Generic;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks how the players with these ids stand in the current game, or else in the previous one.</summary>
public sealed class LoadPlayersDataInGameCommand : StateCommand
{
    /// <summary>Without those who are not in that game.</summary>
    public List<PlayerGameEntityDto> PlayersData { get; private set; } = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var game = SquadScoreboardSceneModel.IsCurrentGameExist() ? GameExistenceSign.Current : GameExistenceSign.Previous;
        When(CorranGateway.Instance.Games.GetPlayerEntitiesData((List<int>)args[0]!, game), OnLoaded, () => FinishCommand(false));
    }

    private void OnLoaded(List<PlayerGameEntityDto>? players)
    {
        PlayersData = players ?? [];
        FinishCommand(true);
    }
}
