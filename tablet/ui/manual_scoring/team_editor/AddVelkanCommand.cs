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

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _params = (Params)args[0]!;
        (View.EditTeamContainer.Active, View.AddVelkanContainer.Active) = (false, true);
        AtRelease(() => (View.AddVelkanContainer.Active, View.EditTeamContainer.Active) = (false, true));

        View.InputSearch.SetWithoutNotify("");
        View.AddVelkanScroll.Reset();
        (View.LoadingFader.Active, View.LoadingFault.Active) = (true, false);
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
        var register = AppController.Instance.Admin.ArenaPlayersService.GetAllPlayers();
        if (register.Status != GetPlayersResultStatus.Loading) OnAllPlayers(register);
        else register.AsyncToken.AddResponder(new AsyncResponder<IGetPlayersResult>(Lifetime.Guard<IGetPlayersResult>(OnAllPlayers)));
        When(CorranGateway.Instance.PlayersPool.GetPlayersInPool(), OnPlayersInPool, () => OnPlayersInPool(null));
    }

    private void OnAllPlayers(IGetPlayersResult register)
    {
        if (register.Players is null) Logger.LogWarning(AppLogChannel.Admin, "ALL PLAYERS FAULT");
        _allPlayers = register.Players?.Where(static player => player.Kind == PlayerKind.Velkan)
            .Select(static player => Offer(player.Id, player.Nickname, player.AvatarUrl)).ToList();
        _allPlayersLoaded = true;
        FinishLoading();
    }

    private void OnPlayersInPool(Dictionary<int, List<PlayerInPoolDto>>? decks)
    {
        if (decks is null) Logger.LogWarning(AppLogChannel.Admin, "PLAYERS IN POOL FAULT");
        _onDeckPlayers = decks?.Values.SelectMany(static deck => deck, static (_, waiting) => waiting.Profile)
            .Where(static profile => profile.PlayerKind != PlayerKindDto.Guest)
            .Select(static profile => Offer(profile.Id, profile.Nickname, "")).ToList();
        _playersInPoolLoaded = true;
        FinishLoading();
    }

    private static ManualPlayerItemModel Offer(int id, string nickname, string? avatarUrl)
    {
        var player = new ManualPlayerItemModel(ManualPlayerType.Velkan, nickname, selectable: true);
        player.SetVelkanProperties(id, avatarUrl);
        return player;
    }

    private void FinishLoading()
    {
        if (!_allPlayersLoaded || !_playersInPoolLoaded) return;
        Merge();
        (_loadingFinished, View.LoadingFader.Active) = (true, false);
        ShowTab();
    }

    /// <summary>Leaves one record for each player, so that his tick shows wherever he is listed.</summary>
    private void Merge()
    {
        var inTeam = Team.Players.Where(static player => player.PlayerType == ManualPlayerType.Velkan)
            .Select(static player => player.UserGlobalId).ToHashSet();
        var records = new Dictionary<int, ManualPlayerItemModel>();
        _allPlayers = Merged(_allPlayers);
        _onDeckPlayers = Merged(_onDeckPlayers);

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
        _filter?.Terminate(false);
        var players = _tabType == TabType.All ? _allPlayers : _onDeckPlayers;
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
        var chosen = (_allPlayers ?? []).Union(_onDeckPlayers ?? []).Where(static player => player.Selected).ToList();
        var free = Team.GetMaxPlayers(_params.Rules) - Team.Players.Count;
        if (chosen.Count > free)
        {
            Warn($"Only {free} free {(free > 1 ? "places" : "place")} left in this team");
            return;
        }
        Result = chosen;
        FinishCommand(true);
    }
}
