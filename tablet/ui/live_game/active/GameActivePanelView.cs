using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Clock and teams of the running game; in the end its result takes the place of the clock.</summary>
public sealed class GameActivePanelView : TrvComponentWithModel<GameActiveModel>
{
    private readonly Lifetime _teamEdits = new();
    private bool _areScoresFinal;

    /// <summary>With the team and the score that the operator wants for it.</summary>
    public Signal<string, int> OnTeamScoreChanged { get; } = new();

    public Button BtnEndGame { get; set; } = null!;
    public Button BtnPauseGame { get; set; } = null!;
    public Button BtnManagePlayer { get; set; } = null!;

    /// <summary>Turns until the result is there.</summary>
    public SceneObject ObjLoading { get; set; } = null!;
    public GameClockView Clock { get; set; } = null!;
    public TeamsLists LstTeamsLists { get; set; } = null!;
    public Text TxtGameResult { get; set; } = null!;

    /// <summary>For winning players, who have no plate to carry one.</summary>
    public SceneObject ObjTrophy { get; set; } = null!;
    public Button BtnPostFacebook { get; set; } = null!;
    public Button BtnCORRANMedals { get; set; } = null!;
    public Button BtnCorranLeaderboard { get; set; } = null!;
    public Button BtnEnableMedals { get; set; } = null!;
    public Text EnableMedalsLabel => BtnEnableMedals.Label!;

    /// <summary>What is there while the game goes on.</summary>
    public SceneObject[] GameParts { get; set; } = [];

    /// <summary>What is there once it is over.</summary>
    public SceneObject[] ResultParts { get; set; } = [];

    public void ShowResult() => Show(isOver: true);

    /// <summary>A game can follow on the result of the one before.</summary>
    public void ShowGame()
    {
        Show(isOver: false);
        ShowScoreFields(true);
    }

    public void ShowScoreFields(bool areShown)
    {
        _areScoresFinal = !areShown;
        foreach (var team in LstTeamsLists.Rows) team.EditPart.Active = areShown;
    }

    private void Show(bool isOver)
    {
        foreach (var part in GameParts) part.Active = !isOver;
        foreach (var part in ResultParts) part.Active = isOver;
    }

    protected override void OnApplyModel(GameActiveModel? model)
    {
        base.OnApplyModel(model);
        _teamEdits.Clear();
        if (model is null) return;
        LstTeamsLists.Host.Active = !model.IsSinglPlayerWinEnable;
        LstTeamsLists.Show(model.LstTeams);
        ShowScoreFields(!_areScoresFinal);
        foreach (var team in LstTeamsLists.Rows) _teamEdits.Listen(team.OnScoreChanged, OnTeamScoreChanged.Raise);
    }

    protected override void OnModelChanged(GameActiveModel model) => Clock.Show(model, BtnPauseGame);
}
