using System.Numerics;

namespace Engine.UI;

/// <summary>
/// Lies unseen over controls that change under the finger, and takes the second half of a double tap, which was not meant for what
/// has come in their place. Everywhere else, and a moment later, taps go through.
/// </summary>
public sealed class DoubleTapGuard : Component, IHitFilter
{
    private const double Seconds = 0.35;
    private const float Reach = 60;

    private Vector2 _place;
    private double _until = double.NegativeInfinity;

    /// <summary>The latest tap has put other controls in its place.</summary>
    public void Arm()
    {
        if (EventSystem.Of(Host) is { } events) (_place, _until) = (events.LastPress.Place, events.LastPress.Time + Seconds);
    }

    public bool IsHit(Vector2 stagePoint, Camera? camera) => Clock.RealTime < _until && Vector2.Distance(stagePoint, _place) <= Reach;
}
