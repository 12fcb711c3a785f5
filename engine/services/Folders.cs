using System;
using System.IO;

namespace Engine;

/// <summary>The folders the program may use. Tests point them to folders of their own, for as long as their stage runs.</summary>
public static class Folders
{
    private static string? _persistentData, _pictures;

    static Folders()
    {
        Reset();
        Stage.Closed += Reset;
    }

    /// <summary>Where <see cref="PersistentData"/> lies unless it is moved. It need not exist.</summary>
    public static string UsualData => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "vorbelkantis");

    /// <summary>Kept between runs: settings, pictures. Only its owner can read it.</summary>
    public static string PersistentData
    {
        get => _persistentData ??= PrivateFiles.MakeFolder(UsualData);
        set => _persistentData = PrivateFiles.MakeFolder(value);
    }

    /// <summary>Read-only files shipped with the program.</summary>
    public static string Assets { get; set; } = null!;

    /// <summary>The album: the pictures that anybody at the screen may see and choose from.</summary>
    public static string Pictures
    {
        get => _pictures ??= PrivateFiles.MakeFolder(Path.Combine(PersistentData, "Album"));
        set => _pictures = value;
    }

    private static void Reset()
    {
        _persistentData = _pictures = null;
        Assets = Path.Combine(AppContext.BaseDirectory, "assets");
    }
}
