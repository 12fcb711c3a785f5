using Engine;

namespace Trevano.Core;

/// <summary>Keeps its object when another screen is loaded.</summary>
public sealed class DontDestroy : Component
{
    protected override void HandleWake() => Host.SurvivesSceneLoads = true;
}
