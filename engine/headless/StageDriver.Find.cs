using System;
using System.Collections.Generic;
using System.Text;
using Engine.UI;

namespace Engine;

public sealed partial class StageDriver
{
    /// <summary>What is on the screen with this text or, if there is none, with this name.</summary>
    public SceneObject Find(string textOrName) => TryFind(textOrName)
        ?? throw new InvalidOperationException($"There is no '{textOrName}' on the screen.{Environment.NewLine}{Describe()}");

    /// <summary>The widget of a kind that belongs to a text or name: on the object itself, above it or below it.</summary>
    public T Find<T>(string textOrName) where T : Component
    {
        var found = Find(textOrName);
        return found.GetInParents<T>() ?? found.GetInChildren<T>()
            ?? throw new InvalidOperationException($"'{textOrName}' belongs to no {typeof(T).Name}.{Environment.NewLine}{Describe()}");
    }

    public bool Shows(string textOrName) => TryFind(textOrName) is not null;

    /// <summary>Every text on the screen, in drawing order.</summary>
    public List<string> Texts()
    {
        var texts = new List<string>();
        foreach (var text in Stage.FindAll<Text>())
            if (text.IsActiveAndEnabled && text.Value != "" && ShownArea(text.Host) is not null) texts.Add(text.Value);
        return texts;
    }

    private SceneObject? TryFind(string textOrName) => FindAll(textOrName) is [var first, ..] ? first : null;

    /// <summary>Those with the text come before those with the name.</summary>
    private List<SceneObject> FindAll(string textOrName)
    {
        var found = new List<SceneObject>();
        foreach (var text in Stage.FindAll<Text>())
            if (text.IsActiveAndEnabled && text.Value == textOrName) found.Add(text.Host);
        foreach (var component in Stage.FindAll<Component>())
            if (component.Host.Name == textOrName && !found.Contains(component.Host)) found.Add(component.Host);
        return found.FindAll(item => ShownArea(item) is not null);
    }

    /// <summary>The part of an object that lies on the screen and inside the boxes around it; null when it cannot be seen.</summary>
    private Rect? ShownArea(SceneObject item)
    {
        if (!item.ActiveInHierarchy) return null;
        var area = Common(item.Rect.WorldRect, new Rect(0, 0, Stage.Screen.CanvasSize.X, Stage.Screen.CanvasSize.Y));
        for (var above = item; above is not null && area is not null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is { Alpha: 0 }) return null;
            if (above.Get<Clip>() is { Enabled: true }) area = Common(area.Value, above.Rect.WorldRect);
        }
        return area;
    }

    private static Rect? Common(Rect a, Rect b)
    {
        var (x, y) = (Math.Max(a.X, b.X), Math.Max(a.Y, b.Y));
        var (right, top) = (Math.Min(a.Right, b.Right), Math.Min(a.Top, b.Top));
        return right > x && top > y ? new Rect(x, y, right - x, top - y) : null;
    }

    /// <summary>What else the text of a failure should say, such as the log.</summary>
    public Func<string>? DescribeMore { get; set; }

    /// <summary>Says what is on the screen, for the text of a failure.</summary>
    public string Describe()
    {
        var text = new StringBuilder("On the screen");
        if (Stage.Scenes.Current != "") text.Append(" of ").Append(Stage.Scenes.Current);
        text.Append(": ");
        var texts = Texts();
        text.AppendJoin(", ", texts.ConvertAll(static t => $"\"{t}\""));
        if (texts.Count == 0) text.Append("no text");
        var controls = Stage.FindAll<Selectable>().FindAll(c => ShownArea(c.Host) is not null);
        if (controls.Count > 0)
            text.Append("; controls: ").AppendJoin(", ",
                controls.ConvertAll(static c => $"{c.Host.Name} ({c.GetType().Name}{(c.IsInteractable ? "" : ", disabled")})"));
        if (DescribeMore is not null) text.AppendLine().Append(DescribeMore());
        return text.ToString();
    }
}
