/*
 * Holds the sprite names of switches as constants for lookup by name in an atlas; that lookup is
 * case-sensitive, so a changed letter here means no picture is found.
 */
namespace Trevano.UI.Atlas;

/// <summary>The pictures of switches.</summary>
public static class SwitchButtonAtlas
{
    public const string ToogleBtnNotEnabling = "ToogleBtnNotEnabling";
    public const string ToogleBtnOff = "ToogleBtnOff";
    public const string ToogleBtnOn = "ToogleBtnOn";
    public const string ToogleBtnYellow = "ToogleBtnYellow";
    public const string indicator_not_enabling = "indicator_not_enabling";
    public const string indicator_off = "indicator_off";
    public const string indicator_on = "indicator_on";
    public const string indicator_yellow = "indicator_yellow";
}
