using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A state in which the player can go back or change his picture.</summary>
public abstract class ProfileSceneWithBackButtonState : ProfileSceneState
{
    private Sprite? _uploadedPhoto;
    private bool _isChangingPhoto;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.BtnBack.Clicked, OnBackClick);
        Listen(View.BtnPlayerIcon.Clicked, OnPlayerIconClick);
        AtRelease(UIManager.HideBlocker);
        // the player may have changed it before he was added at a second attempt
        _uploadedPhoto = View.NewPhoto.OverrideSprite;
    }

    private void OnBackClick()
    {
        if (IsViewMode) ReturnToSignIn();
        else Controller.StateMachine.ApplyState<ProfileRemoveFromPoolState>();
    }

    private void OnPlayerIconClick()
    {
        if (_isChangingPhoto) return;
        _isChangingPhoto = true;
        Run<ChooseProfileIconCommand>(_ => Upload(), _ => EndPhotoChange(), View.NewPhoto);
    }

    private void Upload()
    {
        View.NewPhoto.Host.Active = View.LoadingFader.Active = true;
        UIManager.ShowBlocker(true);
        var playerId = Model.Profile.PlayerId;
        var upload = Run<UploadTextureCommand>(
            _ => OnUploaded(), _ => OnUploadFailed(), View.NewPhoto.OverrideSprite!.Texture, Model.NickName, playerId);
        // told sooner, the arena would fetch the old picture again; not through Listen, since the profile may time out meanwhile
        upload.Uploaded.Add(() => CorranGateway.Instance.PlayersPool.ChangePlayersAvatar(playerId));
    }

    private void OnUploaded()
    {
        _uploadedPhoto = View.NewPhoto.OverrideSprite;
        EndPhotoChange();
    }

    private void OnUploadFailed()
    {
        EndPhotoChange();
        Warn("Unable to save your new picture. Please try again");
    }

    private void EndPhotoChange()
    {
        _isChangingPhoto = false;
        UIManager.HideBlocker();
        View.LoadingFader.Active = false;
        View.NewPhoto.OverrideSprite = _uploadedPhoto;
        View.NewPhoto.Host.Active = _uploadedPhoto is not null;
    }
}
