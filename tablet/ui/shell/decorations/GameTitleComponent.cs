/*
 * Lets a screen set the text and the colour of its title bar.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A screen's title bar.</summary>
public sealed class GameTitleComponent : TrvComponent
{
    public Text TitleLabel { get; set; } = null!;

    public string Title { set => TitleLabel.Value = value; }
    /// <summary>
    /// Colours every image below the host, hidden ones too, so that a part shown later already
    /// matches.
    /// </summary>
    public Color TitleColor { set { foreach (var image in Host.GetAllInChildren<Image>(includeInactive: true)) image.Color = value; } }
}
