using Engine;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>
/// Shows the picture of a player while it is on show itself. Until the picture is there, and for a player without one,
/// the layout's own picture is seen.
/// </summary>
public abstract class AbstractProfileImage : TrvComponentWithModel<ProfileAvatar>
{
    private ProfileAvatar? _modelForLoadedSprite;
    private Sprite? _dynamicSprite;
    private IAvatarLoadingResult? _loadingResult;
    private AsyncResponder<IAvatarLoadingResult>? _loadingResponder;

    /// <summary>The load has ended, also when it brought nothing; the picture is about to be shown.</summary>
    public Signal AvatarLoaded { get; } = new();

    public bool IsAvatarLoaded { get; private set; }

    public bool HasNoAvatar => string.IsNullOrEmpty(Model?.UserAvatarUrl);

    /// <summary>The picture shown in place of the layout's own.</summary>
    protected abstract Sprite? CurrentSprite { get; }

    public void SetDefaultSprite()
    {
        IsAvatarLoaded = false;
        ChangeSprite(null, null);
    }

    protected virtual void SetSprite(Sprite? sprite) => IsAvatarLoaded = sprite is not null;

    protected override void OnModelChanged(ProfileAvatar model) { }

    protected override void OnApplyModel(ProfileAvatar? model)
    {
        base.OnApplyModel(model);
        RefreshImage(model);
    }

    protected override void HandleEnable()
    {
        base.HandleEnable();
        if (Model is not null && _dynamicSprite is null) RefreshImage(Model);
    }

    protected override void HandleDisable()
    {
        base.HandleDisable();
        SetDefaultSprite();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        StopWaiting();
        if (CurrentSprite is { } shown) AvatarManager.Instance.UpdateImageSprite(null, shown);
    }

    private void RefreshImage(ProfileAvatar? model)
    {
        if (_modelForLoadedSprite is { } shown ? model?.IsShownBy(shown) == true : model is null) return;
        StopWaiting();
        if (model is not null && !AvatarManager.IsLocalProfile(model.UserGlobalId) && ShowKnown(model)) return;
        SetDefaultSprite();
    }

    /// <summary>False when the picture is still on its way.</summary>
    private bool ShowKnown(ProfileAvatar model)
    {
        if (AvatarManager.Instance.TryUseSprite(model.UserAvatarUrl, out var known))
        {
            ChangeSprite(known, model);
            return true;
        }

        var result = AvatarManager.Instance.LoadAvatar(model);
        if (result.IsLoaded)
        {
            UpdateSprite(result);
            return true;
        }

        _loadingResult = result;
        _loadingResponder = new AsyncResponder<IAvatarLoadingResult>(OnAvatarDownloaded);
        result.AsyncToken.AddResponder(_loadingResponder);
        return false;
    }

    private void OnAvatarDownloaded(IAvatarLoadingResult result)
    {
        // the token is being fired and may not lose its responders now
        (_loadingResult, _loadingResponder) = (null, null);
        if (Model is not null && Model.UserGlobalId == result.Profile.UserGlobalId) UpdateSprite(result);
    }

    private void UpdateSprite(IAvatarLoadingResult result)
    {
        var sprite = result.CreateSprite();
        IsAvatarLoaded = true;
        AvatarLoaded.Raise();
        ChangeSprite(sprite, result.Profile);
    }

    private void ChangeSprite(Sprite? sprite, ProfileAvatar? model)
    {
        try
        {
            if (sprite != _dynamicSprite) AvatarManager.Instance.UpdateImageSprite(sprite, _dynamicSprite);
            SetSprite(sprite);
        }
        finally
        {
            (_modelForLoadedSprite, _dynamicSprite) = (model, sprite);
        }
    }

    private void StopWaiting()
    {
        if (_loadingResponder is not null) _loadingResult?.AsyncToken.RemoveResponder(_loadingResponder);
        (_loadingResult, _loadingResponder) = (null, null);
    }
}
