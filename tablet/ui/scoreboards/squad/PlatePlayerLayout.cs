/*
 * Builds the scene objects of a plate and gives its PlatePlayerView the parts it will fill later.
 * WidePlate and NarrowPlate each make a view, lay out its figures and pass the blocks to Frame,
 * which stacks them and puts the view on the plate. The small helpers do two things at once: they
 * return a piece of the layout and register it with the view. A sign made without Dimmable, such
 * as the one for ammunition, is therefore not dimmed with the player.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The two forms of a player's plate. In both the picture takes the height that is left.</summary>
internal static class PlatePlayerLayout
{
    private const float RipCoverAlpha = 0.63f;

    private static readonly TextStyle ScoreStyle = new(104, 112, 700, -0.02f);

    /// <summary>
    /// Health, lives and armour share one row here, and the three results stand side by side. The
    /// fixed heights of name, figure rows and score come to 112 + 168 + 132 + 96 + 152 = 660,
    /// before hairlines, gaps and padding; the picture gets the rest.
    /// </summary>
    public static PlatePlayerView WidePlate()
    {
        var view = new PlatePlayerView();
        // The texts are assigned to the view while the tree is being built, so a figure left out
        // of the tree would stay null in the view and fail when the model is shown.
        var figures = Column(Space.S,
            Row(Space.M,
                HealthSign(view, 80),
                view.Health = Figure(TextStyle.DisplayM).FillWidth(),
                Column(Space.Xs, LivesLine(view, TextStyle.Title), ArmorLine(view, TextStyle.Title)).Wide(160)).High(168),
            Hairline(),
            Grid(3, 0, Below("Kills", view.Kills = Figure(TextStyle.DisplayS)), Below("Deaths", view.Deaths = Figure(TextStyle.DisplayS)),
                Below("Accuracy", view.Accuracy = Figure(TextStyle.DisplayS))).High(132),
            Hairline(),
            Row(Space.S, view.WeaponName = Figure(TextStyle.Heading).FillWidth(), Clips(view, TextStyle.Heading)).High(96))
            .Padded(new Padding(36, Space.M, 36, Space.S));
        var score = Row(Space.S, Caption("Score"), view.Score = Figure(ScoreStyle).ToTheRight().FillWidth()).Padded(new Padding(36, 0));
        return Frame(view, Picture(view, skullSize: 192), NameBar(view, TextStyle.DisplayS).High(112), figures, score.High(152));
    }

    /// <summary>
    /// For less width, lives and armour move below the health, and the results become three lines
    /// of 68, together 204. With the name, the other rows and the score that makes 88 + 112 + 72 +
    /// 204 + 120 + 144 = 740, so the picture gives up more height than on the wide plate.
    /// </summary>
    public static PlatePlayerView NarrowPlate()
    {
        var view = new PlatePlayerView();
        var figures = Column(Space.S,
            Row(Space.S, HealthSign(view, Measure.IconM), view.Health = Figure(TextStyle.DisplayS)).Aligned(TextAlignment.Center).High(112),
            Row(Space.M, LivesLine(view, TextStyle.Heading), ArmorLine(view, TextStyle.Heading)).Aligned(TextAlignment.Center).High(72),
            Hairline(),
            Column(0,
                Beside("Kills", view.Kills = Figure(TextStyle.BodyStrong)),
                Beside("Deaths", view.Deaths = Figure(TextStyle.BodyStrong)),
                Beside("Accuracy", view.Accuracy = Figure(TextStyle.BodyStrong))),
            Hairline(),
            Column(0, view.WeaponName = Figure(TextStyle.BodyStrong).Centered(), Clips(view, TextStyle.BodyStrong)).High(120))
            .Padded(new Padding(14, Space.M, 14, Space.S));
        var score = Below("Score", view.Score = Figure(TextStyle.DisplayS)).Padded(new Padding(Space.S, 10));
        return Frame(view, Picture(view, skullSize: 128), NameBar(view, TextStyle.Heading).High(88), figures, score.High(144));
    }

    /// <summary>
    /// The picture alone has no fixed height and stretches. The clip has the same corner as the
    /// panel, so that the square blocks inside do not stick out of the rounded card.
    /// </summary>
    private static PlatePlayerView Frame(
        PlatePlayerView view, SceneObject picture, SceneObject name, SceneObject figures, SceneObject score) =>
        Column(0, picture.FillHeight(), name, figures, score.With(new Image { Color = Theme.Raised, RaycastTarget = false }))
            .With(new Image { Color = Theme.Panel, Corner = Corner.Card, RaycastTarget = false })
            .With(new Clip { Corner = Corner.Card }).Named("plate").Add(view);

    private static SceneObject Picture(PlatePlayerView view, float skullSize)
    {
        var avatar = Avatar(0, 0).Over();
        view.ProfileImage = avatar.Host.Add<ProfileImage>();
        view.HighLitedItems.Add(avatar);
        // Covers the avatar but lets it show through. It starts hidden, and the view turns it on
        // for a killed player.
        view.Rip = Middle(Sign(Icon.Skull, skullSize), Display("RIP").Centered())
            .With(new Image { Color = Theme.Background.WithAlpha(RipCoverAlpha), RaycastTarget = false }).Over().Hidden();
        return new SceneObject("picture", avatar, view.Rip);
    }

    private static SceneObject NameBar(PlatePlayerView view, TextStyle style)
    {
        var bar = new Image { Color = Theme.Raised, RaycastTarget = false };
        // The bar is in both lists: Paint gives it the squad's colour and keeps its alpha, while a
        // change of the model sets its alpha and keeps the colour. Neither undoes the other.
        view.ColoredItems.Add(bar);
        view.HighLitedItems.Add(bar);
        // A long nickname shrinks, but not below size 30.
        view.Nickname = Figure(style).Centered().ShrinkTo(TextStyle.Caption with { Size = 30 });
        return Inset(new Padding(Space.Xs, 0), view.Nickname).With(bar);
    }

    private static Image HealthSign(PlatePlayerView view, float size) => Dimmable(view, Sign(Icon.Medic, size));

    private static SceneObject LivesLine(PlatePlayerView view, TextStyle style) => Signed(view, Icon.Heart, view.Lives = Figure(style));

    private static SceneObject ArmorLine(PlatePlayerView view, TextStyle style) => Signed(view, Icon.Shield, view.Armor = Figure(style));

    /// <summary>
    /// The row takes its height from the text style, not from the text, so it keeps its place when
    /// the figure is empty, as the armour is at zero.
    /// </summary>
    private static SceneObject Signed(PlatePlayerView view, Sprite icon, Text figure) =>
        Row(Space.Xs, Dimmable(view, Sign(icon, Measure.IconS, Theme.MutedText)), figure).High(figure.Style.LineHeight);

    /// <summary>
    /// Reads as bullets, slash, magazines: 30 bullets and 4 magazines give "30 / 4". The row is
    /// kept as a whole in the view, so that without a weapon the icon and the slash vanish together
    /// with the numbers.
    /// </summary>
    private static SceneObject Clips(PlatePlayerView view, TextStyle style) => view.WeaponInfoHolder = Row(Space.Xs,
        Sign(Icon.Ammo, 44, Theme.MutedText),
        view.ClipSize = Label("", style),
        Label("/", style, Theme.MutedText),
        view.ClipNumber = Label("", style, Theme.MutedText)).Aligned(TextAlignment.Center);

    private static SceneObject Below(string caption, Text figure) => Column(0, Caption(caption).Centered(), figure.Centered());

    private static SceneObject Beside(string caption, Text figure) =>
        Row(Space.Xs, Caption(caption), figure.ToTheRight().FillWidth()).High(68);

    private static Text Figure(TextStyle style) => Label("", style).ShrinkTo(TextStyle.Caption);

    /// <summary>
    /// Hands back the same sign, so that it can be registered in the middle of a layout expression.
    /// </summary>
    private static Image Dimmable(PlatePlayerView view, Image sign)
    {
        view.HighLitedItems.Add(sign);
        return sign;
    }
}
