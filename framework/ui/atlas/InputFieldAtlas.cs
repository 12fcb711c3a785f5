namespace Trevano.UI.Atlas;

/// <summary>The pictures around an input field.</summary>
public static class InputFieldAtlas
{
    public const string TextBarRight = "TextBarRight";
    public const string TextBarWrong = "TextBarWrong";
}
