namespace Zorvex.CorranCustomer.UI;

/// <summary>Sends the picture that the new player chose, if he chose one.</summary>
public sealed class ProfileUploadAvatarCommand : ProfileRegistrationCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (Model.Picture?.Texture is not { } photo) FinishCommand(true);
        else Run<UploadTextureCommand>(_ => FinishCommand(true), _ => FinishCommand(false), photo, Model.Login, Model.RegisteredUserId);
    }
}
