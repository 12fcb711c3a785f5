using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.GameActive.Components;

/// <summary>A player of the running game, or one of the pool who could still join it.</summary>
public sealed class GamePlayerListItem : TeamPlayerListItem
{
    private const float LockedAlpha = 0.5f;

    public GameActiveModel? SceneModel { get; set; }

    /// <summary>A row that takes no input is dimmed.</summary>
    public bool Interactable
    {
        get => playerListItem.canvasGroup.Interactable;
        set => (playerListItem.canvasGroup.Interactable, playerListItem.canvasGroup.Alpha) = (value, value ? 1 : LockedAlpha);
    }

    protected override bool AreUpsellsAllowed => SceneModel is not { Game.EnableAllowUpsells: false };

    protected override bool IsYetToBeAdded(int playerId) => SceneModel?.UsersModel?.Result.IsNewcomer(playerId) == true;

    protected override void OnModelChanged(PlayerProxyWithUpsells model)
    {
        base.OnModelChanged(model);
        // the box to tick takes room from the names, and only the player's own team shows beside it
        for (var i = 0; i < Teams?.Length && i < BtnTeams.Length; i++)
            BtnTeams[i].Host.Active = model.IsSelected is null || Teams[i].Id == model.TeamId;
        // a flashing gun would give its player away
        if (model.IsInGameFilter()) playerListItem.flashGunButton.Interactable = false;
    }
}
