/*
 * Holds the status and players of one query and fires its token when either of the two callback
 * methods settles them.
 */
using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>The service's side of a query's answer.</summary>
public sealed class GetPlayersResultImpl : IGetPlayersResult
{
    private readonly AsyncTokenImpl<IGetPlayersResult> _asyncToken;

    public GetPlayersResultImpl() => _asyncToken = new AsyncTokenImpl<IGetPlayersResult>(this);

    /// <summary>
    /// Starts as Loading, the enum's zero value, without being set.
    /// </summary>
    public GetPlayersResultStatus Status { get; private set; }
    public List<ArenaPlayerInfo>? Players { get; private set; }
    public IAsyncToken<IGetPlayersResult> AsyncToken => _asyncToken;

    public void FireCallbackOnLoaded(List<ArenaPlayerInfo> players)
    {
        // Players and status are set before the token fires, so a responder that reads them sees
        // the final values.
        Players = players;
        Status = GetPlayersResultStatus.Loaded;
        _asyncToken.FireCallback();
    }

    public void FireCallbackOnError()
    {
        Status = GetPlayersResultStatus.Error;
        _asyncToken.FireCallback();
    }
}
