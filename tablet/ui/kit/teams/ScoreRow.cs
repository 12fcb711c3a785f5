/*
 * Builds a player's line once, in the constructor, and exposes its texts and images for callers to
 * fill directly. ShowTeam and ShowType handle the changes in which several parts have to move
 * together.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

/// <summary>A player on a scoreboard: picture, name, what was done, and the score on the team's colour.</summary>
public sealed class ScoreRow
{
    public const float Height = 118;
    private static readonly TextStyle LetterStyle = new(48, 60, 500), NumberStyle = new(48, 60, 600);

    public ScoreRow()
    {
        Avatar = Avatar(Height, Corner.Tab);
        Nickname = Title("").ShrinkTo(TextStyle.Caption);
        Type = Caption("").Hidden();
        // Each call returns the whole cell for the row and hands out only its number text; the
        // locals are needed because a property can't be an out argument.
        var kills = Value("K:", 128, out var k);
        var deaths = Value("D:", 128, out var d);
        var accuracy = Value("A:", 208, out var a);
        (Kills, Deaths, Accuracy) = (k, d, a);
        Score = Display("").Centered().ShrinkTo(TextStyle.Caption);
        ScorePlate = Inset(new Padding(Space.S, 0), Score.Host)
            .Add(new Image { Sprite = CardEnds.Right(Corner.Tab), Color = Theme.Panel, RaycastTarget = false }).Wide(208).High(Height);
        // The names take the width that the fixed cells leave: the figures use 128 + 128 + 208 =
        // 464 and the score plate 208.
        var names = Inset(new Padding(0, Space.Xs), Column(0, Nickname.FillHeight(), Type)).FillWidth().High(Height);
        Root = Row(Space.S, Avatar, names, kills, deaths, accuracy, ScorePlate)
            .With(new Image { Color = Theme.Panel, Corner = Corner.Tab })
            .High(Height);
    }

    public SceneObject Root { get; }
    public Image Avatar { get; }
    public Text Nickname { get; }
    public Text Type { get; }
    public Text Kills { get; }
    public Text Deaths { get; }
    public Text Accuracy { get; }
    public Text Score { get; }
    public Image ScorePlate { get; }

    public void ShowTeam(Color color)
    {
        // Plate and ink change together, so the score stays legible on the new colour.
        ScorePlate.Color = color;
        Score.Color = TeamColors.InkOn(color);
    }

    /// <summary>What the player plays; the name gives way to it.</summary>
    public void ShowType(string type)
    {
        Type.Value = type;
        // An empty type hides its line, which leaves the column's height to the name in the larger
        // style. Null is not allowed, as the length is read.
        Type.Host.Active = type.Length > 0;
        Nickname.Style = type.Length > 0 ? TextStyle.Heading : TextStyle.Title;
    }

    private static SceneObject Value(string letter, float width, out Text number)
    {
        number = Label("", NumberStyle).ShrinkTo(TextStyle.Caption);
        return Row(Space.Xs, Label(letter, LetterStyle, Theme.MutedText), number.FillWidth()).Wide(width);
    }
}
