/*
 * Fetches the levels of one arena in a single request and offers them as a paged list.
 * ExecuteCommand sends the request, OnGetArenaRankings splits success from failure, and on success
 * ArenaRankingInfoBuilder turns each level's rewards into rows.
 */
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>The levels of the connected arena, as one player sees them.</summary>
public sealed class ArenaRankingsPagingProxy(int? arenaId, int currentLevel) : PagingProxy<ArenaLevelRankingInfo>
{
    private const string kRequestFault = "Can not load arena rankings";

    private bool _isAbandoned;

    public int? ArenaId { get; } = arenaId;
    public int CurrentLevel { get; } = currentLevel;

    /// <summary>The player has left: a load that fails now must not greet the next one with a warning.</summary>
    public void Abandon() => _isAbandoned = true;

    /// <summary>
    /// The index goes unused because one answer brings all levels. A null arena id is sent as 0.
    /// </summary>
    protected override void ExecuteCommand(int index) =>
        GlobalServerSecurityController.Instance.GetArenaRankings(ArenaId.GetValueOrDefault()).AddListener(OnGetArenaRankings);

    private void OnGetArenaRankings(IWebServiceResult<GetArenaRankingsRequest, ArenaRankings, WebCallEmptyFault> result)
    {
        if (result.Error is { } error) OnDownloadFault(error);
        else OnDownloadResult(result.Response);
    }

    private void OnDownloadResult(ArenaRankings? rankings)
    {
        // A missing answer or list counts as empty, so the load still ends as complete, only
        // without rows.
        var weapons = rankings?.WeaponTypes ?? [];
        foreach (var level in rankings?.Levels ?? [])
            Values.Add(new ArenaLevelRankingInfo(ArenaRankingInfoBuilder.Build(level, weapons, CurrentLevel), level.Level));
        IsAllDataDownload = true;
        IsLoading = false;
        FireDataUpdated();
    }

    private void OnDownloadFault(IWebCallError<IWebCallErrorFault> error)
    {
        // Loading ends even after Abandon, which silences the message alone.
        IsLoading = false;
        if (!_isAbandoned) ViewModeService.ShowWebErrorMessage(error, kRequestFault);
    }
}
