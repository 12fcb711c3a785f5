using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The three parts of a <see cref="PlayerChoicesComponent"/>. A pop-up places all and hides what it has no use for.</summary>
public static class PlayerChoicesLayout
{
    public static SceneObject GunPart(this PlayerChoicesComponent choices) =>
        GunStrip(choices.Gun = LargeGunCard().FillWidth(), choices.ButtonAssignGun = Secondary(Icon.Gun, "Assign gun"));

    public static SceneObject DeckPart(this PlayerChoicesComponent choices) =>
        choices.OnDeckTabsContainer = Column(Space.S, Strong("Deck"), choices.OnDeckTabs = DeckTabs());

    /// <summary>Takes the height that is left, and scrolls.</summary>
    public static SceneObject PackagePart(this PlayerChoicesComponent choices) =>
        choices.UpsellsSelectionView = Column(Space.S, Strong("Package"), choices.UpsellSelectionComponent = PackageChoice()).FillHeight();
}
