namespace Zorvex.CorranCustomer;

/// <summary>What the build wrote about itself.</summary>
public sealed class AppVersion
{
    public string BuildVersion { get; set; } = "0";
    public int BuildNumber { get; set; }
    /// <summary>Seconds since 1970, UTC.</summary>
    public long BuildDate { get; set; }
}
