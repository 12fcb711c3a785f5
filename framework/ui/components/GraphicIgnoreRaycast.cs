using System.Numerics;
using Engine;
using Engine.UI;

namespace Trevano.UI;

/// <summary>Lets touches through the graphic on its object.</summary>
public sealed class GraphicIgnoreRaycast : Component, IHitFilter
{
    public bool IsHit(Vector2 stagePoint, Camera? camera) => false;
}
