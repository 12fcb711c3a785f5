/*
 * Gives the player tests short ways to the model, rows and pop-up of the players' panel. Each
 * member searches the current stage or scene again, so results follow the screen but need the live
 * game screen to be open.
 */
using System.Linq;
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.GameActive.Components;
using Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

namespace Vorbelkantis.Tests.UI;

/// <summary>Finds what is on the players' panel of the running game.</summary>
internal static class GamePlayers
{
    public static GameUsersModel? Users => ((GameActiveSceneController)UIManager.CurrentSceneController!).Model!.UsersModel;

    /// <summary>
    /// Throws unless exactly one row has this id, so the tab that lists the player must be open.
    /// </summary>
    public static GamePlayerListItem RowOf(int playerId) =>
        Stage.Current.FindAll<GamePlayerListItem>().Single(row => row.Model!.Id == playerId);

    /// <summary>
    /// Sorted by id, not by place on the screen.
    /// </summary>
    public static int[] Listed => [.. Stage.Current.FindAll<GamePlayerListItem>().Select(static row => row.Model!.Id).Order()];

    /// <summary>Null while no player's pop-up is open.</summary>
    public static PlayerStatsPopupView? Stats => Stage.Current.FindAll<PlayerStatsPopupView>().SingleOrDefault();

    public static SceneObject NameOf(int playerId) => RowOf(playerId).playerListItem.txtNickname.Host;

    public static SceneObject BoxOf(int playerId) => RowOf(playerId).playerListItem.goToggleSelect;

    public static SceneObject TeamOf(int playerId, int team) => RowOf(playerId).BtnTeams[team].Host;
}
