using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The player whose profile is on show.</summary>
public sealed class ProfileSceneModel(VelkanPlayer profile, bool accountConfirmed) : Observable
{
    public VelkanPlayer Profile { get; } = profile;
    public bool AccountConfirmed { get; } = accountConfirmed;

    /// <summary>Null while the tablet knows no arena.</summary>
    public ArenaRankingsPagingProxy? Rankings { get; set; }

    public string PlayerName => $"{Profile.Global.FirstName} {Profile.Global.LastName}";
    public string NickName => Profile.Global.Nickname;
    public static string ArenaName => AppModel.Instance.Arena?.Name ?? "";
}
