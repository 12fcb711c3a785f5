using System;

namespace Engine;

/// <summary>Marks the static method that makes a screen's objects: <c>static SceneObject Admin()</c>.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>
/// Marks the static method that makes a fresh copy of what is known under a path: <c>static SceneObject ConfirmPopUp()</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
