using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>The register of all players whom the arena knows, as it was at the first query after the main menu or an outage.</summary>
public interface IArenaPlayersService
{
    IGetPlayersResult GetAllPlayers();

    /// <summary>Leaves out whom the register doesn't hold.</summary>
    IGetPlayersResult GetPlayersById(HashSet<int> playerIds);
}

public interface IActivableArenaPlayersService : IArenaPlayersService
{
    void Activate();

    void Deactivate();
}

public enum GetPlayersResultStatus
{
    Loading, Loaded, Error,
}

/// <summary>The answer to a query, at once or later.</summary>
public interface IGetPlayersResult
{
    GetPlayersResultStatus Status { get; }

    /// <summary>Fires once the status is no longer Loading.</summary>
    IAsyncToken<IGetPlayersResult> AsyncToken { get; }

    /// <summary>Null unless the status is Loaded.</summary>
    List<ArenaPlayerInfo>? Players { get; }
}
