using System.Threading.Tasks;
using Engine.UI;

namespace Engine;

public interface IClipboard { string Text { get; set; } }

/// <summary>The outcome of a choice: a path, an error, or neither when the user gave up.</summary>
public sealed record PickedFile(string? Path, string Error = "")
{
    public static readonly PickedFile Cancelled = new((string?)null);
    public bool IsCancelled => Path is null && Error.Length == 0;
}

public interface IFilePicker
{
    /// <summary>
    /// Lets the user choose a picture; continue on the main thread through <see cref="Stage.Post"/> or by polling in a routine.
    /// </summary>
    Task<PickedFile> PickPicture();
}

public interface ILinks
{
    /// <summary>Opens a web or mail address in the program that is meant for it; false when there is none.</summary>
    bool Open(string address);
}

public interface IIdentity
{
    /// <summary>The kind of machine, as its maker calls it.</summary>
    string Model { get; }
    /// <summary>Always the same on one machine, and on no other.</summary>
    string UniqueId { get; }
}

public interface IPermissions
{
    void Request(string name);
    bool IsGranted(string name);
}

public interface IScreenSleep
{
    /// <summary>Whether the screen may go dark while nobody touches it.</summary>
    bool Allowed { get; set; }
}

/// <summary>Typed text and the on-screen keyboard that belongs to it.</summary>
public interface ITextInput
{
    /// <summary>Begins to deliver typed text; the area is where it is written, in canvas units.</summary>
    void Start(Rect area, ContentKind kind);
    void Stop();
}
