/*
 * Holds user profiles and the requests to read and change them. A player's own profile extends the
 * general one, so it fits wherever that is expected.
 */
namespace Zorvex.Network.Cloud.Velkan;

/// <summary>What everybody may see of a player.</summary>
public class UserProfile
{
    public int UserId { get; init; }
    public int BattleCoinsBalance { get; init; }
    public bool QvdActive { get; init; }
    public string? Nickname { get; init; }
    public string? Email { get; init; }
    public string? FirstName { get; init; }
    public string? LastName { get; init; }
    public string? AvatarUrl { get; init; }
}

/// <summary>What a player sees of himself.</summary>
public sealed class UserOwnProfile : UserProfile
{
    public PrivateUserAccountInfo? AccountInfo { get; init; }
}

public sealed record GetUserProfileRequest(int UserId);

/// <summary>
/// The names may be null, but the two bools cannot be left open: each update states them, so pass
/// the current values to keep them.
/// </summary>
public sealed class UpdateProfileRequest(string? firstName, string? lastName, bool male, bool qvdActive)
{
    public bool QvdActive { get; } = qvdActive;
    public string? FirstName { get; } = firstName;
    public string? LastName { get; } = lastName;
    public bool Male { get; } = male;
}

public sealed record UploadAvatarRequest(string UploadingAvatarFilePath);

/// <summary>
/// Holds the image bytes themselves, while an avatar is named by its file path and must stay
/// readable there until it is sent.
/// </summary>
public sealed record UploadSharedImageRequest(byte[] Resource);
