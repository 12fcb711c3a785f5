/*
 * Builds the pop-up in which a player's gun is chosen, from the outside in. The template method
 * makes the view and the controller and assigns the controls to them as it nests them. Guns
 * supplies the scrolling grid with its adapter, and hands Line to that adapter as the factory for
 * grid lines. The texts and gun numbers stay blank here, because the ready state and the renderers
 * fill them once the pop-up runs.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

internal static class IndividualAssignGunPopUpLayout
{
    [Template("PopUps/IndividualAssignGun/IndividualAssignGunPopUp")]
    private static SceneObject IndividualAssignGunPopUp()
    {
        var view = new IndividualAssignGunPopUpView();
        var popUp = new IndividualAssignGunPopUpController { View = view };
        return PopUp(Sheet(
            view.Lable = Title("").ShrinkTo(TextStyle.Body),
            popUp.CloseButton = IconButton(Icon.Close),
            Column(Space.S,
                GunStrip(
                    Captioned("Current gun", view.CurrentGun = LargeGunCard()).FillWidth(),
                    view.ChangeToLable = Row(Space.Huge,
                        Sign(Icon.ChevronRight, 72, Theme.MutedText),
                        Captioned("Change to", view.NewGun = LargeGunCard())).FillWidth(1.3f).Hidden()),
                Row(0, view.ShowOnlyConnectedToggle = Checkbox("Show only connected")),
                view.ScrollRectAdapter = Guns()),
            view.ButtonAssign = Primary("Assign").Wide(312))).With(view).With(popUp);
    }

    /// <summary>
    /// The adapter is added to the grid's own host, and the "No guns" sign is laid over that same
    /// host. The sign starts hidden; the adapter shows it when it is given no armory at all.
    /// </summary>
    private static IndividualAssignGunScrollRectAdapter Guns()
    {
        var grid = new RecyclingGrid { CellSize = new Vector2(GunCell.Width, GunCell.Height), CellSpacing = Space.M, Spacing = Space.M };
        Scrolling(grid, new SceneObject("lines"));
        var nothing = Empty(Icon.Gun, "No guns").Hidden().Over();
        nothing.SetParent(grid.Host);
        return grid.Host.Add(new IndividualAssignGunScrollRectAdapter(grid, Line) { NoGuns = nothing });
    }

    /// <summary>
    /// Each line gets both a header and a holder for cells, since the renderer can be bound to an
    /// armory's name or to guns and only switches the header on or off.
    /// </summary>
    private static IndividualAssignArmoryRenderer Line()
    {
        var (color, name, none) = (Lamp(Color.Black, 44), Strong(""), Caption("No free guns"));
        color.Corner = 14;
        // The height is the constant that the adapter also reports as the size of a header line,
        // so the two have to stay equal.
        var header = Row(Space.S, color, name, none).High(IndividualAssignArmoryRenderer.HeaderHeight).Aligned(VerticalAlignment.Bottom);
        var cells = new SceneObject("guns");
        return new IndividualAssignArmoryRenderer(Column(0, header, cells), cells)
        {
            Header = header,
            GroupImage = color,
            ArmoryName = name,
            NoFreeGuns = none,
        };
    }
}
