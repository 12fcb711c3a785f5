using System;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI.Atlas;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

/// <summary>What stands above lists: tabs, search, order, selection.</summary>
public static class ListKit
{
    private const float OrderWidth = 344;

    /// <summary>A tab for each deck.</summary>
    public static OnDeckTabsComponent DeckTabs()
    {
        var tabs = OnDeckExtensions.OnDeckMap.Select(static deck => DeckTab(deck.Key).WithId((int)deck.Value)).ToArray();
        return Tabs(Array.ConvertAll(tabs, static tab => tab.Host)).Add(new OnDeckTabsComponent { Buttons = tabs });
    }

    private static Button DeckTab(string name)
    {
        var tab = Tab(name, Icon.Deck);
        var look = tab.Host.Get<ControlLook>()!;
        look.IsChosen = () => !tab.Interactable;
        // the chosen tab cannot be pressed, but that is no reason to fade it
        tab.LookChanged += () => look.Posed = tab.Interactable ? null : ControlState.Normal;
        return tab;
    }

    public static SearchControl Search()
    {
        var field = SearchField();
        return field.Host.Add(new SearchControl { SearchInput = field });
    }

    /// <summary>A search field with a choice of orders beside it.</summary>
    public static SearchSortControl SearchAndOrder(params ReadOnlySpan<string> orders)
    {
        var (field, order) = (SearchField(), Choice(orders));
        return Row(Space.M, field.FillWidth(), order.Wide(OrderWidth)).Named("search").Add(new SearchSortControl { SearchInput = field, SortMenu = order });
    }

    /// <summary>Two boxes that tick every entry of a list, or none.</summary>
    public static ToggleListSelectionComponent AllOrNone()
    {
        var (all, none) = (Checkbox<ExtendedToggle>("All"), Checkbox<ExtendedToggle>("None"));
        return Row(Space.Xl, all, none).Add(new ToggleListSelectionComponent { AllToggle = all, NoneToggle = none });
    }

    /// <summary>A switch whose owner decides whether it turns, drawn as one picture.</summary>
    public static ToggleSpriteSwaper PictureSwitch()
    {
        var atlas = new Atlas { SpriteList = [.. SwitchPictures.Whole] };
        var picture = new ExtendedImage { Atlas = atlas };
        var swaper = new ToggleSpriteSwaper { ImgOfButton = picture };
        new SceneObject("switch").With(new Image()).With(atlas).With(picture).With(new Button()).With(swaper)
            .Wide(ShellKit.SwitchWidth).High(ShellKit.SwitchHeight);
        swaper.UpdateView();
        return swaper;
    }
}
