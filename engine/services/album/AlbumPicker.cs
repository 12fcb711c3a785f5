using System.Threading.Tasks;

namespace Engine;

/// <summary>Lets the user choose a picture from the album and the folders below it.</summary>
internal sealed class AlbumPicker : IFilePicker
{
    public Task<PickedFile> PickPicture() => Stage.IsRunning
        ? AlbumView.Open(Folders.Pictures)
        : Task.FromResult(new PickedFile(null, "Nothing is on the screen to choose a file in."));
}
