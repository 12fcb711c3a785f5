/*
 * Builds one row of a leaderboard and refills it for whichever player is given. The constructor
 * makes the parts once for a fixed height, and Show changes only their values, their colours and,
 * for another player, the picture. Titles makes the heading line independently of any row, but
 * from the same widths and FigureTitles, which is what keeps the headings above their columns.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A player on a leaderboard: place, picture, name, five figures and the score.</summary>
public sealed class RankingRow
{
    public const float TitlesHeight = 64;

    /// <summary>
    /// The fixed columns take 144 + 5 × 232 + 320 = 1624 across, without gaps and picture; the
    /// nickname gets what is left.
    /// </summary>
    private const float PlaceWidth = 144, FigureWidth = 232, ScoreWidth = 320, LargeFrom = 140, MostDiscSize = 96, MetalBandShare = 0.25f;
    private static readonly Color[] Metals = [Theme.Gold, Theme.Silver, Theme.Bronze];
    /// <summary>
    /// The order is that of the indexes in Show. A new title also needs a value there, or its
    /// column stays empty.
    /// </summary>
    private static readonly string[] FigureTitles = ["Kills", "Deaths", "K/D", "Accuracy %", "Streak"];
    private static readonly TextStyle PlaceStyle = new(56, 64, 700);

    private readonly Image _disc, _plate;
    private readonly Fade _band = new();
    private readonly ProfileImage _avatar;
    private readonly Text _place, _nickname, _score;
    private readonly Text[] _figures;

    public RankingRow(float height)
    {
        // Rows from 140 upwards get the larger styles, lower ones the next smaller pair.
        var (nameStyle, figureStyle) = height >= LargeFrom ? (TextStyle.DisplayS, TextStyle.Title) : (TextStyle.Title, TextStyle.Heading);
        // The disc stops growing at 96 and keeps a distance from the edges of a low row.
        var discSize = Math.Min(MostDiscSize, height - Space.S);
        var picture = Avatar(height, 0);
        _avatar = picture.Host.Add<ProfileImage>();
        // Clear until Show gives it a metal. It stands before the place in the children, so that
        // the number is drawn over it.
        _disc = Plate(Color.Clear, Corner.Round).At(new(0.5f), default, new(discSize));
        _place = Label("", PlaceStyle).Centered().ShrinkTo(TextStyle.Caption).Over(left: Space.Xs, right: Space.Xs);
        _nickname = Label("", nameStyle);
        _figures = ScoreboardKit.Several(
            FigureTitles.Length, () => Label("", figureStyle).Centered().ShrinkTo(TextStyle.Caption).Wide(FigureWidth));
        _score = Display("").Centered().ShrinkTo(TextStyle.Heading);
        _plate = new Image { Sprite = CardEnds.Right(Corner.Tab), RaycastTarget = false };
        // The picture has no title of its own: the Player heading fills the width of picture and
        // nickname together. Any other change of width or order here has to be made in Titles too.
        Root = Row(0,
            [
                new SceneObject("place", _disc, _place).Wide(PlaceWidth).High(height),
                picture,
                Inset(new Padding(Space.L, 0, 0, 0), _nickname).With(_band).FillWidth().High(height),
                .. _figures,
                Gap(Space.M),
                Inset(new Padding(Space.S, 0), _score).With(_plate).Wide(ScoreWidth).High(height),
            ])
            .With(new Image { Color = Theme.Panel, Corner = Corner.Tab, RaycastTarget = false })
            .High(height);
    }

    public SceneObject Root { get; }

    /// <summary>The names of the columns, to stand above the rows.</summary>
    public static SceneObject Titles() => Row(0,
        [
            Caption("Rank").Centered().Wide(PlaceWidth),
            Caption("Player").FillWidth(),
            .. FigureTitles.Select(static title => Caption(title).Centered().Wide(FigureWidth)),
            Gap(Space.M),
            Caption("Score").Centered().Wide(ScoreWidth),
        ]).High(TitlesHeight);

    /// <summary>The row takes the colour of the player's team; without one, the first three take that of their metal.</summary>
    public void Show(PeriodLeaderboardPlayerItemModel player, Color? team = null)
    {
        // Places count from 1 and the array from 0: place 3 takes Metals[2], bronze, while 0 and 4
        // take none. The check must come first, as either would lie outside the array.
        Color? metal = player.Place >= 1 && player.Place <= Metals.Length ? Metals[player.Place - 1] : null;
        (_place.Value, _place.Color) = ($"{player.Place}", metal is null ? Theme.MutedText : Theme.Background);
        _disc.Color = metal ?? Color.Clear;
        // Only another player gets a new picture, so refreshed figures do not start a load.
        if (_avatar.Model?.UserGlobalId != player.Id) _avatar.Model = new ProfileAvatar(player.Id, player.AvatarUrl);
        _nickname.Value = player.Nickname ?? "";
        _figures[0].Value = $"{player.Kills}";
        _figures[1].Value = $"{player.Deaths}";
        // At most two decimals and no trailing zeros: 1.256 is rounded to 1.26, and 2 stays 2.
        _figures[2].Value = $"{player.KillsDeaths:0.##}";
        _figures[3].Value = $"{player.Accuracy:0.##}";
        _figures[4].Value = $"{player.LongestStreak}";
        _score.Value = $"{player.Score}";
        (_band.Color, _plate.Color, _score.Color) = (team, metal) switch
        {
            ({ } color, _) => (Tint(color), Tint(color), Color.White),
            (_, { } color) => (OnPanel(color, MetalBandShare), color, Theme.Background),
            _ => (Theme.Panel, Theme.Raised, Theme.Text),
        };
    }

    /// <summary>
    /// The alpha is turned from 0 to 255 into a share from 0 to 1, and the colour is mixed with the
    /// panel by that share.
    /// </summary>
    private static Color Tint(Color team) => OnPanel(team, TeamColors.kScoreboardColorAlpha / 255f);

    /// <summary>
    /// A share of 0 gives the bare panel and 1 the full colour; the metal band at 0.25 is three
    /// parts panel and one part metal.
    /// </summary>
    private static Color OnPanel(Color color, float share) => Color.Lerp(Theme.Panel, color, share);
}
