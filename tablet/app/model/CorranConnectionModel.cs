using System.Collections.Generic;
using Trevano.Core;
using Trevano.Data.Serialization;
using Vorbelkantis;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Where the arena server is, and how the link to it stands.</summary>
[JsonIgnore(nameof(IsChanged))]
public sealed class CorranConnectionModel : DomainObject
{
    /// <summary>Empty until the operator chooses an arena, so that a corrected setting counts.</summary>
    [JsonProperty(nameof(CorranIp))] private string _chosenIp = "";

    /// <summary>Where operators are at home. Null until somebody chooses: what was saved before counts.</summary>
    [JsonProperty("TrustedIps")] private List<string>? _trustedIps;
    private string? _ipOfThisRun;

    public string CorranIp => _ipOfThisRun ?? (_chosenIp is { Length: > 0 } ? _chosenIp : AppConfig.CorranIp);

    /// <summary>The file has this member, but only the settings name a port.</summary>
    [JsonProperty]
    public int CorranPort { get => AppConfig.CorranPort; private set { } }

    [JsonIgnore]
    public CorranClientState State { get; set; }

    [JsonIgnore]
    public bool IsOnline => State == CorranClientState.Connected;

    /// <summary>
    /// Any visitor can connect the tablet to a server of his own, so only the word of a trusted one makes somebody an operator.
    /// </summary>
    public bool IsTrusted =>
        CorranIp == AppConfig.CorranIp || CorranIp == DeploymentSettings.Current.ArenaOfThisRun || _trustedIps?.Contains(CorranIp) != false;

    /// <summary>An operator is at home here, and nowhere else. An arena of one run takes nothing from the saved one.</summary>
    public void Trust()
    {
        if (_ipOfThisRun is null) _trustedIps = [CorranIp];
    }

    /// <summary>An operator has taken the tablet here without the cloud, and may have to return to where he was.</summary>
    public void TrustAlso()
    {
        if (_trustedIps?.Contains(CorranIp) == false) _trustedIps.Add(CorranIp);
    }

    /// <summary>The saved arena stays what it is, for the next start.</summary>
    public void UseForThisRun(string ip) => _ipOfThisRun = ip;

    /// <summary>The operator's choice is kept. To connect to the arena of this run or of the settings again is none.</summary>
    public void Choose(string ip)
    {
        if (ip == _ipOfThisRun) return;
        _trustedIps ??= [_chosenIp];
        (_chosenIp, _ipOfThisRun) = (ip == AppConfig.CorranIp ? "" : ip, null);
    }
}
