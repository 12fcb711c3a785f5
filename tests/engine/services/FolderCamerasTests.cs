/*
 * Checks the order in which a folder of pictures is served as camera images, each picture being
 * known by its width.
 */
using System;
using System.IO;
using System.Linq;
using Xunit;

namespace Engine.Tests;

public sealed class FolderCamerasTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_change_of_sides_moves_on_and_the_same_side_begins_anew()
    {
        foreach (var width in (int[])[2, 3, 1])
        {
            using var picture = new Texture(width, 1);
            File.WriteAllBytes(Path.Combine(_folder, $"{width}.png"), picture.EncodePng());
        }
        var cameras = new FolderCameras(_folder);

        // Files count by name, not by time of writing. Changing sides gives 1, 2, 3, then 1 again
        // after the last, then 2; opening side 0 twice running returns to 1.
        var seen = ((int[])[0, 1, 0, 1, 0, 0]).Select(side => cameras.Open(cameras.Devices[side], 100, 100).Read()!.Width);

        Assert.Equal([1, 2, 3, 1, 2, 1], seen);
    }
}
