/*
 * Loads the register and the players on deck side by side, and shows the chosen tab, filtered by
 * the search text, once both have answered. Each answer goes through Offer, which makes records
 * and keeps ticks, and FinishLoading, which merges the lists and redraws. Answers may come again
 * after a reconnect and take the same path. Save checks the ticked players against the free places
 * and leaves them in Result.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Offers the registered players who are not in the team yet: all of them, or those on deck.</summary>
public sealed class AddVelkanCommand : StateCommand
{
    private Params _params = null!;
    private TabType _tabType;
    /// <summary>
    /// The first two say that a source has answered, even with a fault; a null list tells the fault
    /// apart. The third is set once both have answered.
    /// </summary>
    private bool _allPlayersLoaded, _playersInPoolLoaded, _loadingFinished;
    private SortVelkansCommand? _filter;

    // null: could not be loaded
    private List<ManualPlayerItemModel>? _allPlayers, _onDeckPlayers;

    public sealed record Params(ManualScoringGameEditTeamView View, ManualTeamItemModel EditingTeam, ManualScoringTeamSettings Rules);

    private enum TabType { All, OnDeck }

    /// <summary>The ticked players of both tabs, once the command has succeeded.</summary>
    public List<ManualPlayerItemModel> Result { get; private set; } = [];

    private ManualScoringGameEditTeamView View => _params.View;
    private ManualTeamItemModel Team => _params.EditingTeam;
    /// <summary>
    /// A player on both tabs is a single record after Merge, so Union counts him once.
    /// </summary>
    private IEnumerable<ManualPlayerItemModel> Ticked => (_allPlayers ?? []).Union(_onDeckPlayers ?? []).Where(static row => row.Selected);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _params = (Params)args[0]!;
        (View.EditTeamContainer.Active, View.AddVelkanContainer.Active) = (false, true);
        // Brings the team editor back whichever way the command ends.
        AtRelease(() => (View.AddVelkanContainer.Active, View.EditTeamContainer.Active) = (false, true));

        View.InputSearch.SetWithoutNotify("");
        View.AddVelkanScroll.Reset();
        (View.LoadingFader.Active, View.LoadingFault.Active) = (true, false);
        // Nothing is loaded yet, so this just marks the tab; FinishLoading draws it.
        SelectTab(TabType.All);

        Listen(View.VelkanTab.Clicked, () => SelectTab(TabType.All));
        Listen(View.OnDeckTab.Clicked, () => SelectTab(TabType.OnDeck));
        Listen(View.InputSearch.ValueChanged, ShowTab);
        Listen(View.AddVelkanSaveButton.Clicked, Save);
        Listen(View.AddVelkanCancelButton.Clicked, () => FinishCommand(false));
        Load();
    }

    private void Load()
    {
        LoadRegister();
        Lifetime.ListenToLink(isUp =>
        {
            // not at once: the service has yet to hear of it and give up the old register
            if (isUp) StartRoutine(RepeatedRequest.AfterPause(LoadRegister));
        });
        RepeatedRequest.SendOnEachLink(Lifetime, CorranGateway.Instance.PlayersPool.GetPlayersInPool, OnPlayersInPool, OnPoolFault);
    }

    /// <summary>
    /// The register may be there already or still be loading. In the second case the answer comes
    /// through the responder, bound to this command's Lifetime.
    /// </summary>
    private void LoadRegister()
    {
        var register = AppController.Instance.Admin.ArenaPlayersService.GetAllPlayers();
        if (register.Status != GetPlayersResultStatus.Loading) OnAllPlayers(register);
        else register.AsyncToken.AddResponder(new AsyncResponder<IGetPlayersResult>(Lifetime.Guard<IGetPlayersResult>(OnAllPlayers)));
    }

    private void OnAllPlayers(IGetPlayersResult register)
    {
        if (register.Players is null)
        {
            Logger.LogWarning(AppLogChannel.Admin, "ALL PLAYERS FAULT");
            // A fault is tried again after a pause. Only the first answer goes on from here, so
            // that the tab can show the fault; a later fault leaves the list on show as it is.
            StartRoutine(RepeatedRequest.AfterPause(LoadRegister));
            if (_allPlayersLoaded) return;
        }
        else
        {
            _allPlayers = Offer(register.Players.Where(static player => player.Kind == PlayerKind.Velkan)
                .Select(static player => (player.Id, player.Nickname, (string?)player.AvatarUrl)));
        }
        _allPlayersLoaded = true;
        FinishLoading();
    }

    /// <summary>
    /// Puts the players of all decks into one list, without guests.
    /// </summary>
    private void OnPlayersInPool(Dictionary<int, List<PlayerInPoolDto>> decks)
    {
        _onDeckPlayers = Offer(decks.Values.SelectMany(static deck => deck, static (_, waiting) => waiting.Profile)
            .Where(static profile => profile.PlayerKind != PlayerKindDto.Guest)
            .Select(static profile => (profile.Id, profile.Nickname, (string?)"")));
        _playersInPoolLoaded = true;
        FinishLoading();
    }

    private void OnPoolFault()
    {
        Logger.LogWarning(AppLogChannel.Admin, "PLAYERS IN POOL FAULT");
        // A fault after an earlier answer changes nothing. As the first answer it leaves the list
        // null, yet counts as answered, so the register's tab need not wait.
        if (_playersInPoolLoaded) return;
        _playersInPoolLoaded = true;
        FinishLoading();
    }

    /// <summary>Ticks outlast a list that is loaded again.</summary>
    private List<ManualPlayerItemModel> Offer(IEnumerable<(int Id, string Nickname, string? AvatarUrl)> players)
    {
        // Collected by id from both lists before the caller replaces one of them, since the new
        // records know nothing of the old ticks.
        var ticked = Ticked.Select(static player => player.UserGlobalId).ToHashSet();
        return [.. players.Select(player =>
        {
            var record = new ManualPlayerItemModel(ManualPlayerType.Velkan, player.Nickname, selectable: true);
            record.SetVelkanProperties(player.Id, player.AvatarUrl);
            record.Selected = ticked.Contains(player.Id);
            return record;
        })];
    }

    private void FinishLoading()
    {
        // Holds back until both sources have answered; after that each new answer merges and
        // redraws at once.
        if (!_allPlayersLoaded || !_playersInPoolLoaded) return;
        Merge();
        (_loadingFinished, View.LoadingFader.Active) = (true, false);
        ShowTab();
    }

    /// <summary>Leaves one record for each player, so that his tick shows wherever he is listed.</summary>
    private void Merge()
    {
        // Players already in the team are left out of both tabs.
        var inTeam = Team.Players.Where(static player => player.PlayerType == ManualPlayerType.Velkan)
            .Select(static player => player.UserGlobalId).ToHashSet();
        var records = new Dictionary<int, ManualPlayerItemModel>();
        // The register goes first, so its record is the one kept. If player 7 is in both lists,
        // the deck's entry is replaced by the register's record, and a tick on one tab shows on
        // the other.
        _allPlayers = Merged(_allPlayers);
        _onDeckPlayers = Merged(_onDeckPlayers);

        // A null list stays null, so its fault remains visible. ToList runs the query at once; the
        // register's records must be in the dictionary before the deck is merged.
        List<ManualPlayerItemModel>? Merged(List<ManualPlayerItemModel>? players) => players?
            .Where(player => !inTeam.Contains(player.UserGlobalId))
            .Select(player => records.TryAdd(player.UserGlobalId, player) ? player : records[player.UserGlobalId]).ToList();
    }

    private void SelectTab(TabType tab)
    {
        _tabType = tab;
        (View.VelkanTab.IsChosen, View.OnDeckTab.IsChosen) = (tab == TabType.All, tab == TabType.OnDeck);
        ShowTab();
    }

    private void ShowTab()
    {
        if (!_loadingFinished) return;
        // Ends the previous search, so that its outcome can't replace the newer one.
        _filter?.Terminate(false);
        var players = _tabType == TabType.All ? _allPlayers : _onDeckPlayers;
        // Judged for the tab on show: one source may have failed while the other has players.
        View.LoadingFault.Active = players is null;
        if (players is null) View.AddVelkanScroll.Reset();
        else _filter = Run<SortVelkansCommand>(ShowFound, null, new SortVelkansCommand.Params(View.InputSearch.Value, players));
    }

    private void ShowFound(SortVelkansCommand filter)
    {
        View.AddVelkanScroll.UpdateList(filter.Items);
        View.AddVelkanScroll.List.ScrollTo(0);
    }

    private void Save()
    {
        // Takes the ticks of both tabs, including players whom the search is hiding.
        var chosen = Ticked.ToList();
        var free = Team.GetMaxPlayers(_params.Rules) - Team.Players.Count;
        // With room for 6 and 4 in the team, 2 places are free: 3 ticks bring the warning and the
        // page stays open with them, 2 are accepted. No ticks at all succeed with an empty Result.
        if (chosen.Count > free)
        {
            Warn($"Only {free} free {(free > 1 ? "places" : "place")} left in this team");
            return;
        }
        // Set before finishing, so it is ready for whoever reacts to the success.
        Result = chosen;
        FinishCommand(true);
    }
}
