using System.Collections.Generic;
using Engine.UI;

namespace Engine;

/// <summary>Stands in for the services that only a window can give.</summary>
internal sealed class WithoutWindow : ILinks, IScreenSleep, ITextInput, ICameras
{
    public bool Allowed { get; set; } = true;
    public IReadOnlyList<CameraDevice> Devices => [];

    public bool Open(string address) => false;
    public void Start(Rect area, ContentKind kind) { }
    public void Stop() { }
    public ICameraStream Open(CameraDevice device, int width, int height) => throw new CameraException("There is no camera.");
}

/// <summary>A clipboard that ends with the program.</summary>
internal sealed class ProgramClipboard : IClipboard
{
    public string Text { get; set; } = "";
}

/// <summary>A desktop program may do what its user may.</summary>
internal sealed class GrantedPermissions : IPermissions
{
    public void Request(string name) { }
    public bool IsGranted(string name) => true;
}
