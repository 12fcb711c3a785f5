using System.IO;
using Engine;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Folders for the files of a sample, which go with its stage.</summary>
internal static class SampleFolder
{
    public static string Make()
    {
        var folder = Directory.CreateTempSubdirectory("vorbelkantis-sample").FullName;
        Stage.Closed += Clean;
        return folder;

        void Clean()
        {
            Stage.Closed -= Clean;
            Directory.Delete(folder, recursive: true);
        }
    }
}
