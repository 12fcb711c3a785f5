using Trevano.Core;
using Trevano.Data.Serialization;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Where the arena server is, and how the link to it stands.</summary>
[JsonIgnore(nameof(IsChanged))]
public sealed class CorranConnectionModel : DomainObject
{
    /// <summary>Empty until the operator chooses an arena, so that a corrected setting counts.</summary>
    [JsonProperty(nameof(CorranIp))] private string _chosenIp = "";
    private string? _ipOfThisRun;

    public string CorranIp => _ipOfThisRun ?? (_chosenIp is { Length: > 0 } ? _chosenIp : AppConfig.CorranIp);

    /// <summary>The file has this member, but only the settings name a port.</summary>
    [JsonProperty]
    public int CorranPort { get => AppConfig.CorranPort; private set { } }

    [JsonIgnore]
    public CorranClientState State { get; set; }

    [JsonIgnore]
    public bool IsOnline => State == CorranClientState.Connected;

    /// <summary>The saved arena stays what it is, for the next start.</summary>
    public void UseForThisRun(string ip) => _ipOfThisRun = ip;

    /// <summary>The operator's choice is kept. To connect to the arena of this run or of the settings again is none.</summary>
    public void Choose(string ip)
    {
        if (ip != _ipOfThisRun) (_chosenIp, _ipOfThisRun) = (ip == AppConfig.CorranIp ? "" : ip, null);
    }
}
