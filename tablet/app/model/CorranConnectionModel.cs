using Trevano.Core;
using Trevano.Data.Serialization;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Where the arena server is, and how the link to it stands.</summary>
[JsonIgnore(nameof(IsChanged))]
public sealed class CorranConnectionModel : DomainObject
{
    public CorranConnectionModel() { }

    public CorranConnectionModel(string corranIp, int corranPort)
    {
        CorranIp = corranIp;
        CorranPort = corranPort;
        State = CorranClientState.Disconnected;
    }

    public string CorranIp { get; set; } = null!;
    public int CorranPort { get; set; }

    [JsonIgnore]
    public CorranClientState State { get; set; }

    [JsonIgnore]
    public bool IsOnline => State == CorranClientState.Connected;
}
