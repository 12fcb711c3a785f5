using Trevano.Core;
using Trevano.Data.Serialization;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Where the arena server is, and how the link to it stands.</summary>
[JsonIgnore(nameof(IsChanged))]
public sealed class CorranConnectionModel : DomainObject
{
    [JsonProperty(nameof(CorranIp))] private string _savedIp = null!;
    [JsonProperty(nameof(CorranPort))] private int _savedPort;
    private (string Ip, int Port)? _ofThisRun;

    public CorranConnectionModel() { }

    public CorranConnectionModel(string corranIp, int corranPort)
    {
        (_savedIp, _savedPort) = (corranIp, corranPort);
        State = CorranClientState.Disconnected;
    }

    public string CorranIp => _ofThisRun?.Ip ?? _savedIp;
    public int CorranPort => _ofThisRun?.Port ?? _savedPort;

    [JsonIgnore]
    public CorranClientState State { get; set; }

    [JsonIgnore]
    public bool IsOnline => State == CorranClientState.Connected;

    /// <summary>The saved arena stays what it is, for the next start.</summary>
    public void UseForThisRun(string ip, int port) => _ofThisRun = (ip, port);

    /// <summary>The operator's choice is kept, unless he only connects to the arena of this run again.</summary>
    public void Choose(string ip, int port)
    {
        if (ip == _ofThisRun?.Ip) UseForThisRun(ip, port);
        else (_savedIp, _savedPort, _ofThisRun) = (ip, port, null);
    }
}
