using System;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Atlas;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    public static ExtendedButton Extended(this Button button) => button.Host.Add<ExtendedButton>();

    public static ButtonWithId WithId(this Button button, int id) => button.Host.Add(new ButtonWithId { Id = id, Button = button });

    /// <summary>A switch for a setting; its name beside it greys with it.</summary>
    public static ToogleButton OnOff(Text? name = null)
    {
        var parts = Switch();
        return parts.Host.Add(new ToogleButton { Switch = parts, SecondLabel = name });
    }

    /// <summary>A switch whose owner decides whether it turns, drawn as one picture.</summary>
    public static ToggleSpriteSwaper PictureSwitch()
    {
        var atlas = new Atlas { SpriteList = [.. SwitchPictures.Whole] };
        var picture = new ExtendedImage { Atlas = atlas };
        var swaper = new ToggleSpriteSwaper { ImgOfButton = picture };
        new SceneObject("switch").With(new Image()).With(atlas).With(picture).With(new Button()).With(swaper)
            .Wide(SwitchWidth).High(SwitchHeight);
        swaper.UpdateView();
        return swaper;
    }

    /// <summary>Two boxes that tick every entry of a list, or none.</summary>
    public static ToggleListSelectionComponent AllOrNone()
    {
        var view = new ToggleListSelectionComponent();
        return Row(Space.Xl,
            view.AllToggle = Checkbox<ExtendedToggle>("All"),
            view.NoneToggle = Checkbox<ExtendedToggle>("None")).Add(view);
    }

    /// <summary>A tab for each deck.</summary>
    public static OnDeckTabsComponent DeckTabs()
    {
        var tabs = OnDeckExtensions.OnDeckMap.Select(static deck => DeckTab(deck.Key).WithId((int)deck.Value)).ToArray();
        return Tabs(Array.ConvertAll(tabs, static tab => tab.Host)).Add(new OnDeckTabsComponent { Buttons = tabs });
    }

    private static TabButton DeckTab(string name)
    {
        var tab = Tab(name, Icon.Deck);
        var look = tab.Host.Get<ControlLook>()!;
        // the chosen tab cannot be pressed, but that is no reason to fade it
        tab.LookChanged += () => look.Posed = tab.IsChosen ? ControlState.Normal : null;
        return tab;
    }

    /// <summary>The place for a text about what went wrong, up to three lines.</summary>
    public static FaultText FaultLine(bool isCentered = false)
    {
        var content = Fault("", out var label).Hidden();
        if (isCentered)
        {
            label.Host.Get<LayoutElement>()!.FlexibleWidth = -1;
            label.Host.Get<LayoutElement>()!.PreferredWidth = -1;
            content.Aligned(TextAlignment.Center);
        }
        var place = Layers(content);
        place.Add(new LayoutElement { MinHeight = 56 });
        return place.Add(new FaultText { Label = label, Content = content });
    }
}
