/*
 * Builds the objects of the medals scoreboard and fills a view with the parts that change later.
 * The scene method makes the view first, and the helpers store texts, images and cards in the view
 * or in a card while they build. Slots and cards are made once, in fixed numbers and hidden; the
 * ready state later gives models to as many as the game needs. Each kind of card has its own body,
 * and AsCard puts the common header and background around it.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.ScoreboardKit;

namespace Zorvex.CorranCustomer.UI;

internal static class MedalsScoreboardLayout
{
    /// <summary>
    /// The number of lying cards also sets the border between the layouts: the ready state turns to
    /// upright cards when a game has more teams than this.
    /// </summary>
    private const int MostLyingCards = 2, MostOtherMedals = 7;
    /// <summary>
    /// Card widths are what a card would like to have, not what it must get: seven other medals ask
    /// for 7 × 338 = 2366 units besides the gaps. Both kinds of top card share one height.
    /// </summary>
    private const float WinnerHeight = 212, SlotWidth = 397, SlotHeight = 128, TopHeight = 452, LyingWidth = 1224, UprightWidth = 604;
    private const float OtherWidth = 338, OtherHeight = 664, DiscSize = 72;

    /// <summary>
    /// Ordered from the outer edge towards the winner's name.
    /// </summary>
    private static readonly float[] StarSizes = [64, 96, 136];
    private static readonly TextStyle WinnerStyle = new(160, 176, 700, -0.02f), ScoreStyle = new(112, 120, 700, -0.02f),
        LargeNameStyle = new(104, 120, 700, -0.02f), SmallTitleStyle = new(36, 44, 700), UprightTitleStyle = new(56, 64, 700);

    [Scene("MedalsScoreboard")]
    private static SceneObject MedalsScoreboard()
    {
        // Made before the tree, because the expressions below assign its properties while they
        // build.
        var view = new MedalsScoreboardSceneView();
        var board = Column(Space.M,
            WinnerLine(view),
            Line([.. view.ScoreComponents = Several(MostTeams, ScoreSlot)]).High(SlotHeight),
            Column(Space.M,
                view.FewTeams = TopPlayers(MostLyingCards, LyingCard),
                view.ManyTeams = TopPlayers(MostTeams, UprightCard),
                Line([.. view.OtherMedals = Several(MostOtherMedals, OtherCard)]),
                view.NoMedals = Empty(Icon.Medal, "There are no medals to show").Hidden()).InTheMiddle(),
            view.BackButton = CornerBack());
        // The view goes to the controller and onto the screen itself, which lets the ready state
        // search for cards from the view's host.
        return Screen<MedalsScoreboardSceneController>(c => c.View = view,
            board.Padded(new Padding(Space.Xl, Space.S, Space.Xl, Space.L)).FillHeight().EdgeToEdge()).With(view);
    }

    private static SceneObject WinnerLine(MedalsScoreboardSceneView view)
    {
        // Each side needs stars of its own, since one object cannot stand in two places. The right
        // side is reversed in the row, which gives 64, 96, 136, the name, 136, 96, 64.
        var (left, right) = (Array.ConvertAll(StarSizes, Star), Array.ConvertAll(StarSizes, Star));
        view.StarsImages = [.. left, .. right];
        view.WinnerText = Label("", WinnerStyle).Centered().Lines(2).ShrinkTo(TextStyle.Heading).High(WinnerStyle.LineHeight);
        return Row(Space.M, [.. left, Inset(new Padding(Space.L, 0), view.WinnerText), .. Enumerable.Reverse(right)])
            .Aligned(TextAlignment.Center).Padded(new Padding(Measure.IconButton, 0)).High(WinnerHeight);

        // Hidden until the ready state has a winner line to put between them.
        static Image Star(float size) => Sign(Icon.Star, size).Hidden();
    }

    private static SceneObject Line(params ReadOnlySpan<SceneObject?> parts) => Row(Space.S, parts).Aligned(TextAlignment.Center);

    /// <summary>
    /// The chain ends with Add, which returns the component, so the caller gets the slot and not
    /// the object that carries it.
    /// </summary>
    private static GameMedalTeamScoreComponent ScoreSlot()
    {
        var slot = new GameMedalTeamScoreComponent
        {
            Plate = new Image { Color = Theme.Panel, Corner = Corner.Card, RaycastTarget = false },
            ScoreText = Label("", ScoreStyle).Centered().ShrinkTo(TextStyle.Heading),
        };
        return Inset(new Padding(Space.S, 0), slot.ScoreText).With(slot.Plate).Wide(SlotWidth).High(SlotHeight).Hidden().Add(slot);
    }

    /// <summary>
    /// Makes a hidden row of cards and gives the same cards to the subview, which shows the row
    /// once it has medals. The caller's function decides what kind of card fills it.
    /// </summary>
    private static MedalsScoreboardSubview TopPlayers(int count, Func<GameMedalsItemComponent> makeCard)
    {
        var cards = Several(count, makeCard);
        return Line([.. cards]).Hidden().Add(new MedalsScoreboardSubview { TopPlayersInTeamMedals = cards });
    }

    /// <summary>
    /// Fills the card's parts before AsCard, which puts the finished body under the header and adds
    /// the component.
    /// </summary>
    private static GameMedalsItemComponent LyingCard()
    {
        var card = GlowingCard();
        var texts = Column(0,
            card.Nickname = Label("", LargeNameStyle).ShrinkTo(TextStyle.Title),
            card.Description = Body("").In(Theme.MutedText).Lines(2));
        // The medal and the avatar have fixed sizes, and the texts take the rest: 1224 − 304 − 240
        // = 680 units, less gaps and padding.
        var body = Row(Space.L, Medal(card, 304), Picture(card, 240), texts.FillWidth()).Padded(new Padding(Space.L, 0));
        return AsCard(card, new Vector2(LyingWidth, TopHeight), TextStyle.DisplayS, headerHeight: 96, body);
    }

    /// <summary>
    /// The header, picture line and name take 80 + 232 + 72 = 384 of the 452 units, which leaves 68
    /// for the description and the padding. Raising one of them takes room from the description.
    /// </summary>
    private static GameMedalsItemComponent UprightCard()
    {
        var card = GlowingCard();
        var body = Column(0,
            Line(Medal(card, 200), Picture(card, 144)).High(232),
            card.Nickname = Title("").Centered().ShrinkTo(TextStyle.Body).High(72),
            card.Description = Caption("").Centered()).Padded(new Padding(Space.S, Space.Xs));
        return AsCard(card, new Vector2(UprightWidth, TopHeight), UprightTitleStyle, headerHeight: 80, body);
    }

    /// <summary>
    /// Has no Glow, so AsCard leaves that part out. The fixed heights add up to 80 + 248 + 112 + 64
    /// = 504 of 664, and the description, gaps and padding share the other 160.
    /// </summary>
    private static GameMedalsItemComponent OtherCard()
    {
        var card = new GameMedalsItemComponent();
        var body = Column(Space.Xs,
            Line(Medal(card, 248)),
            Line(Picture(card, 112)),
            card.Nickname = Heading("").Centered().ShrinkTo(TextStyle.Caption).High(64),
            card.Description = Caption("").Centered().Lines(2)).Padded(new Padding(12, Space.M, 12, 0));
        return AsCard(card, new Vector2(OtherWidth, OtherHeight), SmallTitleStyle, headerHeight: 80, body);
    }

    /// <summary>
    /// The Glow has to be set before AsCard, which looks at it to decide whether to build the glow;
    /// its colour comes only with the model.
    /// </summary>
    private static GameMedalsItemComponent GlowingCard() => new() { Glow = new Fade { IsDownwards = true, FullShare = 0 } };

    /// <summary>
    /// Sets the card's Medal, Count and CountDisc together. The disc is a child of the medal's
    /// object, so it keeps its place on the picture at every size, and the card switches it off for
    /// a medal won once.
    /// </summary>
    private static SceneObject Medal(GameMedalsItemComponent card, float size)
    {
        card.Medal = new Image { PreserveAspect = true, RaycastTarget = false };
        card.Count = Label("", TextStyle.Heading, Theme.Background).Centered().ShrinkTo(TextStyle.Caption);
        card.CountDisc = Layers(card.Count)
            .With(new Image { Color = Theme.Primary, Corner = Corner.Round, RaycastTarget = false })
            .At(new Vector2(1, 0.2f), default, new Vector2(DiscSize));
        return new SceneObject("medal", card.CountDisc).With(card.Medal).Wide(size).High(size);
    }

    /// <summary>
    /// The component is added to the object that Avatar builds and kept on the card, which later
    /// gives it the player.
    /// </summary>
    private static ProfileImage Picture(GameMedalsItemComponent card, float size) => card.Avatar = Avatar(size).Host.Add<ProfileImage>();

    /// <summary>
    /// Expects a card whose other parts are already set. The outer object carries the size and the
    /// component, and the face lies inside it.
    /// </summary>
    private static GameMedalsItemComponent AsCard(
        GameMedalsItemComponent card, Vector2 size, TextStyle titleStyle, float headerHeight, SceneObject body)
    {
        card.Title = Label("", titleStyle).Centered().ShrinkTo(TextStyle.Caption);
        card.Header = new Image { Sprite = CardEnds.Top(Corner.Card), RaycastTarget = false };
        // Spans from below the header to just above the rounded bottom corners; a null stands for
        // no glow.
        var glow = card.Glow is { } fade ? new SceneObject("glow").With(fade).Over(top: headerHeight, bottom: Corner.Card) : null;
        var face = Column(0, glow, Inset(new Padding(12, 0), card.Title).With(card.Header).High(headerHeight), body.FillHeight())
            .With(new Image { Color = Theme.Panel, Corner = Corner.Card, RaycastTarget = false })
            .With(card.Face = new CanvasGroup())
            .Over();
        // cards give way to each other when there are many
        return new SceneObject("medal card", face).With(new LayoutElement { PreferredWidth = size.X }).High(size.Y).Hidden().Add(card);
    }
}
