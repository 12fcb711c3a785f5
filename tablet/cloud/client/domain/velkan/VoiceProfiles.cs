/*
 * Describes the voices on offer with their sounds, and the requests to page through them and
 * select one.
 */
namespace Zorvex.Network.Cloud.Velkan;

/// <summary>A voice that comments a player's games.</summary>
public sealed class SoundStoreItem
{
    public int Id { get; init; }
    public string? Name { get; init; }
    /// <summary>
    /// An int like Id, so a mix-up of the two would compile.
    /// </summary>
    public int VoiceProfileType { get; init; }
    public string? SoundName { get; init; }
    public string? SoundWin { get; init; }
    public string? SoundKill { get; init; }
}

public sealed record GetSoundStoreItemsRequest(int StartIndex, int EndIndex);

public sealed record SelectVoiceProfileRequest(int VoiceProfileId);
