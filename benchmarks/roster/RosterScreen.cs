/*
 * Puts the roster's screen together and keeps its list in step with the search field. Make builds
 * the widgets and tells the list how to make and bind rows; HandleStart then shows all players,
 * begins to filter and starts the clock. A change of the search text makes a new list of matches,
 * which Show stores and announces to the recycling list by its count.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Benchmarks.Roster;

/// <summary>A clock, a search field and 25,000 players.</summary>
internal sealed class RosterScreen : Component
{
    private Text _clock = null!;
    /// <summary>
    /// The item index of a row counts in this list, not in Players.
    /// </summary>
    private List<Player> _shown = [];

    public List<Player> Players { get; } = Player.Make(25_000);
    public RecyclingList List { get; private set; } = null!;
    public InputField Search { get; private set; } = null!;
    /// <summary>
    /// The rows are looked up at once, so the result does not follow later scrolling or filtering.
    /// </summary>
    public IEnumerable<Player> PlayersInSight => List.VisibleRows.Select(row => _shown[row.ItemIndex]).ToList();

    public static SceneObject Make()
    {
        var screen = new RosterScreen { _clock = Title(""), List = List(250) };
        var typed = Heading("");
        screen.Search = new SceneObject("search", typed.Over(36, 0, 36, 0))
            .With(new Image { Color = Theme.Control, Corner = Corner.Control, Outline = 3, OutlineColor = Theme.Outline })
            .Add(new InputField()).High(88);
        // Only puts the typed text on the screen; the filter is a second handler, added in
        // HandleStart.
        screen.Search.ValueChanged.Add(text => typed.Value = text);
        screen.List.MakeRow = static _ => PlayerRow.Make();
        // Reads the field at each binding, so rows bound after a search take their players from
        // the new matches.
        screen.List.BindRow = row => ((PlayerRow)row).Show(screen._shown[row.ItemIndex]);
        return new SceneObject("roster", Row(0, Title("Players").FillWidth(), screen._clock).High(128),
            screen.Search, Gap(Space.M), screen.List)
            .With(new Canvas())
            .With(new EventSystem())
            .With(new VerticalLayoutGroup { ExpandWidth = true, Padding = new Padding(40, 0) })
            .With(screen);
    }

    protected override void HandleStart()
    {
        Show(Players);
        // An empty text gives back the full list itself without a scan; any other text goes
        // through all 25,000 players on each change.
        Search.ValueChanged.Add(text => Show(text == "" ? Players : Players.Where(p => p.Matches(text)).ToList()));
        StartRoutine(ShowTime());
    }

    private void Show(List<Player> players)
    {
        // Has to come before the reset, so that rows bound from then on find the list that fits
        // the new count.
        _shown = players;
        List.Reset(players.Count);
    }

    private IEnumerator ShowTime()
    {
        // Runs as long as the screen does, so even the idle measurement includes one new clock
        // text a second.
        while (true)
        {
            _clock.Value = Clock.Now.ToString("HH:mm:ss");
            yield return Wait.Seconds(1);
        }
    }
}
