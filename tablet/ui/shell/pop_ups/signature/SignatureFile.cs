using System.IO;
using System.Threading.Tasks;
using Engine;
using Trevano.Data;

namespace Zorvex.CorranCustomer.UI.PopUps.HandSignature;

/// <summary>The one place where a signature waits to be sent. It must be empty for the next player.</summary>
public static class SignatureFile
{
    public static string Path => Folders.PersistentData + "/SignatureImg/Signature.png";

    public static Task Write(byte[] png)
    {
        var path = Path;
        return PhotoFile.InTurn(() =>
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
            SafeFile.Write(path, file => file.Write(png));
        });
    }

    public static void Delete() => PhotoFile.Delete(Path);
}
