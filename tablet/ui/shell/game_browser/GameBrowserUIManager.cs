using System;
using System.Collections;
using Engine;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the operator's screen in step with the arena's game, as long as the operator stays with it.</summary>
public sealed class GameBrowserUIManager : Singleton<GameBrowserUIManager>, IStateMachineContainer
{
    public const string NewGameOfOthers = "Somebody else has created a new game. You see that one now";

    private readonly IGameController _gameController = GameController.Instance;
    private bool _awaitsOwnGame;
    private string? _ownGameId;

    public GameBrowserUIManager() => StateMachine = new StateMachine(this);

    /// <summary>The browser looked at the game anew, and its next state begins.</summary>
    public Signal Activated { get; } = new();

    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;

    /// <summary>The game on show. One that is over stays here after the arena has dropped it.</summary>
    public ActiveGameInfo? Game { get; set; }

    public bool IsActivated => StateMachine.State is ActivatedGameBrowserState;

    /// <summary>The game on show was created on another tablet, or here before a restart of the program.</summary>
    public bool ShowsGameOfOthers => Game is { } game && game.GameId != _ownGameId;

    private bool HoldsFinishedGame => Game is { State: GameStateDto.Finishing or GameStateDto.GameOver };

    public void Next(StateCommand previousState) { }

    /// <summary>
    /// The operator has asked for a new game himself, so the next one takes nothing away from him. The answer names his, since that of
    /// another tablet may come a moment before it.
    /// </summary>
    public void AwaitOwnGame(AsyncCall<CreateGameResponse> creation)
    {
        _awaitsOwnGame = true;
        var lastOwnId = _ownGameId;
        creation.AddListener(new(answer =>
        {
            _awaitsOwnGame &= answer is { Error: null, Game: null };
            if (answer.Error is not null) _ownGameId = lastOwnId;
            else if (answer.Game is { } game) _ownGameId = game.Id;
        }, static () => { }));
    }

    public void Activate()
    {
        _awaitsOwnGame = false;
        DoActivation(forced: true);
    }

    public void Deactivate() => StateMachine.SetState<DeactivatedGameBrowserState>();

    /// <summary>A finished game keeps its place until the operator has left its screen, and then only gives way when forced.</summary>
    public void DoActivation(bool forced)
    {
        var game = GameController.Instance.CurrentGame;
        if (game is null && HoldsFinishedGame && (!forced || UIManager.CurrentSceneController is GameActiveSceneController)) return;
        Game = game;
        if (game is null) StateMachine.ApplyState<NoActiveGameBrowserState>();
        else StateMachine.ApplyState<HasActiveGameBrowserState>();
        Activated.Raise();
    }

    public void SwitchToCurrentStateScreen(bool force) => CorranCustomerUIManager.SwitchToScene(force, GetCurrentSceneType());

    /// <summary>The screen for the state of the game; null where the operator stays.</summary>
    public Type? GetCurrentSceneType() => Game?.State switch
    {
        null => UIManager.CurrentSceneController is AdminSceneController ? typeof(GameCreationSceneController) : null,
        GameStateDto.Initiating or GameStateDto.Initiated or GameStateDto.Reinitiating => typeof(AdminUsersSceneController),
        GameStateDto.Setup or GameStateDto.Ready or GameStateDto.Starting => typeof(GameStaringSceneController),
        GameStateDto.Playing or GameStateDto.Pausing or GameStateDto.Paused or GameStateDto.ManualEnd
            or GameStateDto.Finishing or GameStateDto.GameOver => typeof(GameActiveSceneController),
        _ => null,
    };

    protected override void Init()
    {
        base.Init();
        Deactivate();
        Command.ExecuteOn<AutoDeactivateGameBrowserCommand>(Host);
        Listen(_gameController.ChangedGame, OnChangedGame);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Host.Name = nameof(GameBrowserUIManager);
    }

    // subscribed here and not in a state, since a game can end before the state that shows it has begun
    private void OnChangedGame(bool replaced)
    {
        if (!IsActivated) return;
        var lastId = Game?.GameId;
        DoActivation(forced: replaced);
        if (Game is not { } game || game.GameId == lastId) return;
        if (_awaitsOwnGame) _ownGameId = game.GameId;
        else if (game.GameId != _ownGameId) StartRoutine(TellOfNewGame());
        _awaitsOwnGame = false;
    }

    private static IEnumerator TellOfNewGame()
    {
        // the screen may tell of changes that are lost with the last game, which says it too
        yield return null;
        if (!UIManager.IsWarned(PendingChanges.ChangesLost) && !UIManager.IsWarned(NewGameOfOthers))
            UIManager.ShowWarningDialog(NewGameOfOthers);
    }
}
