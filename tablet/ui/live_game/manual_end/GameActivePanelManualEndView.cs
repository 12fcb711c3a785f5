/*
 * Lists the teams and turns the verdict into a headline, a trophy, a ticked row and the state of
 * Apply. A new model refills the list and renews its listeners, while a later change only redraws
 * from the verdict. A tapped row merely raises TeamSelected; its tick comes back by way of the
 * model.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The teams to choose the winner from, with their final scores.</summary>
public sealed class GameActivePanelManualEndView : TrvComponentWithModel<ManualEndModel>
{
    private const string kSelectTheWinningTeam = "Select the Winning Team";
    private const string kDrawResult = "Draw result";
    private const string kWinnerFormat = "{0} will be the Winner";

    private readonly Lifetime _choices = new();

    public Signal<TeamModel> TeamSelected { get; } = new();

    public Button BtnDraw { get; set; } = null!;
    public Button BtnApply { get; set; } = null!;
    public Text TxtWinner { get; set; } = null!;
    public Image ImgTrophy { get; set; } = null!;
    public TeamsLists LstTeamsLists { get; set; } = null!;

    private IEnumerable<ManualEndTeamInfoView> Rows => LstTeamsLists.Rows.Cast<ManualEndTeamInfoView>();

    public Dictionary<string, int> ReadScores() => Rows.ToDictionary(static row => row.Model!.TeamId, static row => row.Score);

    protected override void OnApplyModel(ManualEndModel? model)
    {
        base.OnApplyModel(model);
        // Ends the listeners of the previous model, or a row that is used again would raise
        // TeamSelected twice.
        _choices.Clear();
        if (model is null) return;
        LstTeamsLists.Show(model.LstTeams);
        foreach (var row in Rows)
        {
            // The row writes typed scores into the verdict's own dictionary, so they outlast the
            // row.
            row.CorrectedScores = model.Verdict.CorrectedScores;
            _choices.Listen(row.Selected, TeamSelected.Raise);
        }
    }

    protected override void OnModelChanged(ManualEndModel model)
    {
        var winnerId = model.Verdict.WinnerTeamId;
        var winner = model.LstTeams.Find(team => team.TeamId == winnerId);
        // An empty id finds no team and disables Apply, "Draw" finds none but enables it, and a
        // team's id does both.
        var isDecided = BtnApply.Interactable = winnerId.Length > 0;
        ImgTrophy.Host.Active = winner is not null;
        TxtWinner.Value = winner is not null ? string.Format(CultureInfo.InvariantCulture, kWinnerFormat, winner.Name.Isolated())
            : isDecided ? kDrawResult
            : kSelectTheWinningTeam;
        foreach (var row in Rows) row.IsSelected = row.Model == winner;
    }
}
