/*
 * Holds the controls of the add-players panel and switches between loading and lists, and between
 * the two tabs. The layout fills in the properties, and the panel's states then call the Show
 * methods. Each kind of player has a list and a Select all of its own.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The parts of the add-players panel.</summary>
public sealed class AddPlayersComponentView : TrvComponent
{
    /// <summary>
    /// Positions in ViewStack.Views, so they have to follow the order in which the layout fills it.
    /// </summary>
    private const int ListsView = 0, LoadingView = 1;

    public AddPlayersScrollRectAdapter ScrollAdapterVelkan { get; set; } = null!;
    public AddPlayersScrollRectAdapter ScrollAdapterGuests { get; set; } = null!;
    public Button CancelButton { get; set; } = null!;
    public Button AddButton { get; set; } = null!;
    public SceneObject Destination { get; set; } = null!;
    public Text DestinationDeckText { get; set; } = null!;
    public SearchSortControl SearchSortControl { get; set; } = null!;
    public TrvViewStack ViewStack { get; set; } = null!;
    public Toggle SelectAllToggleVelkans { get; set; } = null!;
    public Toggle SelectAllToggleGuests { get; set; } = null!;

    /// <summary>In the order of <see cref="PlayerKindFilterType"/>.</summary>
    public TabButton[] TabBtnsFilterUsers { get; set; } = [];

    public SceneObject PnlAddUsersCount { get; set; } = null!;
    public InputField CountInputField { get; set; } = null!;
    public Button SelectCountButton { get; set; } = null!;

    /// <summary>
    /// Whatever is not Velkan counts as a guest. SelectAllOf and the model's FilteredPlayerModels
    /// split the same way, and must go on doing so, or a toggle would tick rows of another list.
    /// </summary>
    public AddPlayersScrollRectAdapter ListOf(PlayerKind kind) => kind == PlayerKind.Velkan ? ScrollAdapterVelkan : ScrollAdapterGuests;

    public Toggle SelectAllOf(PlayerKind kind) => kind == PlayerKind.Velkan ? SelectAllToggleVelkans : SelectAllToggleGuests;

    public void ShowDestination(string? deck)
    {
        Destination.Active = !string.IsNullOrEmpty(deck);
        DestinationDeckText.Value = deck ?? "";
    }

    /// <summary>Leaves nothing of the last use but its search.</summary>
    public void ShowLoading()
    {
        ViewStack.SelectedIndex = LoadingView;
        AddButton.Interactable = false;
        ScrollAdapterVelkan.Reset();
        ScrollAdapterGuests.Reset();
        // Set silently, because a ValueChanged would pass for the operator unticking the whole
        // tab.
        SelectAllToggleVelkans.SetWithoutNotify(false);
        SelectAllToggleGuests.SetWithoutNotify(false);
    }

    public void ShowLists()
    {
        ViewStack.SelectedIndex = ListsView;
        // Add can be pressed only from here until the next ShowLoading.
        AddButton.Interactable = true;
    }

    public void ShowTab(PlayerKindFilterType tab)
    {
        // The tab's enum value is its place in the array: Velkan 0, Guest 1.
        TabBtnsFilterUsers.Choose((int)tab);
        var isGuests = tab == PlayerKindFilterType.Guest;
        ScrollAdapterVelkan.Host.Active = SelectAllToggleVelkans.Host.Active = !isGuests;
        ScrollAdapterGuests.Host.Active = SelectAllToggleGuests.Host.Active = PnlAddUsersCount.Active = isGuests;
    }
}
