using System.Collections.Generic;

namespace Engine.UI;

/// <summary>Gives the back key to exactly one taker: the field being edited, else the topmost <see cref="IBackHandler"/>.</summary>
internal static class BackKey
{
    public static void Press(Stage stage)
    {
        var system = stage.EventSystems.Current;
        // blocked input, a screen that is being left and a field of the immediate pass leave nothing to go back from
        if (system is { IsActiveAndEnabled: false } or { RefusesAnswers: true }) return;
        if (stage.Scenes.IsLoading || stage.GuiPass.IsEditing) return;

        if (system?.Focus?.Get<InputField>() is { IsEditing: true } field)
        {
            // while a text is composed the key belongs to the input method
            if (field.Composition.Length == 0) system.Select(null);
            return;
        }
        Topmost(stage)?.OnBack();
    }

    /// <summary>In the order of drawing: by canvas, then the later in the tree, so a screen comes after all that it holds.</summary>
    private static IBackHandler? Topmost(Stage stage)
    {
        IBackHandler? top = null;
        var topPlace = (Canvas: -1, IsOverlay: false);
        foreach (var handler in stage.FindAll<IBackHandler>())
        {
            if (handler is not Component { IsActiveAndEnabled: true } component) continue;
            var place = (CanvasIndex(stage.Canvases.All, component.Host), handler.IsOverlay);
            if (place.CompareTo(topPlace) >= 0) (top, topPlace) = (handler, place);
        }
        return top;
    }

    /// <summary>The nearest canvas around the object; for a controller above its canvases, the lowest of those.</summary>
    private static int CanvasIndex(List<Canvas> canvases, SceneObject item)
    {
        for (var outer = item; outer is not null; outer = outer.Parent)
            if (outer.Get<Canvas>() is { } canvas && canvases.IndexOf(canvas) is >= 0 and var index) return index;
        return canvases.FindIndex(canvas => canvas.Host.IsWithin(item));
    }
}
