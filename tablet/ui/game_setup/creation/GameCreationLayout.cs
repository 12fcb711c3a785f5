using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class GameCreationLayout
{
    private const float LineHeight = 144, ActionWidth = 320;

    [Scene("GameCreation")]
    private static SceneObject GameCreation()
    {
        var view = new GameCreationView();
        var form = Column(Space.L,
            Row(Space.M,
                Captioned("Category", view.DrpGameCategories = Choice().Large()).FillWidth(),
                Captioned("Players from", view.DrpDeckTypes = Choice(Icon.Deck).Large()).FillWidth()),
            Captioned("Game type", view.DrpGameTypes = Choice().Large()),
            view.GameTimeClock = Middle(
                Sign(Icon.Clock, Measure.IconXl, Theme.Outline),
                Gap(Space.M),
                view.TxtGameType = Label("", TextStyle.DisplayM).Centered().ShrinkTo(TextStyle.DisplayS)).Hidden());
        var offline = Offline("The games of the arena can not be loaded").Hidden();
        view.TabNavigatorCreateGame = new TabNavigator { Views = [form.Get<LayoutGroup>()!, offline.Get<LayoutGroup>()!] };
        return Screen<GameCreationSceneController>(c => c.View = view,
            ArenaHeader("Create new game", view.BtnBack = IconButton(Icon.Back)),
            Layers(form, offline).With(view.TabNavigatorCreateGame).FillHeight(),
            BottomBar(Spacer(), view.BtnCreate = Primary("Create").Wide(ActionWidth).Disabled())).With(view);
    }

    private static Dropdown Large(this Dropdown choice)
    {
        choice.LineHeight = LineHeight;
        return choice.High(Measure.ControlL);
    }
}
