using System.Threading.Tasks;

namespace Engine;

/// <summary>Lets the user walk through the folders of this machine and choose a picture.</summary>
internal sealed class AlbumPicker : IFilePicker
{
    public Task<PickedFile> PickPicture() => Stage.IsRunning
        ? AlbumView.Open(Folders.Pictures)
        : Task.FromResult(new PickedFile(null, "Nothing is on the screen to choose a file in."));
}
