namespace Zorvex.Network.Cloud.Domain;

/// <summary>Where the cloud is and how many seconds a call may take.</summary>
public sealed record GlobalServerConfig(string EndPointUrl, int RequestTimeout);
