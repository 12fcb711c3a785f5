using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows who has won, and lets the operator steer what the arena's own screens show of it.</summary>
public sealed class GameActiveFinishGameState : GameActiveMainPanelState
{
    public const string Title = "Game Over";
    public const string BtnEnableMedals = "Enable Medals";
    public const string BtnDisableMedals = "Disable Medals";
    private const string Draw = "DRAW";

    /// <summary>What the next press of the medals button asks for.</summary>
    private bool _medalsEnabled = true;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.TxtTittle.Value = Title;
        Panel.ShowResult();
        Listen(Panel.BtnEnableMedals.Clicked, OnSwitchMedalsCorranScreen);
        Listen(Panel.BtnCORRANMedals.Clicked, OnShowCorranMedalsClicked);
        Listen(Panel.BtnCorranLeaderboard.Clicked, OnShowCorranLeaderboardClicked);
        GameController.GameResultsReceived += OnGameResultsReceived;
        // a request that was under way when the screen began anew never comes back to free it
        Panel.BtnEnableMedals.Interactable = true;
        ShowMedalsAction();
        ShowGameResults();
    }

    protected override void OnReleaseResources()
    {
        GameController.GameResultsReceived -= OnGameResultsReceived;
        base.OnReleaseResources();
    }

    private void OnGameResultsReceived()
    {
        if (IsRunning) ShowGameResults();
    }

    private void ShowGameResults()
    {
        // the arena shows medals and ranking of a game only once it has its result
        Panel.BtnCORRANMedals.Interactable = Panel.BtnCorranLeaderboard.Interactable = HasResult;
        Panel.ObjLoading.Active = !HasResult;
        if (CurrentGame is not { } game) return;
        if (game.WinTeamIds is { } teamIds)
            Panel.TxtGameResult.Value = BuildResultMessage([.. teamIds.Select(game.FindTeam).OfType<ActiveGameTeamInfo>().Select(static team => team.Name)]);
        else if (game.WinPlayerIds is { } playerIds)
        {
            var names = playerIds.Select(game.FindPlayer).OfType<ActiveGamePlayerInfo>().Select(static player => player.Nickname).ToList();
            Panel.TxtGameResult.Value = names.Count == game.Players.Count ? Draw : BuildResultMessage(names);
        }
    }

    private static bool HasResult => CurrentGame is { WinTeamIds: not null } or { WinPlayerIds: not null };

    private static string BuildResultMessage(List<string> winners) => winners.Count switch
    {
        0 => Draw,
        1 => $"{winners[0]} WINS",
        _ => $"{string.Join(", ", winners)} WIN",
    };

    private static void OnShowCorranMedalsClicked()
    {
        if (GameController.PreviousGame is not null) GameController.ShowCorranMedals();
    }

    private static void OnShowCorranLeaderboardClicked()
    {
        if (GameController.PreviousGame is not null) GameController.ShowCorranLeaderboard();
    }

    private void OnSwitchMedalsCorranScreen()
    {
        Panel.BtnEnableMedals.Interactable = false;
        AppController.Instance.StateMachine.Execute<EnableMedalsScreenCommand>(_medalsEnabled).AsyncToken
            .AddResponder(new Responder<StateCommand>(_ => OnMedalsSwitched(true), _ => OnMedalsSwitched(false)));
    }

    private void OnMedalsSwitched(bool success)
    {
        if (!IsRunning) return;
        Panel.BtnEnableMedals.Interactable = true;
        if (!success) return;
        _medalsEnabled = !_medalsEnabled;
        ShowMedalsAction();
    }

    private void ShowMedalsAction() => Panel.EnableMedalsLabel.Value = _medalsEnabled ? BtnEnableMedals : BtnDisableMedals;
}
