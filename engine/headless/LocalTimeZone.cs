using System;

namespace Engine;

/// <summary>Changes the time zone of the whole process, so that every conversion to local time follows, until disposed.</summary>
internal sealed class LocalTimeZone : IDisposable
{
    private const string Variable = "TZ";
    private readonly string? _before = Environment.GetEnvironmentVariable(Variable);

    // looked up first, since an unknown zone in the variable would silently mean UTC
    public LocalTimeZone(string id) => Set(TimeZoneInfo.FindSystemTimeZoneById(id).Id);

    public void Dispose() => Set(_before);

    private static void Set(string? id)
    {
        Environment.SetEnvironmentVariable(Variable, id);
        TimeZoneInfo.ClearCachedData();
    }
}
