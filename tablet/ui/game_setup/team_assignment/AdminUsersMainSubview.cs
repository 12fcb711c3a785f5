using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Trevano.Utils;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The roster, what narrows it down, and what can be done with it.</summary>
public sealed class AdminUsersMainSubview : TrvComponent
{
    private const float OtherTabAlpha = 0.6f;

    public required AdminPlayerTitleListItem TitleListItem { get; init; }
    public required TrvDynamicList LstUsers { get; init; }

    /// <summary>In place of a list without rows.</summary>
    public required SceneObject NoPlayers { get; init; }
    public required Text TxtInfoMessage { get; init; }
    public required SceneObject GoWaitPanel { get; init; }
    public required Slider SldrApplyProgress { get; init; }

    public required CanvasGroup TabBtnsPanel { get; init; }

    /// <summary>In the order of <see cref="AdminUsersFilterType"/>.</summary>
    public required ExtendedButton[] TabBtnsFilterUsers { get; init; }

    /// <summary>In the order of <see cref="AdminUsersSortType"/>.</summary>
    public required Dropdown DrpSort { get; init; }
    public required InputField InptSearch { get; init; }
    public required Button AddMoreButton { get; init; }
    public required Button AssignGunButton { get; init; }

    /// <summary>Shares its place with the decks; the object around each is what is shown and hidden.</summary>
    public required Dropdown OrderDropdown { get; init; }
    public required Dropdown OnDeckDropdown { get; init; }

    public required Button BtnBack { get; init; }
    public required Button BtnReady { get; init; }
    public required Button BtnCancel { get; init; }
    public required Button BtnDelete { get; init; }
    public required Button BtnBulkEdit { get; init; }
    public required Button BtnMoveTo { get; init; }
    public required Button BtnUpsells { get; init; }
    public required Button BtnApply { get; init; }

    /// <summary>Marks a tab and shows the controls that go with it.</summary>
    public void ShowTab(AdminUsersFilterType filter)
    {
        for (var i = 0; i < TabBtnsFilterUsers.Length; i++)
            SceneObjectUtils.SetAlpha(TabBtnsFilterUsers[i].Host, i == (int)filter ? 1 : OtherTabAlpha);
        var isOnDeck = filter == AdminUsersFilterType.OnDeck;
        OrderDropdown.Host.Parent!.Active = !isOnDeck;
        OnDeckDropdown.Host.Parent!.Active = AssignGunButton.Host.Active = isOnDeck;
        AddMoreButton.Host.Active = filter != AdminUsersFilterType.InGame;
        // leaves room for the guns beside it
        AddMoreButton.Host.GetInChildren<Text>(includeInactive: true)!.Host.Active = !isOnDeck;
    }
}
