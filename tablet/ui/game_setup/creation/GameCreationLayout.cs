/*
 * Builds the scene for creating a game: a form of three choice cards and an offline notice lie in
 * the same layer, and a TabNavigator switches between them. Each control is stored in the
 * GameCreationView as the tree is built, and through it the states and the view reach the controls
 * later.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameCreationLayout
{
    private const float LineHeight = 144, ActionWidth = 320, FilterHeight = 216, GameTypeHeight = 344;

    [Scene("GameCreation")]
    private static SceneObject GameCreation()
    {
        var view = new GameCreationView();
        var form = Column(Space.M,
            ChoiceCard(Icon.Folder, "Category", view.DrpGameCategories = Menu(FilterHeight, TextStyle.DisplayS)),
            ChoiceCard(Icon.Flag, "Game type",
                view.DrpGameTypes = Menu(GameTypeHeight, TextStyle.DisplayM),
                view.GameTimeClock = Middle(
                    Gap(Space.M),
                    Sign(Icon.Clock, Measure.IconXl, Theme.Accent),
                    view.TxtGameType = Display("").Centered()).Hidden()).FillHeight(),
            ChoiceCard(Icon.Deck, "Players from",
                view.DrpDeckTypes = Menu(FilterHeight, TextStyle.DisplayS),
                Gap(Space.M),
                view.TxtDeckHint = Body("").In(Theme.MutedText).Centered().High(TextStyle.Body.LineHeight)))
            .Padded(new Padding(0, 0, 0, Space.M));
        var offline = Offline("The games of the arena can not be loaded").Hidden();
        // The order is that of Form = 0 and Offline = 1 in GameCreationInitState, which selects a
        // tab by its index.
        view.TabNavigatorCreateGame = new TabNavigator { Views = [form.Get<LayoutGroup>()!, offline.Get<LayoutGroup>()!] };
        // Create begins disabled and is enabled by the view once its model has a game type.
        return Screen<GameCreationSceneController>(c => c.View = view,
            ArenaHeader("Create new game", view.BtnBack = IconButton(Icon.Back)),
            Layers(form, offline).With(view.TabNavigatorCreateGame).FillHeight(),
            BottomBar(Spacer(), view.BtnCreate = Primary("Create").Wide(ActionWidth).Disabled())).With(view);
    }

    /// <summary>
    /// The chosen entry may take two lines, while the entries of the opened list get their own
    /// height and style.
    /// </summary>
    private static Dropdown Menu(float height, TextStyle style)
    {
        var choice = LargeChoice(height, style, smallest: TextStyle.Title);
        choice.Label!.Lines(2);
        (choice.LineHeight, choice.LineStyle) = (LineHeight, TextStyle.Heading);
        return choice;
    }
}
