using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>The game that the arena runs, as the screens follow it.</summary>
public interface IGameController;

/// <inheritdoc cref="IGameController"/>
public sealed class GameController : ScheduledBehaviour, IGameController;
