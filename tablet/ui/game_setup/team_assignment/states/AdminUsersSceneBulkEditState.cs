using System.Linq;
using Engine.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator selects players, and deletes or moves them or gives them a package in one go.</summary>
public sealed class AdminUsersSceneBulkEditState() : AdminUsersSceneState(
    isActiveCancel: true, isActiveDelete: true, isActiveMoveTo: true, isActiveUpsells: true)
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var players = Model.CurrentUsersProxy;
        players.DropKeptRows();
        var edit = new BulkEdit(Lifetime)
        {
            Rows = () => Enumerable.Range(0, players.Count).Select(index => players.GetValue<PlayerProxyWithUpsells>(index)!),
            ShownDeck = Model.ShownDeck,
            ChangeTogether = Model.ChangeTogether,
            Move = Model.AddPlayerToPool,
            GivePackage = (player, packageId) => Model.ChangeUpsellAssignment(player, packageId),
            Delete = Model.RemovePlayerFromPool,
            Done = GoToReady,
        };
        edit.OfferActions(View.BtnMoveTo, View.BtnUpsells, View.BtnDelete);
        // as high as the titles, so that the list stays where it is
        edit.OfferSelectAll(View.GoSelectAllListItem.High(PlayerColumns.HeightFor(players.Teams.Length)), View.TitleListItem.Host);
        Listen(Controller.PlayerChoosed, edit.Flip);
        BulkEdit.OfferCancel(Lifetime, View.BtnCancel, GoToReady);
        Listen(players, ShowPlayers);
        Listen(players, edit.UpdateButtonsState);
        EnableTopControls(false);
        // search and order stay usable, so they have to work
        Controller.StateMachine.Execute<AdminFilterUsersCommand>();
        ShowPlayers();
    }

    protected override void OnPlayerViewCreated(AdminPlayerListItem row, PlayerProxy player) => BulkEdit.MakeSelectable(player);
}
