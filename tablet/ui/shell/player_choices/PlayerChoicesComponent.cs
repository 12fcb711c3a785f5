using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>
/// The gun, the deck and the package of one player, in the pop-ups that edit him. It only remembers what the operator chooses; what he
/// has not touched follows the player's record.
/// </summary>
public sealed class PlayerChoicesComponent : TrvComponent
{
    private PlayerProxyWithUpsells _player = null!;
    private List<int?> _assignedGunIds = [];
    private List<int> _unassignedGunIds = [];
    private bool _isPackageChosen;

    public GunIdComponent Gun { get; set; } = null!;
    public Button ButtonAssignGun { get; set; } = null!;

    /// <summary>The tabs with their caption.</summary>
    public SceneObject OnDeckTabsContainer { get; set; } = null!;
    public OnDeckTabsComponent OnDeckTabs { get; set; } = null!;

    /// <summary>The chooser with its caption.</summary>
    public SceneObject UpsellsSelectionView { get; set; } = null!;
    public SelectUpsellPackageComponent UpsellSelectionComponent { get; set; } = null!;

    /// <summary>Null until a tab is pressed.</summary>
    public int? SelectedDeck { get; private set; }

    public int? UpsellPackageId => _isPackageChosen ? UpsellSelectionComponent.SelectedPackageId : _player.UpsellPackageId;
    public bool UpsellPackageChanged => UpsellPackageId != _player.UpsellPackageId;

    /// <summary>The latest choice of a gun; the one that the player has is no change.</summary>
    public IndividualAssignGunPopUpResult AssignGunResult { get; private set; } = new(false, null);
    public int? GunId => AssignGunResult.GunAssignmentChanged ? AssignGunResult.SelectedGunId : _player.GunId;

    /// <summary>To be called once, at the start of the pop-up.</summary>
    /// <param name="player">Is not changed here.</param>
    /// <param name="assignedGunIds">Promised to players by edits that are not applied yet.</param>
    /// <param name="unassignedGunIds">Taken from players by such edits.</param>
    /// <param name="playerIsAddedAndApplied">A player whom the arena does not know to be there can have no gun.</param>
    public void Init(PlayerProxyWithUpsells player, List<int?> assignedGunIds, List<int> unassignedGunIds, bool playerIsAddedAndApplied)
    {
        (_player, _assignedGunIds, _unassignedGunIds) = (player, [.. assignedGunIds], [.. unassignedGunIds]);
        Gun.ArmoriesService = AppController.Instance.Admin.ArmoriesService;
        Gun.NoGunLabel.Get<Text>()!.Value = playerIsAddedAndApplied ? "No Gun" : "Not Available";
        ButtonAssignGun.Interactable = playerIsAddedAndApplied;
        UpsellSelectionComponent.PlayerId = player.Id;
        Listen(ButtonAssignGun.Clicked, ChooseGun);
        Listen(OnDeckTabs.ButtonClicked, OnDeckChosen);
        Listen(UpsellSelectionComponent.UpsellPackageSelected, OnPackageChosen);
        Listen(player, Show);
        Lifetime.ForgetGunsHandedOut(_unassignedGunIds);
        Show();
    }

    /// <summary>Takes back the choice of a gun that another player has got meanwhile, and tells which.</summary>
    public int? WithdrawLostGun()
    {
        var armories = AppController.Instance.Admin.ArmoriesService;
        if (GunId is not { } gunId || gunId == _player.GunId || armories.GetGunById(gunId) is not { Assigned: true }) return null;
        AssignGunResult = new(false, null);
        Show();
        return gunId;
    }

    /// <summary>Raises, in this order, the signals of what the operator has chosen.</summary>
    public void Report(
        Signal<PlayerProxyWithUpsells, int> deckSelected,
        Signal<PlayerProxyWithUpsells, int?> packageChanged,
        Signal<PlayerProxyWithUpsells, int?> gunChanged)
    {
        if (SelectedDeck is { } deckId) deckSelected.Raise(_player, deckId);
        if (UpsellPackageChanged) packageChanged.Raise(_player, UpsellPackageId);
        if (AssignGunResult.GunAssignmentChanged) gunChanged.Raise(_player, GunId);
    }

    private void Show()
    {
        if ((SelectedDeck ?? _player.DeckId) is { } deckId) OnDeckTabs.SelectTab(deckId);
        UpsellSelectionComponent.SelectedPackageId = UpsellPackageId;
        Gun.GunId = GunId;
        Gun.Redraw();
    }

    private void OnDeckChosen(int deckId)
    {
        SelectedDeck = deckId;
        Show();
    }

    // the arena may yet give the package another id
    private void OnPackageChosen() => _isPackageChosen = true;

    private void ChooseGun()
    {
        var player = new IndividualAssignGunPopUpPlayerInfo(_player.Nickname, GunId);
        // the one he has stays his to choose, also once another was chosen
        List<int?> promised = [.. _assignedGunIds.Where(id => id != _player.GunId)];
        List<int> freed = _player.GunId is { } ownId ? [.. _unassignedGunIds, ownId] : _unassignedGunIds;
        var popUp = Open<IndividualAssignGunPopUpController>(
            null, new IndividualAssignGunPopUpController.Params(player, promised, freed));
        Listen(popUp.PlayersGunAssignmentChanged, OnGunChosen);
    }

    private void OnGunChosen(IndividualAssignGunPopUpResult choice)
    {
        if (!choice.GunAssignmentChanged) return;
        AssignGunResult = choice with { GunAssignmentChanged = choice.SelectedGunId != _player.GunId };
        Show();
    }
}
