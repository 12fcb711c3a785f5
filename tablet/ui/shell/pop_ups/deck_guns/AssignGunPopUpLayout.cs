/*
 * Builds the sheet for assigning guns and the rows of its list. The template makes view and
 * controller together and fills their properties while the tree is built. Rows are not part of the
 * template: the view gets ArmoryRow as a function and calls it when it runs short.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

internal static class AssignGunPopUpLayout
{
    /// <summary>
    /// RowHeight serves the row and its colour field alike, so the field reaches from top to
    /// bottom.
    /// </summary>
    private const float RowHeight = 208, ColorWidth = 152, CountWidth = 200;

    [Template("PopUps/AssignGun/AssignGunPopUp")]
    private static SceneObject AssignGunPopUp()
    {
        var view = new AssignGunPopUpView { MakeRow = ArmoryRow };
        var popUp = new AssignGunPopUpController { View = view };
        return PopUp(Sheet(
            Title("Assign guns"),
            popUp.CloseButton = IconButton(Icon.Close),
            Layers(view.List = Scroll(12), view.NoArmories = Empty(Icon.Gun, "No armories").Hidden()).Fill(),
            view.Spinner = Spinner(72).Hidden(),
            view.AssignButton = Primary("Assign").Wide(312))).With(view).With(popUp);
    }

    /// <summary>
    /// Gives back the renderer, not the scene object, as the view sets its Model and reaches the
    /// row through Host.
    /// </summary>
    private static ArmoryItemRenderer ArmoryRow()
    {
        var row = new ArmoryItemRenderer();
        // The renderer is added last, when its parts are assigned; its start already listens to
        // the toggle.
        return ListRow(
                row.Background = Middle(row.GunSign = Sign(Icon.Gun, 72)).Wide(ColorWidth).High(RowHeight)
                    .Add(new Image { RaycastTarget = false }),
                row.ToggleSelect = Checkbox(),
                Column(0, row.ArmoryName = Heading(""), row.GunIdsText = Caption("").Lines(2)).FillWidth(),
                Count("Available", row.AvailableGunsCount = Display("")),
                Count("All guns", row.AllGunsCount = Display("")))
            .Padded(new Padding(0, 0, Space.L, 0)).High(RowHeight).With(new Clip { Corner = Corner.Control })
            .Ticks(row.ToggleSelect, Looks.Tile).Add(row);
    }

    private static SceneObject Count(string name, Text number) => Column(0, Caption(name).Centered(), number.Centered()).Wide(CountWidth);
}
