using System.Net.Http.Headers;
using System.Reflection;

namespace Engine;

/// <summary>How the program introduces itself to web servers; some firewalls let nobody through who does not.</summary>
public static class UserAgent
{
    /// <summary>The program and its version, and nothing of the machine or of who uses it.</summary>
    public static ProductInfoHeaderValue Name { get; } = new("Vorbelkantis", Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3));
}
