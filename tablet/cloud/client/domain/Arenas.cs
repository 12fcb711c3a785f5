using System;
using System.Collections.Generic;

namespace Zorvex.Network.Cloud;

public abstract class AbstractArena
{
    public int Id { get; init; }
    public string? Name { get; init; }
    public double Latitude { get; init; }
    public double Longitude { get; init; }
    public bool MobileLocation { get; init; }
    public List<WorkingHour>? WorkingHours { get; init; }
}

/// <summary>An arena with all that its visitors may want to know.</summary>
public sealed class Arena : AbstractArena
{
    public string? Description { get; init; }
    public string? Facebook { get; init; }
    public string? Link { get; init; }
    public string? IpAddress { get; init; }
    public string? ZipCode { get; init; }
    public string? PhoneNumber { get; init; }
    public string? FaxNumber { get; init; }
    public string? Email { get; init; }
    public string? Address { get; init; }
}

public sealed class WorkingHour
{
    public DateTime StartTime { get; init; }
    public int DurationInMinutes { get; init; }
}
