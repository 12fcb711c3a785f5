using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The roster, what narrows it down, and what can be done with it.</summary>
public sealed class AdminUsersMainSubview : TrvComponent
{
    public AdminPlayerTitleListItem TitleListItem { get; set; } = null!;

    /// <summary>Takes the place of the titles during a bulk edit.</summary>
    public SceneObject GoSelectAllListItem { get; set; } = null!;
    public TrvDynamicList LstUsers { get; set; } = null!;

    /// <summary>In place of a list without rows.</summary>
    public SceneObject NoPlayers { get; set; } = null!;
    public Text TxtInfoMessage { get; set; } = null!;
    public SceneObject GoWaitPanel { get; set; } = null!;
    public Slider SldrApplyProgress { get; set; } = null!;

    public CanvasGroup TabBtnsPanel { get; set; } = null!;

    /// <summary>In the order of <see cref="AdminUsersFilterType"/>.</summary>
    public ExtendedButton[] TabBtnsFilterUsers { get; set; } = [];

    /// <summary>In the order of <see cref="AdminUsersSortType"/>.</summary>
    public Dropdown DrpSort { get; set; } = null!;
    public InputField InptSearch { get; set; } = null!;
    public Button AddMoreButton { get; set; } = null!;
    public Button AssignGunButton { get; set; } = null!;

    /// <summary>Shares its place with the decks; the object around each is what is shown and hidden.</summary>
    public Dropdown OrderDropdown { get; set; } = null!;
    public Dropdown OnDeckDropdown { get; set; } = null!;

    public Button BtnBack { get; set; } = null!;
    public Button BtnReady { get; set; } = null!;
    public Button BtnCancel { get; set; } = null!;
    public Button BtnDelete { get; set; } = null!;
    public Button BtnBulkEdit { get; set; } = null!;
    public Button BtnMoveTo { get; set; } = null!;
    public Button BtnUpsells { get; set; } = null!;
    public Button BtnApply { get; set; } = null!;

    /// <summary>Marks a tab and shows the controls that go with it.</summary>
    public void ShowTab(AdminUsersFilterType filter)
    {
        for (var i = 0; i < TabBtnsFilterUsers.Length; i++) TabBtnsFilterUsers[i].Host.Get<TabButton>()!.IsChosen = i == (int)filter;
        var isOnDeck = filter == AdminUsersFilterType.OnDeck;
        OrderDropdown.Host.Parent!.Active = !isOnDeck;
        OnDeckDropdown.Host.Parent!.Active = AssignGunButton.Host.Active = isOnDeck;
        AddMoreButton.Host.Active = filter != AdminUsersFilterType.InGame;
        // leaves room for the guns beside it
        AddMoreButton.Label!.Host.Active = !isOnDeck;
    }
}
