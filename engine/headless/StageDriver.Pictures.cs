using System.IO;
using SkiaSharp;

namespace Engine;

public sealed partial class StageDriver
{
    /// <summary>Loads a scene and lets it begin.</summary>
    public void Show(string scene)
    {
        Stage.Scenes.Load(scene);
        Frames(2);
    }

    /// <summary>Puts a copy of a template onto the stage.</summary>
    public SceneObject? ShowTemplate(string path)
    {
        if (Layouts.FindTemplate(path)?.Make() is not { } copy) return null;
        Stage.Add(copy);
        Frames(2);
        return copy;
    }

    /// <summary>Draws what the stage shows now, at pixels per canvas unit.</summary>
    public SKBitmap TakePicture(float scale = 0.5f) => new Renderer(Stage).TakePicture(scale).Bitmap;

    /// <summary>Saves what the stage shows now as a PNG file.</summary>
    public void SavePicture(string path, float scale = 0.5f)
    {
        using var picture = TakePicture(scale);
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        // flat pictures need no search for the best filter, which takes longer than drawing them
        picture.PeekPixels().Encode(file, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 4));
    }
}
