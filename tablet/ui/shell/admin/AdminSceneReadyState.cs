/*
 * Wires the main menu's buttons while the operator is free to choose. A tap moves the state
 * machine on, loads another screen or asks in a pop-up first. Leaving, and asking about the
 * running game, first call SetButtonInteractable(false), so that a second tap on those buttons
 * starts nothing else. Changes of the arena's game refresh the buttons and close a question that
 * has lost its point. AdminSceneCreateNewGameState comes back here when the running game could not
 * be ended.
 */
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator chooses what to do.</summary>
public sealed class AdminSceneReadyState : AdminSceneState
{
    public const string kClearSessionSuccess = "All players of active session are cleared";
    public const string kClearSessionFault = "Unable to clear current session";

    private static readonly ConfirmPopUpController.Params kBackConfirmParams =
        new("Info", "Are you sure you want to exit the admin menu?", "Ok", "Cancel");
    private static readonly ConfirmPopUpController.Params kClearConfirmParams =
        new("Info", "Are you sure to clear the all players from current session?", "Confirm", "Cancel");
    public static readonly ConfirmPopUpController.Params kCreateNewGameParams =
        new("Warning", "Active game will be terminated. Are you sure to proceed?", "Confirm", "Cancel", isWarning: true);

    /// <summary>
    /// Kept so that a change of game can close the question from outside its own callback. Null
    /// until the first question is asked.
    /// </summary>
    private ConfirmPopUpController? _endQuestion;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // The init and leaving states switch the buttons off, so each return to this state has to
        // switch them on again.
        SetButtonInteractable(true);
        Listen(View.BtnManageActiveGame.Clicked, OnManageActiveGameClick);
        Listen(View.BtnCreateNewGame.Clicked, OnCreateNewGameClick);
        Listen(View.BtnManagePool.Clicked,
            () => Controller.LoadSceneWithStrategy<OnDeckUsersSceneController, OnDeckPoolUsersSceneStrategy>());
        Listen(View.BtnScoreboards.Clicked, ScoreboardBrowserUIManager.Instance.ActivateScoreboardBuilder);
        Listen(View.BtnClearSession.Clicked, () => Ask(kClearConfirmParams, ClearSession));
        Listen(View.BtnUBDisplays.Clicked, Leave<UtilityBoxMenuSceneController>);
        Listen(View.BtnManualScoring.Clicked, Leave<ManualScoringGameCreationController>);
        Listen(View.BtnBack.Clicked, () => Ask(kBackConfirmParams, Controller.LoadPreviousScene));
        Listen(View.BtnOptions.Clicked, Leave<AdminOptionsSceneController>);
        Listen(GameController.ChangedGame, ShowGame);
        Listen(GameController.ChangedGame, CloseNeedlessQuestion);
        // The scoreboards button falls back on the previous game when there is no current one, so
        // it has to follow that too.
        Listen(GameController.ChangedPreviousGame, ShowGame);
    }

    private void OnManageActiveGameClick()
    {
        // Asked again on the tap, because the button itself depends only on CurrentGame being
        // there, not on the game being active.
        if (GameController.HasActiveGame) Controller.StateMachine.ApplyState<AdminSceneManageActiveGameState>();
    }

    private void OnCreateNewGameClick()
    {
        if (!GameController.HasActiveGame)
        {
            CreateNewGame();
            return;
        }
        SetButtonInteractable(false);
        // Remembered because the game can change while the question is open. If game A was asked
        // about and is still current, a yes ends A. If A is gone, the whole check runs again: with
        // no active game the new one is created at once, and with an active game B the operator is
        // asked about B, so B is not ended on a yes that was meant for A.
        var gameId = GameController.CurrentGame!.GameId;
        _endQuestion = Open<ConfirmPopUpController>(question =>
        {
            // Anything but true counts as a no, also a result that was never set, and gives the
            // buttons back.
            if (question.Result is not true) SetButtonInteractable(true);
            else if (GameController.CurrentGame?.GameId == gameId) CreateNewGame();
            // it is over, and another tablet may have created the next one
            else OnCreateNewGameClick();
        }, kCreateNewGameParams);
    }

    /// <summary>
    /// Runs on each change of game. Once no game is active there is nothing left to terminate, so
    /// the warning would be untrue.
    /// </summary>
    private void CloseNeedlessQuestion()
    {
        if (!GameController.HasActiveGame) _endQuestion?.ClosePopUp();
    }

    private void CreateNewGame() => Controller.StateMachine.ApplyState<AdminSceneCreateNewGameState>();

    private void Leave<T>() where T : UISceneController
    {
        SetButtonInteractable(false);
        Controller.LoadScene<T>();
    }

    private void ClearSession()
    {
        var order = CorranGateway.Instance.Arena.ClearPlayersSession();
        // No failure handler is given here, because the next call carries the fault text. It gets
        // the query for the last session's players and a test that is true while at least one
        // player is left.
        When(order, () => Warn(kClearSessionSuccess), null);
        order.TellIfUndone(kClearSessionFault, CorranGateway.Instance.Arena.GetLastSessionPlayers, static players => players.Count > 0);
    }
}
