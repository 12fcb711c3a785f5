/*
 * Builds one row of a player list and exposes its widgets, so that the list's owner can fill them
 * and listen to the buttons. The number of teams picks the sizes and, from five teams on, a narrow
 * layout. The constructor makes the widgets first, then Build puts them together under Root.
 * Afterwards HasGun, IsInTeam and ShowType switch the parts that depend on the player. Header
 * takes its sizes from the same table, so its counts match the columns of rows made for as many
 * teams.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.ArenaKit;

namespace Vorbelkantis.UI;

/// <summary>
/// A player in a list: who it is, the gun, and a button for each team. With more teams the rows get lower and show less.
/// </summary>
public sealed class PlayerRow
{
    private readonly record struct Sizes(float Row, float Control, float TeamButton, float Gap);

    /// <summary>
    /// These repeat the byte values of the description colours in CommonColors; a change there does
    /// not reach this row.
    /// </summary>
    private static readonly Color InTeam = Color.FromBytes(45, 179, 255), WithoutTeam = Color.FromBytes(201, 201, 201);
    private static readonly TextStyle LevelStyle = new(34, 44, 700);

    private readonly Sizes _sizes;
    private readonly bool _isNarrow;

    /// <summary>
    /// The order of the teams is the order of the buttons: Teams[i] belongs to teams[i], and the
    /// names and colours are read here once.
    /// </summary>
    public PlayerRow(params IReadOnlyList<(string Name, Color Color)> teams)
    {
        _sizes = For(teams.Count);
        _isNarrow = teams.Count > 4;
        Selection = Checkbox().Hidden();
        // C# passes over a property when a name is called like a method, so this reaches the
        // imported Avatar method. The same goes for GunPlate and Lamp below.
        Avatar = Avatar(_sizes.Control, 0);
        TypeBand = Plate(TeamColors.Red);
        Type = Label("", new TextStyle(34, 44, 600), Color.White).Centered();
        Mark = Plate(InTeam, 5).Wide(10).High(_sizes.Control - 16);
        Nickname = Label("", _isNarrow ? TextStyle.BodyStrong : TextStyle.Heading);
        MemberCrown = Sign(Icon.Crown, 40, Theme.Text2);
        Package = Sign(Icon.Package, 40, Color.FromBytes(255, 252, 0));
        FullName = Caption("");
        Level = Label("", LevelStyle);
        Experience = Progress(12, Theme.Text1).Wide(120);
        ExperienceText = Caption("");
        GunNumber = GunNumberText("");
        GunPlate = GunPlate(Theme.Background);
        Lamp = Lamp(Color.Black);
        NoGun = Caption("No\nGun").Centered().Lines(2);
        Flash = IconButton(Icon.GunFlash).Wide(104).High(120);
        Teams = new Button[teams.Count];
        for (var i = 0; i < Teams.Length; i++)
            Teams[i] = TeamButton(teams[i].Name, teams[i].Color, _isNarrow).Wide(_sizes.TeamButton).High(_sizes.Control);
        Root = Build();
        // Must follow Build, which sets Gun; before that the setter would hit null.
        HasGun = true;
    }

    public SceneObject Root { get; }
    public Toggle Selection { get; }
    public Image Avatar { get; }
    public Image TypeBand { get; }
    public Text Type { get; }
    public Image Mark { get; }
    public Text Nickname { get; }
    public Image MemberCrown { get; }
    public Image Package { get; }
    public Text FullName { get; }
    public Text Level { get; }
    public Slider Experience { get; }
    public Text ExperienceText { get; }
    public Text GunNumber { get; }
    public Image GunPlate { get; }
    public Image Lamp { get; }
    public Text NoGun { get; }
    public Button Flash { get; }
    public Button[] Teams { get; }
    private SceneObject Gun { get; set; } = null!;

    /// <summary>The height that a list gives such a row.</summary>
    public float Height => _sizes.Row;

    /// <summary>
    /// Swaps the gun for the "No Gun" text in the same place, and lets Flash be pressed only when
    /// there is a gun.
    /// </summary>
    public bool HasGun
    {
        set
        {
            Gun.Active = value;
            NoGun.Host.Active = !value;
            Flash.Interactable = value;
        }
    }

    public bool IsInTeam { set => Mark.Color = value ? InTeam : WithoutTeam; }

    /// <summary>What a player of the game plays, on the lower edge of the picture; empty for none.</summary>
    public void ShowType(string type, Color team)
    {
        Type.Value = type;
        TypeBand.Color = team;
        Type.Color = TeamColors.InkOn(team);
        // The band starts hidden and shows only for a type that is not empty, so an empty string
        // also clears an earlier one.
        TypeBand.Host.Active = type.Length > 0;
    }

    /// <summary>Stands above the rows: how many players there are, and over each team's column how many are in it.</summary>
    public static SceneObject Header(int teams, out Text players, out Text[] counts)
    {
        var sizes = For(teams);
        var style = teams > 4 ? TextStyle.Title : TextStyle.DisplayS;
        players = Display("");
        counts = new Text[teams];
        for (var i = 0; i < teams; i++) counts[i] = Label("", style).Centered().Wide(sizes.TeamButton);
        // The inner row repeats the button width and gap of the player rows, which puts counts[i]
        // over the column of Teams[i].
        var header = Row(20, players.FillWidth(), Row(sizes.Gap, [.. System.Array.ConvertAll(counts, static c => c.Host)])).High(sizes.Row);
        header.Get<HorizontalLayoutGroup>()!.Padding = new Padding(20, 0);
        return header.Named("player header");
    }

    /// <summary>
    /// Sizes for a team count; zero and one share those of two, and six or more share the last.
    /// Four buttons take 4 × 160 + 3 × 10 = 670 across, five take 5 × 142 + 4 × 6 = 734.
    /// </summary>
    private static Sizes For(int teams) => teams switch
    {
        <= 2 => new Sizes(250, 180, 232, 10),
        3 => new Sizes(225, 164, 176, 10),
        4 => new Sizes(200, 148, 160, 10),
        5 => new Sizes(175, 132, 142, 6),
        _ => new Sizes(150, 120, 142, 6),
    };

    private SceneObject Build()
    {
        Type.Over().Host.SetParent(TypeBand.Host);
        TypeBand.At(new Vector2(0.5f, 0), default, new Vector2(_sizes.Control, _isNarrow ? 40 : 48)).Hidden();
        var picture = Layers(Avatar, TypeBand).With(new Clip { Corner = Corner.Control }).Wide(_sizes.Control).High(_sizes.Control);

        Gun = Column(0, GunNumber, Row(Space.Xs, GunPlate, Lamp));
        // The fixed size keeps the neighbours in place when the gun and "No Gun" change over.
        var gun = Layers(Gun, NoGun).Wide(112).High(120);
        if (_isNarrow)
        {
            // there is no room for a sign of its own: the gun itself is pressed
            foreach (var part in Flash.Host.Children) part.Active = false;
            Flash.Over().Host.SetParent(gun);
        }

        // A narrow row passes null for Flash because the button already has the gun's layers as
        // its parent.
        var card = ListRow(Selection, picture, Mark, Names(), gun, _isNarrow ? null : Flash, Row(_sizes.Gap, [.. System.Array.ConvertAll(Teams, static b => b.Host)]));
        return Inset(new Padding(0, 6), card).Named("player");
    }

    private SceneObject Names()
    {
        var name = Row(_isNarrow ? Space.Xs : Space.S, Nickname, MemberCrown, Package);
        // A narrow row moves Level beside the full name and leaves out Experience and
        // ExperienceText. Both widgets still exist, but values set on them do not show.
        return _isNarrow
            ? Column(0, name, Row(Space.S, FullName, Level)).FillWidth()
            : Column(0, name, FullName, Row(Space.S, Level, Experience, ExperienceText)).FillWidth();
    }
}
