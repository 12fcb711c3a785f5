using System;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    private static readonly TextStyle TeamName = new(34, 44, 700);
    private static readonly TextStyle NarrowTeamName = new(32, 40, 600, -0.04f);

    /// <summary>As high as its figures, which then stand level with what is beside them.</summary>
    private static readonly TextStyle LiveScore = TextStyle.DisplayXL with { LineHeight = 262 };
    private static readonly Color DimInk = Color.Hex("#DCE3EA");

    /// <summary>
    /// Puts a player into a team. The opacity of its group tells how the player stands to the team: 1 is in it, less is not,
    /// 0 hides the button.
    /// </summary>
    public static Button TeamButton(string name = "", Color color = default, bool isNarrow = false)
    {
        var (shirt, text) = (Sign(Icon.Team, 52), Label(name, TeamName).Centered());
        var plate = new Image { Corner = Corner.Tab };
        var group = new CanvasGroup();
        var look = new ControlLook { IsChosen = () => group.Alpha >= 1, ReadsOpacity = true, Rules = true };
        look.Paint(TeamLook(color), plate, shirt, text);
        return new SceneObject("team", shirt, text)
            .With(plate)
            .With(group)
            .With(new VerticalLayoutGroup { Alignment = TextAlignment.Center, VerticalAlignment = VerticalAlignment.Middle })
            .With(look)
            .Add(new Button { TargetGraphic = plate, Label = text, Sign = shirt })
            .Narrow(isNarrow);
    }

    /// <summary>Gives the button of a team to another one.</summary>
    public static void ShowTeam(this Button button, string name, Color color)
    {
        button.Label!.Value = name;
        button.Image!.Color = color;
        button.Host.Get<ControlLook>()!.Look = TeamLook(color);
    }

    /// <summary>Fits the name into a button for a game of many teams.</summary>
    public static Button Narrow(this Button button, bool isNarrow)
    {
        button.Label!.Style = isNarrow ? NarrowTeamName : TeamName;
        return button;
    }

    private static Look TeamLook(Color color) => new(new Paint(Color.Lerp(Theme.Panel, color, 0.3f), DimInk))
    {
        Chosen = new Paint(color, TeamColors.InkOn(color), Color.White, 5),
        Pressed = new Paint(Color.Lerp(Theme.Panel, color, 0.6f), Color.White),
    };

    /// <summary>A team's name and score over a scoreboard.</summary>
    public static SceneObject TeamBox(Color color, out Text name, out Text score)
    {
        var ink = TeamColors.InkOn(color);
        name = Display("").In(ink).Lines(2).ShrinkTo(TextStyle.Caption).FillWidth();
        score = Label("", TextStyle.DisplayL, ink).ToTheRight().ShrinkTo(TextStyle.DisplayS);
        // the name has all that the score leaves, and a long score gives way before the name is down to a word
        name.Host.Get<LayoutElement>()!.MinWidth = 320;
        return new SceneObject("team box", name, score)
            .With(new Image { Color = color, Corner = Corner.Card })
            .With(new HorizontalLayoutGroup { Padding = new Padding(Space.Xl, Space.S), Spacing = Space.M, ExpandHeight = true })
            .High(224);
    }

    /// <summary>
    /// A team in a running game: name, score and a place to change the score, and marks beside the name. A low plate has all in one line.
    /// </summary>
    public static SceneObject TeamPlate(Color color, out Text name, out Text score, SceneObject? change = null, bool isLow = false,
        params ReadOnlySpan<SceneObject?> marks)
    {
        var ink = TeamColors.InkOn(color);
        name = Display("").In(ink).Lines(2);
        score = Label("", isLow ? TextStyle.DisplayL : LiveScore, ink).ShrinkTo(isLow ? TextStyle.DisplayS : TextStyle.DisplayL);
        var plate = isLow
            ? Row(Space.L, [.. marks, name.FillWidth(2), score.ToTheRight().FillWidth(2), change])
            : Column(0,
                Row(Space.L, [name.FillWidth(), .. marks]),
                Spacer(),
                Row(Space.L, score.FillWidth(), change).Aligned(VerticalAlignment.Bottom));
        return plate.Padded(new Padding(56, isLow ? Space.M : Space.Xl))
            .With(new Image { Color = color, Corner = Corner.PopUp }).FillHeight().Named("team plate");
    }

    /// <summary>A field for a score on the plate of a team; <see cref="ShowOn"/> gives it the team's colour.</summary>
    public static InputField ScoreField()
    {
        // penalties take a score below zero, and only this kind has the minus sign
        var field = Field("", ContentKind.Decimal);
        field.Check = static (_, _, typed) => char.IsAsciiDigit(typed) || typed == '-' ? typed : '\0';
        (field.Line!.Style, field.SelectsWhole) = (TextStyle.Title, true);
        Sign(Icon.Edit).Host.SetParent(field.Host);
        // six digits have room
        field.Host.Padded(new Padding(Space.M, 0, Space.S, 0)).Get<HorizontalLayoutGroup>()!.Spacing = Space.Xs;
        return field.Wide(336).High(Measure.ControlL);
    }

    public static void ShowOn(this InputField field, Color team)
    {
        var fill = Color.Lerp(team, Color.Black, 0.62f);
        var normal = new Paint(fill, Color.White, TeamColors.InkOn(team), 3);
        var edited = normal with { OutlineWidth = 8 };
        field.Host.Get<ControlLook>()!.Look = new Look(normal) { Focused = edited, Pressed = edited, HasRing = false };
    }
}
