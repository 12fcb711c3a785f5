using System.Collections.Generic;

namespace Engine;

/// <summary>Pictures known by name: the drawn icons and those shipped with the program.</summary>
public static class Pictures
{
    private static readonly Dictionary<string, Sprite> Known = [];

    static Pictures() => Icon.Register();

    public static IReadOnlyCollection<string> Names => Known.Keys;

    public static void Add(string name, Sprite sprite)
    {
        sprite.Name = name;
        Known[name] = sprite;
    }

    /// <summary>Null and a warning when nothing has that name.</summary>
    public static Sprite? Find(string name)
    {
        if (Known.TryGetValue(name, out var sprite)) return sprite;
        Log.Warning($"There is no picture '{name}'.");
        return null;
    }
}
