using System;
using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

public enum AvatarLoadingStatus
{
    Loading, Loaded, Error,
}

/// <summary>A player's picture on its way, for everybody who waits for it.</summary>
public interface IAvatarLoadingResult
{
    ProfileAvatar Profile { get; }
    AvatarLoadingStatus Status { get; }

    /// <summary>The load has ended, either way.</summary>
    bool IsLoaded { get; }

    /// <summary>The picture file; null when the player has no picture.</summary>
    byte[]? ImageData { get; }

    /// <summary>Fired once, on the main thread, when the load has ended.</summary>
    IAsyncToken<IAvatarLoadingResult> AsyncToken { get; }

    /// <summary>The middle square of the picture, to be counted with <see cref="AvatarManager.UpdateImageSprite"/>.</summary>
    Sprite? CreateSprite();
}

/// <inheritdoc cref="IAvatarLoadingResult"/>
public sealed class AvatarLoadingResult : IAvatarLoadingResult
{
    /// <summary>More pixels than the largest place for a player's picture has.</summary>
    private const int MostPixels = 400;

    private readonly AsyncTokenImpl<IAvatarLoadingResult> _token;
    private Texture? _picture;

    public AvatarLoadingResult(ProfileAvatar profile)
    {
        Profile = profile;
        _token = new AsyncTokenImpl<IAvatarLoadingResult>(this);
    }

    public ProfileAvatar Profile { get; }
    public AvatarLoadingStatus Status { get; private set; }
    public bool IsLoaded => Status != AvatarLoadingStatus.Loading;
    public byte[]? ImageData { get; private set; }
    public IAsyncToken<IAvatarLoadingResult> AsyncToken => _token;

    public Sprite? CreateSprite()
    {
        if (ImageData is null) return null;
        if (_picture is not { IsDisposed: false }) _picture = Decode(ImageData);
        if (_picture is null) return null;
        var side = Math.Min(_picture.Width, _picture.Height);
        var middle = new Rect((_picture.Width - side) / 2, (_picture.Height - side) / 2, side, side);
        return new Sprite(_picture, middle) { Name = Profile.UserAvatarUrl ?? "" };
    }

    internal static Texture? Decode(byte[] data) => Texture.Decode(data, MostPixels);

    /// <summary>Ends the load. A picture decoded beforehand spares the main thread the work.</summary>
    internal void Finish(AvatarLoadingStatus status, byte[]? data = null, Texture? picture = null)
    {
        (Status, ImageData, _picture) = (status, data, picture);
        _token.FireCallback();
    }
}
