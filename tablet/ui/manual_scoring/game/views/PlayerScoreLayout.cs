/*
 * Builds the ranking: a line of headings above a list whose rows come from Player. Ranking stores
 * the headings and the adapter in the GameView, which later shows, hides and resizes them. Player
 * makes a row with the parts for all modes, and its renderer fills them and picks the visible
 * ones.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using SkiaSharp;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The ranking with its headings, and the fading team colour behind a player's name.</summary>
internal static class PlayerScoreLayout
{
    public const float ScoreWidth = 240;
    /// <summary>
    /// Used by headings and rows alike, which keeps the columns in line.
    /// </summary>
    private const float CardHeight = 176, RowGap = 12, RankWidth = 128, ActionWidth = 200, ActionHeight = 136, Edge = 20;

    /// <summary>
    /// The colour is full over the first fifth of the width and fades to nothing at the right edge:
    /// at a width of 500 the fade runs from 100 to 500. Clamp extends the full colour to the left
    /// of its start.
    /// </summary>
    private static readonly Sprite Fading = new("fading", Vector2.One, static (canvas, size, color) =>
    {
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(size.X * 0.2f, 0), new SKPoint(size.X, 0), [color.ToSkia(), color.WithAlpha(0).ToSkia()], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    });

    /// <summary>
    /// The alpha constant is on a scale of 0 to 255, while WithAlpha takes a fraction.
    /// </summary>
    public static Color BackgroundOf(ColorTypeDto team) => TeamColors.KnownOrWhite(team).WithAlpha(TeamColors.kScoreboardColorAlpha / 255f);

    /// <summary>
    /// Not a raycast target, so taps on the coloured part reach the card.
    /// </summary>
    public static Image Background(SceneObject content) => content.Add(new Image { Sprite = Fading, RaycastTarget = false });

    public static SceneObject Ranking(GameView view)
    {
        // The list needs one fixed height for its rows, gap included: 176 + 12 = 188. Player adds
        // the same gap below the card, so both must change together.
        var (list, nobody) = (List(CardHeight + RowGap), Empty(Icon.Players, "No players").Over().Hidden());
        nobody.SetParent(list.Host);
        view.PlayersScrollRectAdapter =
            list.Host.Add(new ManualScoringGamePlayersScrollRectAdapter { NoPlayers = nobody, Params = new() { ItemTemplate = Player } });
        return Column(Space.S,
            Row(0,
                view.rankHeader = Caption("Rank").Centered().Wide(RankWidth),
                Caption("Player").FillWidth(),
                view.scoreHeader = Caption("Score").Centered().Wide(ScoreWidth),
                Gap(Space.S),
                view.addScoreHeader = Caption("Add score").Centered().Wide(ActionWidth)).Padded(new Padding(0, Space.Xs, Edge, 0)),
            list).Fill();
    }

    private static ManualScoringGamePlayerItemRenderer Player()
    {
        var row = new ManualScoringGamePlayerItemRenderer();
        var name = Title("").Lines(2).ShrinkTo(TextStyle.Body).FillWidth();
        var card = Row(0,
            row.RankText = Display("").In(Theme.MutedText).Centered().ShrinkTo(TextStyle.Caption).Wide(RankWidth),
            row.ProfileImage = Avatar(CardHeight, 0).Host.Add<ProfileImage>(),
            row.Background = Background(Row(0, row.NameText = name).Padded(new Padding(Space.L, 0))).FillWidth().High(CardHeight),
            row.ScoreText = Display("").Centered().ShrinkTo(TextStyle.Caption).Wide(ScoreWidth),
            row.Stepper = ScoreStepper.Make().Hidden(),
            Gap(Space.S),
            row.AddScoreButton = FilledIconButton(Icon.Plus).Named("add score").Wide(ActionWidth).High(ActionHeight),
            row.Toggle = Checkbox().Wide(ActionWidth).Hidden());
        row.Toggle.Host.Aligned(TextAlignment.Center);
        card.Padded(new Padding(0, 0, Edge, 0))
            .With(new Image { Color = Theme.Panel, Corner = Corner.Control })
            .With(new Clip { Corner = Corner.Control });
        // Makes the whole card tick the checkbox; the renderer enables this button in manual win
        // mode.
        row.Card = card.Ticks(row.Toggle, Looks.Row).Get<Button>()!;
        // The renderer sits on the outer object, so its Host covers the card and the gap below it.
        return Inset(new Padding(0, 0, 0, RowGap), card).Add(row);
    }
}
