using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The box that is shown, and what the arena last told of it.</summary>
public sealed class UtilityBoxDisplaySceneModel(int utilityBoxDeviceId) : Observable
{
    public int UtilityBoxDeviceId { get; } = utilityBoxDeviceId;
    public UBoxDisplayData? DisplayData { get; private set; }

    /// <summary>The game that was on when the data came.</summary>
    public string? GameId { get; private set; }

    public void Update(UBoxDisplayData displayData, string gameId) => (DisplayData, GameId) = (displayData, gameId);
}
