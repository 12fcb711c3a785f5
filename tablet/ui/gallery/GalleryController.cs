/*
 * Ties each tab to the page at the same index, so both arrays must be set in the same order before
 * waking. Show leaves just one page active.
 */
using Engine;
using Engine.UI;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Changes between the pages of the gallery.</summary>
internal sealed class GalleryController : Component
{
    public TabButton[] Tabs { get; set; } = [];
    public SceneObject[] Pages { get; set; } = [];

    protected override void HandleWake()
    {
        for (var i = 0; i < Tabs.Length; i++)
        {
            // The handler needs its own copy, as the loop variable moves on.
            var page = i;
            Tabs[i].Clicked.Add(() => Show(page));
        }
        Show(0);
    }

    public void Show(int page)
    {
        Tabs.Choose(page);
        for (var i = 0; i < Pages.Length; i++) Pages[i].Active = i == page;
    }
}
