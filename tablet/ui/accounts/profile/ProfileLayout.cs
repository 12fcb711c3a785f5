/*
 * Builds the profile scene and stores each control that changes later in a property of its view,
 * through which the states reach it. Profile puts the page together from top to bottom, and the
 * helpers build its cards. Buttons start disabled and notices hidden; the states and the view's
 * model switch them on. The level and statistics cards carry view components of their own, which
 * write the texts when they get a model.
 */
using Engine;
using Engine.UI;
using Velkan.UI.Profile.Components;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class ProfileLayout
{
    private const float PhotoSize = 480;

    [Scene("Profile")]
    private static SceneObject Profile()
    {
        // Created first because the expressions below assign its properties while they build the
        // controls. The controller and the scene share this one instance.
        var view = new ProfileSceneView();
        return Screen<ProfileSceneController>(c => c.View = view,
            ArenaHeader(view.TxtTitle = Title(""), view.BtnBack = IconButton(Icon.Back).Disabled(), hasCoins: false),
            Layers(
                Column(Space.M,
                    Who(view),
                    view.ProfileLevelView = Level(),
                    view.StatsView = Statistics().FillHeight(),
                    Rewards(view).FillHeight(),
                    view.PanelAccountConfirmed = Notice(Theme.Warning, Icon.Warning, "Your account is not confirmed yet"),
                    view.TxtWarning = Notice(Theme.Danger, Icon.Error, "Unable to add you to the waiting list. Please ask the staff"),
                    view.BtnAddToGame = Primary(Icon.Play, "Add to game").ExtraLarge().Disabled())
                    .Padded(new Padding(Space.Xl, Space.L)),
                view.LoadingFader = LoadingCover("Saving your picture...")).FillHeight()).With(view);
    }

    private static SceneObject Who(ProfileSceneView view)
    {
        var photo = OwnPhoto(PhotoSize, out var picture, out var change);
        (view.PlayerIcon, view.BtnPlayerIcon) = (picture.Host.Add<ProfileImage>(), change.Disabled());
        // Takes the size and corner of the picture and becomes a child of its host, so that it
        // covers the picture. It stays hidden until a new photo is chosen.
        view.NewPhoto = Avatar(PhotoSize, picture.Corner).Named("new photo").Over().Hidden();
        view.NewPhoto.Host.SetParent(picture.Host);
        var names = Column(Space.S,
            view.MemberIco = Row(Space.S, Sign(Icon.Crown, Measure.IconM, Theme.MutedText), Strong("Member").In(Theme.MutedText)).Hidden(),
            view.TxtNickName = Label("", TextStyle.DisplayM).ShrinkTo(TextStyle.Title),
            view.TxtFullName = Label("", TextStyle.Title with { Weight = 400 }, Theme.MutedText).ShrinkTo(TextStyle.Caption));
        return Row(Space.Xxl, photo, names.FillWidth()).Padded(new Padding(0, 0, 0, Space.L));
    }

    private static ProfileSceneLevelView Level()
    {
        var view = new ProfileSceneLevelView();
        return Card(Space.S,
            Row(Space.L,
                OnBaseline(Heading("Level").In(Theme.MutedText)),
                view.TxtLevel = Label("0", TextStyle.DisplayL).FillWidth(),
                OnBaseline(view.TxtExperiance = Display("0 xp"))).Aligned(VerticalAlignment.Bottom),
            view.SldrXpProgess = Progress(height: 32)).Padded(new Padding(Space.Xl, Space.L, Space.Xl, Space.Xl)).Add(view);

        // The row is aligned to the bottom, where small text would sit lower than the large level
        // number; the padding below lifts it.
        static SceneObject OnBaseline(Text text) => Inset(new Padding(0, 0, 0, Space.S), text);
    }

    /// <summary>Shows zeros for a player who has not played yet.</summary>
    private static ProfileSceneStatsView Statistics()
    {
        var view = new ProfileSceneStatsView();
        // Two columns give three rows: wins and losses, kills and deaths, ratio and accuracy.
        return Grid(2, Space.M,
            Figure(view.TxtWins = Display("WINS: 0")), Figure(view.TxtLosses = Display("LOSSES: 0")),
            Figure(view.TxtKills = Display("KILLS: 0")), Figure(view.TxtDeaths = Display("DEATHS: 0")),
            Figure(view.TxtKillsToDeath = Display("K/D: 0.00")), Figure(view.TxtAccuracy = Display("ACC: 0%"))).Add(view);

        // The height is that of a DisplayS line even when a long number shrinks the text.
        static SceneObject Figure(Text text) => Card(text.ShrinkTo(TextStyle.Heading).High(TextStyle.DisplayS.LineHeight))
            .Aligned(VerticalAlignment.Middle).FillHeight();
    }

    /// <summary>
    /// Four lines hold the welcome text, which has three line breaks. Rewards are cut at 150
    /// characters before they get here.
    /// </summary>
    private static SceneObject Rewards(ProfileSceneView view) => Card(Row(Space.Xl,
            Sign(Icon.Trophy, Measure.IconL, Theme.Accent),
            view.TxtDescription = Label("", TextStyle.DialogText).Lines(4).FillWidth()))
        .Padded(new Padding(Space.Xl, Space.M)).Aligned(VerticalAlignment.Middle);

    /// <summary>Stays as long as it is true, so it has no button.</summary>
    private static SceneObject Notice(Color color, Sprite icon, string text)
    {
        var notice = Notification(color, icon, text, out var close);
        close.Hidden();
        // The view shows the account notice when its model is set, and ProfileSceneReadyState
        // shows the waiting list notice.
        return notice.Hidden();
    }
}
