using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using Vorbelkantis.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameCreationLayout
{
    private const float LineHeight = 144;

    [Scene("GameCreation")]
    private static SceneObject GameCreation()
    {
        var (categories, decks, types) = (Choice().Large(), Choice(Icon.Deck).Large(), Choice().Large());
        var time = Display("");
        var form = Column(Space.L,
            Row(Space.M, Captioned("Category", categories).FillWidth(), Captioned("Players from", decks).FillWidth()),
            Captioned("Game type", types));
        var offline = Offline("The games of the arena can not be loaded");
        var tabs = new TabNavigator { Views = [form.Get<LayoutGroup>()!, offline.Get<LayoutGroup>()!] };
        var view = new GameCreationView
        {
            BtnBack = IconButton(Icon.Back),
            BtnCreate = Primary("Create"),
            DrpGameCategories = categories,
            DrpDeckTypes = decks,
            DrpGameTypes = types,
            TabNavigatorCreateGame = tabs,
            TxtGameType = time,
        };
        return Screen<GameCreationSceneController>(c => c.View = view,
            ShellKit.ArenaHeader("Create new game", view.BtnBack),
            Layers(form, offline.Hidden()).With(tabs).FillHeight(),
            BottomBar(Sign(Icon.Clock, Measure.IconM, Theme.Text2), time, Spacer(), view.BtnCreate)).With(view);
    }

    private static Dropdown Large(this Dropdown choice)
    {
        choice.LineHeight = LineHeight;
        return choice.High(Measure.ControlL);
    }
}
