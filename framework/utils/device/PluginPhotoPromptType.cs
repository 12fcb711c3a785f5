namespace Trevano.Utils;

public enum PluginPhotoPromptType
{
    Camera,
    Album,
    CameraAndAlbum,
}
