using System;

namespace Trevano.UI;

/// <summary>Names the scene of a screen controller.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UISceneNameAttribute(string name, bool isAdditive) : Attribute
{
    public readonly string Name = name;

    /// <summary>The scene is loaded beside the current one.</summary>
    public readonly bool IsAdditive = isAdditive;

    public UISceneNameAttribute(string name) : this(name, false) { }
}
