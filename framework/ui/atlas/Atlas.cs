using System.Collections.Generic;
using Engine;

namespace Trevano.UI.Atlas;

/// <summary>Pictures that belong together, found by name.</summary>
public sealed class Atlas : Component
{
    public List<Sprite> SpriteList { get; init; } = [];

    /// <summary>Upper and lower case count.</summary>
    public Sprite? GetSpriteByName(string spriteName) => SpriteList.Find(sprite => sprite.Name == spriteName);
}
