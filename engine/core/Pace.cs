namespace Engine;

/// <summary>How soon the next frame is wanted.</summary>
internal enum Pace
{
    /// <summary>Only input or another thread brings something new.</summary>
    Resting,
    /// <summary>Someone looks now and then whether something happened.</summary>
    Watching,
    Moving,
}
