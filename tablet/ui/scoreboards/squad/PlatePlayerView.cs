/*
 * Puts a player's model on the plate that PlatePlayerLayout has built. A change of the model
 * redraws the whole plate in OnModelChanged, which chooses between the figures and empty texts.
 * Paint sets the squad's colour and the ink of the nickname; it touches no text itself, so it has
 * to run before the model is shown for the name to get the right ink.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The plate of a player of the squad.</summary>
[ActivationWithModel]
public sealed class PlatePlayerView : TrvComponentWithModel<PlatePlayerModel>
{
    private const string UnlimitedLives = "∞", NoGunAssigned = "N/A";
    private const float DimmedAlpha = 0.5f;

    public Text Nickname { get; set; } = null!;
    public ProfileImage ProfileImage { get; set; } = null!;
    public SceneObject Rip { get; set; } = null!;
    public Text Health { get; set; } = null!;
    public Text Lives { get; set; } = null!;
    public Text Armor { get; set; } = null!;
    public Text Score { get; set; } = null!;
    public Text Kills { get; set; } = null!;
    public Text Deaths { get; set; } = null!;
    public Text Accuracy { get; set; } = null!;
    public Text WeaponName { get; set; } = null!;
    public Text ClipNumber { get; set; } = null!;
    public Text ClipSize { get; set; } = null!;
    public SceneObject WeaponInfoHolder { get; set; } = null!;

    /// <summary>Dimmed while the player is not alive.</summary>
    public List<Image> HighLitedItems { get; } = [];

    /// <summary>In the squad's colour.</summary>
    public List<Image> ColoredItems { get; } = [];

    private Color Ink { get; set; }

    public void Paint(Color squad)
    {
        // Keeps the alpha, which tells whether the player is active.
        foreach (var image in ColoredItems) image.Color = squad.WithAlpha(image.Color.A);
        Ink = TeamColors.InkOn(squad);
    }

    protected override void OnModelChanged(PlatePlayerModel model)
    {
        Nickname.Value = model.Nickname;
        // The bar behind the name is half transparent for an inactive player, so ink chosen for
        // the full squad colour no longer suits it.
        Nickname.Color = model.IsPlayerActive ? Ink : Theme.Text;
        // The picture is replaced only for another player id, not at each report about the same
        // player.
        if (ProfileImage.Model?.UserGlobalId != model.Id) ProfileImage.Model = new ProfileAvatar(model.Id, model.AvatarUrl);
        foreach (var image in HighLitedItems) image.Color = image.Color.WithAlpha(model.IsPlayerActive ? 1 : DimmedAlpha);
        // A player who has finished or been removed is dimmed too, but without this cover.
        Rip.Active = model.WasPlayerKilled;
        if (model.State == PlayerGameState.Removed) ShowNoFigures();
        else ShowFigures(model);
    }

    private void ShowNoFigures()
    {
        // A removed player has no standing in the game, and the figures of whoever had the plate
        // before must not stay on it.
        Health.Value = Lives.Value = Armor.Value = Score.Value = Kills.Value = Deaths.Value = Accuracy.Value = WeaponName.Value = "";
        WeaponInfoHolder.Active = false;
    }

    private void ShowFigures(PlatePlayerModel model)
    {
        Health.Value = $"{model.Health}";
        Lives.Value = model.IsLiveUnlimited ? UnlimitedLives : $"{model.Lives}";
        // Zero armour leaves the place beside the shield empty.
        Armor.Value = model.Armor == 0 ? "" : $"{model.Armor}";
        (Score.Value, Kills.Value, Deaths.Value) = ($"{model.Score}", $"{model.Kills}", $"{model.Deaths}");
        Accuracy.Value = $"{model.Accuracy}%";
        WeaponName.Value = model.IsWeaponAssigned ? model.WeaponName : NoGunAssigned;
        // Without a weapon "N/A" stands alone, with no clips under or beside it.
        WeaponInfoHolder.Active = model.IsWeaponAssigned;
        (ClipSize.Value, ClipNumber.Value) = (model.ClipSize, model.ClipNumber);
    }
}
