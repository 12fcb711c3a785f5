namespace Engine.UI;

/// <summary>Below each other in portrait, side by side in landscape.</summary>
public sealed class SidesLayoutGroup : LineLayoutGroup
{
    protected override int Line => Host.Stage is { Screen.IsLandscape: true } ? 0 : 1;
}
