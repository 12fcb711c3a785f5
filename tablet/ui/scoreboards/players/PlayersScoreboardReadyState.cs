/*
 * Starts the scoreboard and keeps its team boxes up to date. Without a game it shows the notice
 * and starts nothing more. Otherwise game events go to the model, whose own change event calls
 * ShowTeams, while UpdatePlayersCommand runs beside it and another command waits for the pictures.
 */
using System.Linq;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the game as it goes on.</summary>
public sealed class PlayersScoreboardReadyState : PlayersScoreboardCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ListenToBack(View.BackButton);
        var model = new PlayersScoreboardSceneModel(Scoreboard);
        if (model.Game is null)
        {
            View.NoPlayers.Active = true;
            return;
        }

        // Must precede all that follows: Model and Lists read it from the controller, here and in
        // the commands started below.
        Controller.Model = model;
        ShowNameAndClock(View, model);
        Listen(model, ShowTeams);
        Listen(GameController.ChangedTeamScore, model.SetChanged);
        Listen(GameController.ChangedGame, model.UpdateTeams);
        ShowTeams();
        ShowLists();
        WatchLink();
        StateMachine.Execute<UpdatePlayersCommand>();
        Run<ObserveSceneLoadingCompletionCommand>(OnLoaded);
    }

    private void ShowTeams()
    {
        if (Model.Game is not { } game) return;
        var teams = game.SingleWinnerEnabled ? [] : Model.TeamsInGame;
        // One line always gets an empty list, so the teams never appear in both sizes.
        var areMany = teams.Count > View.Teams.Count;
        View.Teams.ShowEach(areMany ? [] : teams, static (box, team) => box.UpdateValues(team));
        View.NarrowTeams.ShowEach(areMany ? teams : [], static (box, team) => box.UpdateValues(team));
    }

    private void ShowLists()
    {
        // Lists of both arrangements are hidden first, then only those paired with a shown team
        // return.
        foreach (var list in View.ListsFor(1).Concat(View.ListsFor(2))) list.Host.Active = false;
        foreach (var (team, list) in Lists)
        {
            list.Host.Active = true;
            list.Title.Value = Model.FindTeam(team)?.Name ?? "";
        }
    }

    private static void OnLoaded(StateCommand command)
    {
        Logger.Log(AppLogChannel.Scoreboard, "Scene loaded completly with players avatars");
        ScoreboardBrowserUIManager.Instance.InvokeScoreboardLoaded();
    }
}
