/*
 * Builds the scene of the pre-game screen and keeps in the view each part that
 * PregameScreenInitState fills or switches later. PregameScreen stacks the heading, the banners,
 * the facts and the waiting note. Banners makes a line from copies of Banner and puts a Versus
 * disc before each one but the first. The two lines lie over each other in one layer and start
 * hidden, as the number of teams decides which one is seen.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;
using static Zorvex.CorranCustomer.UI.ScoreboardKit;

namespace Zorvex.CorranCustomer.UI;

internal static class PregameScreenLayout
{
    private const float BannerHeight = 740, BannerGap = Space.L, FactHeight = 168, ObjectiveMargin = 280;

    /// <summary>How far the corners of a banner lean out of its rectangle.</summary>
    private const float Overhang = BannerHeight * SlantPlate.Lean / 2;
    private static readonly TextStyle ObjectiveStyle = new(56, 72, 500);

    /// <summary>
    /// Wide serves one or two teams, Narrow up to MostTeams. Six shirts of 320 would take 1920
    /// across before any margin or gap, six of 208 take 1248.
    /// </summary>
    private static readonly BannerSizes
        Wide = new(Shirt: 320, Disc: 280, Margin: 128, TextStyle.DisplayM, NamePadding: new Padding(56, Space.M), TextStyle.DisplayM),
        Narrow = new(Shirt: 208, Disc: 136, Margin: Space.M, TextStyle.DisplayS, NamePadding: new Padding(Space.M), new(56, 64, 700));

    [Scene("PregameScreen")]
    private static SceneObject PregameScreen()
    {
        var view = new PregameScreenSceneView();
        view.DescriptionText = Label("", ObjectiveStyle, Theme.MutedText).Centered().Lines(4).ShrinkTo(TextStyle.Body).High(188);
        var heading = Column(Space.M,
            view.TitleText = Label("", TextStyle.DisplayL).Centered().ShrinkTo(TextStyle.DisplayS).High(224),
            Inset(new Padding(ObjectiveMargin, 0), view.DescriptionText));
        var facts = Row(Space.M,
            view.ScorePlate = Fact(Icon.Trophy, Display("SCORE TO WIN:").In(Theme.MutedText), view.ScoreText = Display("")).Hidden(),
            Fact(Icon.Clock, view.TimerText = Display("")));
        // Set before the column below spreads it. The same objects are switched together later, so
        // whatever must stay without a game, such as the back button, has to be kept out of this
        // array.
        view.GameParts =
        [
            heading.Padded(new Padding(Measure.IconButton, 0)),
            Layers(view.OneAndTwoTeams = Banners(2, Wide), view.ThreeAndMoreTeams = Banners(MostTeams, Narrow)).High(BannerHeight),
            facts.Aligned(TextAlignment.Center),
        ];
        view.NoGame = Column(0, Label("Waiting for the game", TextStyle.DisplayL).Centered()).Hidden();
        return Screen<PregameScreenSceneController>(c => c.View = view,
            ShiningSquares(),
            Column(Space.Xxl, [.. view.GameParts, view.NoGame, view.BtnBack = CornerBack()])
                .Padded(new Padding(Space.Xl, 0)).InTheMiddle().EdgeToEdge()).With(view);
    }

    private static SceneObject Fact(Sprite icon, params ReadOnlySpan<SceneObject?> texts) =>
        Row(Space.M, [Sign(icon, 80, Theme.MutedText), .. texts])
            .Padded(new Padding(56, 0))
            .With(new Image { Color = Theme.Control, Corner = Corner.Card, RaycastTarget = false })
            .High(FactHeight);

    private static PregameScreenSubview Banners(int count, BannerSizes sizes)
    {
        var banners = Several(count, () => Banner(sizes));
        // Six banners have five gaps, so the first gets no disc. Each disc is a child of the
        // banner after its gap and vanishes with it: three teams on the narrow line show two
        // discs.
        foreach (var banner in banners.Skip(1)) Versus(sizes).SetParent(banner.Host);
        // The side padding leaves room for the leaning corners of the outer banners. The names
        // share one size, and go to two lines when a single line would press them below two thirds
        // of their style's size.
        return Row(BannerGap, [.. banners]).Stretched()
            .Padded(new Padding(Overhang, 0))
            .With(new EvenTextSizes([.. banners.Select(static banner => banner.Title)]) { WrapsBelow = sizes.Name.Size * 2 / 3 })
            .Hidden()
            .Add(new PregameScreenSubview { TeamsBanners = banners });
    }

    private static TeamBanner Banner(BannerSizes sizes)
    {
        // The colours are left open here, since TeamBanner.Show sets them: the team's colour for
        // the banner and the name, and the ink that goes on it for the shirt and the plate behind
        // the name.
        var banner = new TeamBanner
        {
            Banner = new SlantPlate { Corner = Corner.PopUp, IsLeaning = true },
            Shirt = Sign(Icon.Team, sizes.Shirt),
            TitlePlate = new Image { Corner = Corner.Control, RaycastTarget = false },
            Title = Label("", sizes.Name).Centered().ShrinkTo(TextStyle.Caption),
        };
        // shirt and name follow the lean: the one stands above the middle, the other below
        const float shift = Overhang / 2;
        // Padding on one side only moves the centred shirt to the right. The name moves to the
        // left, yet its two paddings still add up to twice the margin, 256 on a wide banner, so
        // the lean costs it no width.
        return Column(Space.Huge,
                Row(0, banner.Shirt).Aligned(TextAlignment.Center).Padded(new Padding(shift, 0, 0, 0)),
                Row(0, Inset(sizes.NamePadding, banner.Title).With(banner.TitlePlate))
                    .Aligned(TextAlignment.Center).Padded(new Padding(sizes.Margin - shift, 0, sizes.Margin + shift, 0)))
            .Aligned(VerticalAlignment.Middle).With(banner.Banner).FillWidth().Hidden().Add(banner);
    }

    /// <summary>In the gap before a banner.</summary>
    private static SceneObject Versus(BannerSizes sizes) => Layers(Label("VS", sizes.Versus).Centered())
        .With(new Image { Color = Theme.Background, Corner = Corner.Round, RaycastTarget = false })
        .At(new Vector2(0, 0.5f), new Vector2(-(sizes.Disc + BannerGap) / 2, 0), new Vector2(sizes.Disc));

    private sealed record BannerSizes(float Shirt, float Disc, float Margin, TextStyle Name, Padding NamePadding, TextStyle Versus);
}
