/*
 * Feeds a dynamic list with the model's players. The list asks this view for the number of rows
 * and for each row, and is made to ask again when the model is replaced or changes. Taps leave
 * through PlayerSelected.
 */
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players to choose the winners from.</summary>
public sealed class GameActivePanelManualPlayerEndView : TrvComponentWithModel<ManualPlayerEndModel>, ITrvDynamicListController
{
    public Signal<PlayerProxy> PlayerSelected { get; } = new();

    public Button BtnDraw { get; set; } = null!;
    public Button BtnApply { get; set; } = null!;
    public Text TxtWinner { get; set; } = null!;
    public Image ImgTrophy { get; set; } = null!;
    public TrvDynamicList ListView { get; set; } = null!;

    /// <summary>
    /// Zero without a model keeps the list from asking for rows, where the model is taken as
    /// present.
    /// </summary>
    public int GetListRowCount() => Model?.GetUserCount() ?? 0;

    public TrvBehaviour GetListRow(TrvDynamicList list, int rowIndex)
    {
        var row = list.DequeueRow() as AdminPlayerListItem ?? MakeRow();
        // The model keeps one array for its lifetime, so this sets the teams only on a new row or
        // after a change of model.
        if (row.Teams != Model!.Teams) row.Teams = Model.Teams;
        row.Model = Model.GetPlayer(rowIndex);
        return row;
    }

    protected override void OnStart()
    {
        base.OnStart();
        ListView.ListController = this;
    }

    protected override void OnApplyModel(ManualPlayerEndModel? model)
    {
        base.OnApplyModel(model);
        if (model is not null) ListView.InvalidateData();
    }

    protected override void OnModelChanged(ManualPlayerEndModel model) => ListView.InvalidateData();

    private AdminPlayerListItem MakeRow()
    {
        var row = TemplateFactory.CreateInstance<AdminPlayerListItem>()!;
        // Attached once, when the row is made: doing it at each reuse would toggle a player twice
        // for one tap.
        Listen(row.PlayerChoosed, PlayerSelected.Raise);
        Listen(row.Clicked, PlayerSelected.Raise);
        return row;
    }
}
