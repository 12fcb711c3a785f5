using System;
using System.Collections.Generic;
using Engine;

namespace Trevano.Core;

/// <summary>Works through a long list on the main thread, a slice in each frame, so that no frame is late.</summary>
public static class FrameSlices
{
    private const int ItemsPerFrame = 2000;

    /// <summary>The first slice is done at once, and with it a list of ordinary length.</summary>
    public static void ForEach<T>(IReadOnlyList<T> items, Action<T> work, Action onDone)
    {
        Continue(0);

        void Continue(int start)
        {
            var end = Math.Min(start + ItemsPerFrame, items.Count);
            for (var i = start; i < end; i++) work(items[i]);
            if (end == items.Count) onDone();
            else Stage.Post(() => Continue(end));
        }
    }
}
