/*
 * Holds the controls of the pool's main page and the operations that act on several of them.
 * ApplySearchSortTo carries the search text and sort choice into the model, and UpdateTabs shows
 * the filtered decks as tab colours. The page keeps no players itself: the controller fills the
 * rows of LstUsers from the model.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>One deck of the pool, what narrows it down, and what can be done with it.</summary>
public sealed class OnDeckUsersSceneMainSubview : TrvComponent
{
    public static readonly Color SelectedTabColor = Theme.Text, UnselectdTabColor = Theme.MutedText, EmptyTabColor = Theme.Outline;

    private const float LockedTabsAlpha = 0.7f;

    public OnDeckPlayerTitleListItem TitleListItem { get; set; } = null!;
    public SceneObject GoSelectAllListItem { get; set; } = null!;
    public TrvDynamicList LstUsers { get; set; } = null!;

    /// <summary>Over a list without rows.</summary>
    public SceneObject NoPlayers { get; set; } = null!;
    public SceneObject GoWaitPanel { get; set; } = null!;
    public Text TxtInfoMessage { get; set; } = null!;
    public Slider SldrApplyProgress { get; set; } = null!;

    public CanvasGroup TabBarPanel { get; set; } = null!;

    /// <summary>In the order of the decks.</summary>
    public IReadOnlyList<TabButton> OnDeckTabs { get; set; } = [];

    /// <summary>
    /// Pairs decks with tabs by position and keeps the map from the first read on, so OnDeckTabs
    /// must be filled before then. Zip stops at the shorter list, so a deck beyond the last tab
    /// would have no entry.
    /// </summary>
    public IReadOnlyDictionary<OnDeckUsersFilterType, TabButton> OnDeckTabsMap =>
        field ??= OnDeckExtensions.OnDeckMap.Select(static deck => deck.Value).Zip(OnDeckTabs).ToDictionary();

    /// <summary>In the order of <see cref="OnDeckUsersSceneExtentions.OnDeckSortTypes"/>.</summary>
    public Dropdown DrpSort { get; set; } = null!;
    public InputField InptSearch { get; set; } = null!;
    public Button BtnAddMore { get; set; } = null!;
    public Button BtnAssignGun { get; set; } = null!;

    public Button BtnBack { get; set; } = null!;
    public Button BtnCancel { get; set; } = null!;
    public Button BtnBulk { get; set; } = null!;
    public Button BtnMove { get; set; } = null!;
    public Button BtnDelete { get; set; } = null!;
    public Button BtnApply { get; set; } = null!;
    public Button BtnUpsells { get; set; } = null!;

    /// <summary>
    /// Dims and locks the tabs through their canvas group, and the two buttons one by one; search
    /// and sort stay as they are.
    /// </summary>
    public void EnableTopControls(bool isEnabled)
    {
        TabBarPanel.Alpha = isEnabled ? 1 : LockedTabsAlpha;
        TabBarPanel.Interactable = BtnAddMore.Interactable = BtnAssignGun.Interactable = isEnabled;
    }

    public void ScrollToTop()
    {
        var scroll = LstUsers.Host.Get<ScrollView>()!;
        // Comes first, or a scroll still running could carry the list away from the position set
        // next.
        scroll.StopMovement();
        scroll.NormalizedPosition = Vector2.Zero;
    }

    /// <summary>
    /// Both values must be in the model before ApplySearchSort uses them. The dropdown's value is
    /// an index: 1 gives FirstName.
    /// </summary>
    public void ApplySearchSortTo(OnDeckUsersSceneModel model)
    {
        model.FilterName = InptSearch.Value;
        model.SortType = OnDeckUsersSceneExtentions.OnDeckSortTypes[DrpSort.Value].Value;
        model.ApplySearchSort();
    }

    /// <summary>Marks the deck on show, and the decks in which the search finds nobody.</summary>
    public void UpdateTabs(OnDeckUsersSceneModel model)
    {
        foreach (var (deck, tab) in OnDeckTabsMap)
        {
            tab.IsChosen = deck == model.OnDeckFilterType;
            // The deck on show keeps the selected colour even when its list is empty.
            tab.Sign!.Color = tab.IsChosen ? SelectedTabColor
                : model.DeckToFilteredPlayers[deck].Count == 0 ? EmptyTabColor
                : UnselectdTabColor;
        }
    }
}
