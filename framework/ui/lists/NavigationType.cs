/*
 * Chooses the scroll axis; Horizontal, being zero, is the default.
 */
namespace Trevano.UI.Controls;

public enum NavigationType
{
    Horizontal,
    Vertical,
}
