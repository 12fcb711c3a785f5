/*
 * Works out the model and the id on first use and keeps both for the life of the instance. Each
 * comes from a system file, with a fallback when that is missing, empty or unreadable: the
 * machine's name for the model, a stored random id for the other.
 */
using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Names the machine the program runs on.</summary>
internal sealed class HostIdentity : IIdentity
{
    private const string MachineIdFile = "/etc/machine-id", ProductFile = "/sys/class/dmi/id/product_name";

    private readonly Lazy<string> _model = new(() => ReadLine(ProductFile) is { Length: > 0 } name ? name : Environment.MachineName);
    private readonly Lazy<string> _id = new(MakeId);

    public string Model => _model.Value;
    public string UniqueId => _id.Value;

    /// <summary>The system's own id must not leave the machine, so a digest of it stands for it.</summary>
    private static string MakeId() => ReadLine(MachineIdFile) is { Length: > 0 } machine
        ? Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes("vorbelkantis:" + machine)).AsSpan(0, 16))
        : KeptId();

    /// <summary>
    /// "N" gives 32 hex digits, as many as the 16 digest bytes make, so both kinds of id look
    /// alike. Deleting the file brings a new id.
    /// </summary>
    private static string KeptId()
    {
        var path = Path.Combine(Folders.PersistentData, "device-id");
        if (ReadLine(path) is { Length: > 0 } kept) return kept;
        var made = Guid.NewGuid().ToString("N");
        using var file = PrivateFiles.Create(path);
        file.Write(Encoding.UTF8.GetBytes(made));
        return made;
    }

    private static string? ReadLine(string path)
    {
        try { return File.Exists(path) ? File.ReadAllText(path).Trim() : null; }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException) { return null; }
    }
}
