using System;
using System.Collections.Generic;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Clock and teams of the running game; in the end its result takes the place of the clock.</summary>
public sealed class GameActivePanelView : TrvComponentWithModel<GameActiveModel>
{
    private const string TittleForPause = "Pause";
    private const string TittleForGameTime = "Game Time";
    private const string TittleForGameDelay = "Start Delay";
    private const string DelayFormat = "{0:N0}";
    public const string BtnPause = "Pause";
    public const string BtnUnPause = "Resume";

    /// <summary>With the team and the score that the operator wants for it.</summary>
    public Signal<string, int> OnTeamScoreChanged { get; } = new();

    public required Button BtnEndGame { get; init; }
    public required Button BtnPauseGame { get; init; }
    public required Text PauseLabel { get; init; }
    public required Image PauseSign { get; init; }
    public required Button BtnManagePlayer { get; init; }

    /// <summary>Turns until the result is there.</summary>
    public required SceneObject ObjLoading { get; init; }

    /// <summary>Names what <see cref="TxtTimeLeft"/> counts.</summary>
    public required Text TxtTimeTitle { get; init; }
    public required Text TxtTimeLeft { get; init; }

    /// <summary>One list for each number of teams that a game can have.</summary>
    public required IReadOnlyList<TeamsListView> LstTeamsLists { get; init; }
    public required Text TxtGameResult { get; init; }
    public required Button BtnPostFacebook { get; init; }
    public required Button BtnCORRANMedals { get; init; }
    public required Button BtnCorranLeaderboard { get; init; }
    public required Button BtnEnableMedals { get; init; }
    public required Text EnableMedalsLabel { get; init; }

    /// <summary>What is there while the game goes on.</summary>
    public required SceneObject[] GameParts { get; init; }

    /// <summary>What is there once it is over.</summary>
    public required SceneObject ResultPart { get; init; }

    public void ShowResult() => Show(isOver: true);

    /// <summary>A game can follow on the result of the one before.</summary>
    public void ShowGame() => Show(isOver: false);

    private void Show(bool isOver)
    {
        foreach (var part in GameParts) part.Active = !isOver;
        foreach (var list in LstTeamsLists)
            foreach (var team in list.LstOfTeams) team.EditPart.Active = !isOver;
        ResultPart.Active = isOver;
    }

    protected override void OnApplyModel(GameActiveModel? model)
    {
        base.OnApplyModel(model);
        if (model is null) return;
        foreach (var list in LstTeamsLists)
        {
            var isWanted = list.LstOfTeams.Count == model.LstTeams.Count;
            if (isWanted) Fill(list, model);
            list.Host.Active = isWanted && !model.IsSinglPlayerWinEnable;
        }
    }

    protected override void OnModelChanged(GameActiveModel model)
    {
        if (model.GameTime >= 0) ShowTimeLeft(model);
        PauseLabel.Value = model.IsPaused ? BtnUnPause : BtnPause;
        PauseSign.Sprite = model.IsPaused ? Icon.Play : Icon.Pause;
    }

    private void Fill(TeamsListView list, GameActiveModel model)
    {
        for (var i = 0; i < list.LstOfTeams.Count; i++)
        {
            var team = list.LstOfTeams[i];
            team.Model = model.LstTeams[i];
            team.OnScoreChanged.Remove(ChangeTeamScore);
            team.OnScoreChanged.Add(ChangeTeamScore);
        }
    }

    private void ShowTimeLeft(GameActiveModel model)
    {
        var isDelayed = model.RemainingStartDelay > 0;
        TxtTimeTitle.Value = model.IsPaused ? TittleForPause : isDelayed ? TittleForGameDelay : TittleForGameTime;
        TxtTimeLeft.Value = isDelayed
            ? string.Format(CultureInfo.CurrentCulture, DelayFormat, model.RemainingStartDelay)
            : TimerService.GetFormattedTime(model.GameTime);
    }

    private void ChangeTeamScore(string teamId, int score) => OnTeamScoreChanged.Raise(teamId, score);
}
