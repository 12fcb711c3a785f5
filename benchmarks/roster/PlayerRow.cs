/*
 * Builds a roster line that can be bound to one player after another. Make lays out the widgets
 * once, Show ties the row to a player and fills in the fixed parts, and Refresh writes the parts
 * that change. A press on a team button only tells the player; the colours follow when its Changed
 * event calls Refresh. A row listens to one player at a time.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Benchmarks.Roster;

/// <summary>A line of the roster, built from the same widgets as the program's own.</summary>
internal sealed class PlayerRow : RowHolder
{
    private static readonly string[] Teams = ["Red", "Blue", "Green"];
    private static readonly Color[] TeamFills = [Color.Hex("#C62828"), Color.Hex("#1565C0"), Color.Hex("#2E7D32")];

    private readonly Text _initials, _nickname, _fullName, _level, _gun;
    private readonly Image _disc, _lamp;
    private readonly Button[] _teams;
    /// <summary>
    /// Null until the first Show; a press on a team button does nothing until then.
    /// </summary>
    private Player? _player;

    private PlayerRow(SceneObject root, Text[] texts, Image disc, Image lamp, Button[] teams) : base(root)
    {
        (_initials, _nickname, _fullName, _level, _gun) = (texts[0], texts[1], texts[2], texts[3], texts[4]);
        (_disc, _lamp, _teams) = (disc, lamp, teams);
        for (var i = 0; i < teams.Length; i++)
        {
            // The handlers need a copy of their own. They would all share i, which is 3 once the
            // loop has ended, and each button would pass team 3.
            var team = i;
            teams[i].Clicked.Add(() => _player?.JoinTeam(team));
        }
    }

    public static PlayerRow Make()
    {
        // The constructor takes these by position: initials, nickname, full name, level, gun. A
        // change of order here must be made there too.
        Text[] texts = [Heading("").Centered(), Heading(""), Caption(""), Caption(""), Caption("").Wide(180)];
        var disc = Plate(Color.White, Corner.Round).Wide(136).High(136);
        texts[0].Over().Host.SetParent(disc.Host);
        var lamp = Plate(Color.White, Corner.Round).Wide(32).High(32);
        Button[] teams = [TeamButton(0), TeamButton(1), TeamButton(2)];
        var root = ListRow(disc, Column(0, texts[1], texts[2], texts[3]).FillWidth(), lamp, texts[4], teams[0], teams[1], teams[2]);
        return new PlayerRow(root, texts, disc, lamp, teams);
    }

    private static Button TeamButton(int team)
    {
        // Also set as the button's target graphic, through which Refresh colours it.
        var plate = new Image { Color = Theme.Raised, Corner = 8 };
        return new SceneObject(Teams[team], Caption(Teams[team]).In(Theme.Text).Centered().Over())
            .With(plate).Add(new Button { TargetGraphic = plate }).Wide(152).High(112);
    }

    public void Show(Player player)
    {
        // Without this a reused row would go on redrawing at changes of its earlier players, and
        // their events would keep hold of it. It also keeps a second Show of the same player from
        // subscribing twice.
        if (_player is not null) _player.Changed -= Refresh;
        _player = player;
        player.Changed += Refresh;
        (_initials.Value, _nickname.Value, _fullName.Value, _gun.Value) = (player.Initials, player.Nickname, player.FullName, player.Gun);
        _disc.Color = player.DiscColor;
        // Changed is raised only by later changes, so the present level, lamp and team are written
        // here.
        Refresh();
    }

    private void Refresh()
    {
        _level.Value = "Level " + _player!.Level;
        _lamp.Color = _player.LampColor;
        // All the buttons are set, so the former team loses its colour. For team 1 the second
        // button turns blue and the other two get the raised colour.
        for (var i = 0; i < _teams.Length; i++) _teams[i].TargetGraphic!.Color = i == _player.Team ? TeamFills[i] : Theme.Raised;
    }
}
