/*
 * Builds the dialog for choosing a page and, as a template of its own, the row that the controller
 * creates when the list has none to reuse.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.PopUps.Facebook.Components;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.Facebook;

internal static class SelectFBPagePopUpLayout
{
    [Template("PopUps/Facebook/SelectFBPagePopUp")]
    private static SceneObject SelectFBPagePopUp()
    {
        var popUp = new SelectFBPagePopUpController();
        return PopUp(DialogWith(
            popUp.Scroll = ListLayouts.PagedList(SelectFBPagePopUpController.MostRowsInSight + 1),
            Title("Choose a page"),
            Body("The picture is posted as soon as you tap a page."),
            popUp.CloseButton = Quiet("Cancel"))).With(popUp);
    }

    [Template("PopUps/Facebook/Components/PageComponent")]
    private static SceneObject Page()
    {
        var page = new PageComponent { SelectButton = Secondary("") };
        // The label takes the free width, which leaves the chevron at the far end.
        page.SelectButton.Label!.FillWidth().Alignment = TextAlignment.Left;
        Sign(Icon.ChevronRight).Host.SetParent(page.SelectButton);
        // The controller reports the same RowHeight to the list and sizes the dialog by it, so
        // rows and scrolling agree.
        return Inset(new Padding(0, Space.Xs / 2), page.SelectButton).AsPage(SelectFBPagePopUpController.RowHeight).With(page);
    }
}
