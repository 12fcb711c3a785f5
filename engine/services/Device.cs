namespace Engine;

/// <summary>
/// What the machine around the program offers. Any part can be replaced, for tests or for another kind of device.
/// The window brings the parts that need one; without it they are the simple ones below.
/// </summary>
public static class Device
{
    static Device()
    {
        Reset();
        Stage.Closed += Reset;
    }

    public static INetwork Network { get; set; } = null!;
    public static IClipboard Clipboard { get; set; } = null!;
    public static IFilePicker FilePicker { get; set; } = null!;
    public static ILinks Links { get; set; } = null!;
    public static IIdentity Identity { get; set; } = null!;
    public static IPermissions Permissions { get; set; } = null!;
    public static IScreenSleep ScreenSleep { get; set; } = null!;
    public static ITextInput TextInput { get; set; } = null!;
    public static ICameras Cameras { get; set; } = null!;

    public static void Reset()
    {
        Network = new HostNetwork();
        Identity = new HostIdentity();
        Permissions = new GrantedPermissions();
        Clipboard = new ProgramClipboard();
        FilePicker = new AlbumPicker();
        var nothing = new WithoutWindow();
        (Links, ScreenSleep, TextInput, Cameras) = (nothing, nothing, nothing, nothing);
    }
}
