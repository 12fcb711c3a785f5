using System.Collections.Generic;
using System.Globalization;
using Engine;
using Engine.UI;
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

    private readonly Lifetime _teamEdits = new();

    /// <summary>With the team and the score that the operator wants for it.</summary>
    public Signal<string, int> OnTeamScoreChanged { get; } = new();

    public Button BtnEndGame { get; set; } = null!;
    public Button BtnPauseGame { get; set; } = null!;
    public Button BtnManagePlayer { get; set; } = null!;

    /// <summary>Turns until the result is there.</summary>
    public SceneObject ObjLoading { get; set; } = null!;

    /// <summary>Names what <see cref="TxtTimeLeft"/> counts.</summary>
    public Text TxtTimeTitle { get; set; } = null!;
    public Text TxtTimeLeft { get; set; } = null!;

    /// <summary>One list for each number of teams that a game can have.</summary>
    public IReadOnlyList<TeamsListView> LstTeamsLists { get; set; } = [];
    public Text TxtGameResult { get; set; } = null!;
    public Button BtnPostFacebook { get; set; } = null!;
    public Button BtnCORRANMedals { get; set; } = null!;
    public Button BtnCorranLeaderboard { get; set; } = null!;
    public Button BtnEnableMedals { get; set; } = null!;
    public Text EnableMedalsLabel => BtnEnableMedals.Label!;

    /// <summary>What is there while the game goes on.</summary>
    public SceneObject[] GameParts { get; set; } = [];

    /// <summary>What is there once it is over.</summary>
    public SceneObject ResultPart { get; set; } = null!;

    public void ShowResult() => Show(isOver: true);

    /// <summary>A game can follow on the result of the one before.</summary>
    public void ShowGame()
    {
        Show(isOver: false);
        ShowScoreFields(true);
    }

    public void ShowScoreFields(bool areShown)
    {
        foreach (var list in LstTeamsLists)
            foreach (var team in list.LstOfTeams) team.EditPart.Active = areShown;
    }

    private void Show(bool isOver)
    {
        foreach (var part in GameParts) part.Active = !isOver;
        ResultPart.Active = isOver;
    }

    protected override void OnApplyModel(GameActiveModel? model)
    {
        base.OnApplyModel(model);
        _teamEdits.Clear();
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
        BtnPauseGame.Label!.Value = model.IsPaused ? BtnUnPause : BtnPause;
        BtnPauseGame.Sign!.Sprite = model.IsPaused ? Icon.Play : Icon.Pause;
    }

    private void Fill(TeamsListView list, GameActiveModel model)
    {
        for (var i = 0; i < list.LstOfTeams.Count; i++)
        {
            var team = list.LstOfTeams[i];
            team.Model = model.LstTeams[i];
            _teamEdits.Listen(team.OnScoreChanged, OnTeamScoreChanged.Raise);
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
}
