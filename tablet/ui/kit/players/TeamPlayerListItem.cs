/*
 * Binds a player to a row and turns presses into signals that carry that player. OnStart connects
 * the buttons, and OnModelChanged repaints the team buttons, names, gun and package marker from
 * the model. The handlers read Model and Teams at the time of the press, so a row that gets
 * another player needs no new wiring, and one without a player raises nothing. Subclasses say
 * whether packages count and which players still wait to be added.
 */
using System.Linq;
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The base of rows that show a player with a button for each team of the game.</summary>
public abstract class TeamPlayerListItem : ResizedAdminPlayerListItem<PlayerProxyWithUpsells>
{
    /// <summary>The row was pressed beside its buttons.</summary>
    public Signal<PlayerProxyWithUpsells> Clicked { get; } = new();
    public Signal<PlayerProxyWithUpsells, AdminUsersTeam> PlayerTeamChoosed { get; } = new();
    /// <summary>The player was selected, or no longer is.</summary>
    public Signal<PlayerProxyWithUpsells> PlayerChoosed { get; } = new();

    public PlayerListItem playerListItem { get; set; } = null!;
    public Color UpsellsAllowedColor { get; set; } = Color.FromBytes(255, 252, 0);
    public Color UpsellsNotAllowedColor { get; set; } = Color.FromBytes(173, 173, 173, 187);

    /// <summary>Packages count in this game.</summary>
    protected abstract bool AreUpsellsAllowed { get; }

    /// <summary>The operator has added the player, and the arena does not know yet.</summary>
    protected abstract bool IsYetToBeAdded(int playerId);

    protected override void OnStart()
    {
        base.OnStart();
        playerListItem.OnPlayerInfo.Add(() => Tell(Clicked));
        playerListItem.PlayerChoosed.Add(() => Tell(PlayerChoosed));
        playerListItem.flashGunButton.Clicked.Add(OnFlashGunButtonClick);
        for (var i = 0; i < BtnTeams.Length; i++)
        {
            // The lambdas share the loop's variable; without this copy, each of three buttons
            // would ask for place 3.
            var place = i;
            BtnTeams[i].onClick.Add(() => OnBtnTeamClick(place));
        }
    }

    /// <summary>
    /// Takes null as well, unlike OnModelChanged, so an emptied row loses its picture and level
    /// here.
    /// </summary>
    protected override void OnApplyModel(PlayerProxyWithUpsells? model)
    {
        base.OnApplyModel(model);
        playerListItem.ShowProfile(model);
    }

    protected override void OnModelChanged(PlayerProxyWithUpsells model)
    {
        ShowTeamOf(model);
        var hasTeam = !string.IsNullOrEmpty(model.TeamId);
        var team = hasTeam ? Teams?.FirstOrDefault(team => team.Id == model.TeamId) : null;
        // A TeamId that is not among Teams leaves team null and the type's ground clear, though
        // its name can still show.
        playerListItem.UpdateView(
            model,
            isAddedAndApplied: !IsYetToBeAdded(model.Id),
            team is null ? Color.Clear : TeamColors.KnownOrWhite(team.Color),
            showPlayerType: hasTeam && !string.IsNullOrEmpty(model.PlayerTypeName));
        SetUpsellMarkerColor(hasTeam);
    }

    protected override void ApplyTeamToButton(ExtendedButton button, AdminUsersTeam team) => ShowTeam(button, team);

    private void OnFlashGunButtonClick()
    {
        if (Model?.GunId is { } id) CorranGateway.Instance.Arena.MakeSelectedGunFlash(id);
    }

    /// <summary>
    /// Only a player in a team of a game without packages gets the dull colour; one without a team
    /// keeps the bright one.
    /// </summary>
    private void SetUpsellMarkerColor(bool hasTeam) =>
        playerListItem.upsellPackageMarkerImage.Color = hasTeam && !AreUpsellsAllowed ? UpsellsNotAllowedColor : UpsellsAllowedColor;

    private void OnBtnTeamClick(int place)
    {
        if (Model is not null) PlayerTeamChoosed.Raise(Model, Teams![place]);
    }

    private void Tell(Signal<PlayerProxyWithUpsells> signal)
    {
        if (Model is not null) signal.Raise(Model);
    }
}
