/*
 * Builds one scoreboard row and exposes its texts for the owner to fill. The constructor lays out
 * everything once; ShowTeam and ShowType then change only colours, the type line and the name's
 * style, so they can be called again for another player.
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
        Avatar = Avatar(Height, 0);
        Nickname = Title("");
        Type = Caption("").Hidden();
        // Fixed widths keep each figure in the same column from row to row, however many digits it
        // has; the name takes the width that is left.
        var kills = Value("K:", 112, out var k);
        var deaths = Value("D:", 112, out var d);
        var accuracy = Value("A:", 176, out var a);
        (Kills, Deaths, Accuracy) = (k, d, a);
        Score = Display("").Centered();
        ScorePlate = Layers(Score).Add(new Image { RaycastTarget = false }).Wide(208).High(Height);
        Root = Row(Space.M, Avatar, Column(0, Nickname, Type).FillWidth(), kills, deaths, accuracy, ScorePlate)
            .With(new Image { Color = Theme.Surface1, Corner = Corner.Tab })
            .With(new Clip { Corner = Corner.Tab })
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

    /// <summary>
    /// The ink follows the plate's luminance, not its opacity. Red at 176, 53, 27 comes to about
    /// 0.12, under the limit of 0.2, so the score is white; on a white plate it is dark.
    /// </summary>
    public void ShowTeam(Color color)
    {
        ScorePlate.Color = color;
        Score.Color = TeamColors.InkOn(color);
    }

    /// <summary>What the player plays; the name gives way to it.</summary>
    public void ShowType(string type)
    {
        Type.Value = type;
        Type.Host.Active = type.Length > 0;
        // An empty type brings back the Title style that the constructor gave the name.
        Nickname.Style = type.Length > 0 ? TextStyle.Heading : TextStyle.Title;
    }

    private static SceneObject Value(string letter, float width, out Text number)
    {
        number = Label("", NumberStyle);
        return Row(Space.Xs, Label(letter, LetterStyle, Theme.Text2), number).Wide(width);
    }
}
