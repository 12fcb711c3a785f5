using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameCreationLayout
{
    private const float LineHeight = 144, ActionWidth = 320;

    [Scene("GameCreation")]
    private static SceneObject GameCreation()
    {
        var (categories, decks, types) = (Choice().Large(), Choice(Icon.Deck).Large(), Choice().Large());
        var time = Label("", TextStyle.DisplayM).Centered().ShrinkTo(TextStyle.DisplayS);
        var clock = Middle(Sign(Icon.Clock, Measure.IconXl, Theme.Outline), Gap(Space.M), time);
        var form = Column(Space.L,
            Row(Space.M, Captioned("Category", categories).FillWidth(), Captioned("Players from", decks).FillWidth()),
            Captioned("Game type", types),
            clock.Hidden());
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
            GameTimeClock = clock,
        };
        view.BtnCreate.Interactable = false;
        return Screen<GameCreationSceneController>(c => c.View = view,
            ArenaHeader("Create new game", view.BtnBack),
            Layers(form, offline.Hidden()).With(tabs).FillHeight(),
            BottomBar(Spacer(), view.BtnCreate.Wide(ActionWidth))).With(view);
    }

    private static Dropdown Large(this Dropdown choice)
    {
        choice.LineHeight = LineHeight;
        return choice.High(Measure.ControlL);
    }
}
