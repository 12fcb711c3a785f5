/*
 * Runs scale, fade, move, shake and punch tweens on stage objects and checks their end values and
 * the outcome they report. A test starts its tweens, lets Driver move time on and then reads the
 * objects. Listen ties a token to a test: it turns the two outcomes into a list of strings, so
 * that one comparison shows which outcome came, how often and for which object.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.Utils;
using Xunit;

namespace Utils;

public class TweenTests : StageTest
{
    private static List<string> Listen(AsyncToken<SceneObject> token)
    {
        // Both callbacks go on filling this list after it is returned, so read it only once time
        // has moved on.
        var calls = new List<string>();
        token.AddResponder(new Responder<SceneObject>(go => calls.Add("done " + go.Name), go => calls.Add("lost " + go.Name)));
        return calls;
    }

    [Fact]
    public void A_tween_tells_that_it_completed_or_vanished()
    {
        var (kept, lost) = (SceneObject.OnStage("kept"), SceneObject.OnStage("lost"));
        var keptCalls = Listen(kept.ScaleToWithAsyncToken(new Vector3(2), 0.5f, 0));
        // Five seconds outlast the 1.6 that this test plays, so only Destroy can end this tween.
        var lostCalls = Listen(lost.ScaleToWithAsyncToken(new Vector3(2), 5, 0));
        Assert.True(kept.IsPlayedTween());
        lost.Destroy();
        Driver.Seconds(0.6);
        Assert.Equal(["done kept"], keptCalls);
        Assert.Equal((new Vector3(2), false), (kept.Rect.Scale, kept.IsPlayedTween()));
        Driver.Seconds(1);
        Assert.Equal(["lost lost"], lostCalls);
    }

    [Fact]
    public void Fades_keep_apart_and_begin_at_once_only_without_a_delay()
    {
        var (now, later) = (new Image(), new Image());
        SceneObject.OnStage("now").Add(now).Host.FadeFromToWithAsyncToken(0.2f, 1, 1, 0);
        SceneObject.OnStage("later").Add(later).Host.FadeFromToWithAsyncToken(0.4f, 0, 1, 0.5f);
        // Read before time moves: the fade without a delay already shows its start value 0.2, the
        // delayed one still has alpha 1 and not 0.4.
        Assert.Equal((0.2f, 1f), (now.Color.A, later.Color.A));
        Driver.Seconds(2);
        Assert.Equal((1f, 0f), (now.Color.A, later.Color.A));
    }

    [Fact]
    public void Moves_end_where_they_should_and_shakes_where_they_began()
    {
        var child = new SceneObject("child");
        var parent = SceneObject.OnStage("parent");
        child.SetParent(parent);
        parent.Rect.AnchoredPosition = new Vector2(100, 0);
        child.MoveToLocal(new Vector3(0, 5, 0), 0.5f, 0);
        Driver.Seconds(1);
        Assert.Equal(new Vector3(0, 5, 0), child.Rect.LocalPosition);
        child.MoveToWithAsyncToken(new Vector3(0, 7, 0), 0.5f, 0, Curve.Linear);
        Driver.Seconds(1);
        // This target is not local: the parent stands at x = 100, so x = 0 becomes 0 - 100 = -100.
        Assert.Equal(new Vector3(-100, 7, 0), child.Rect.LocalPosition);

        var moved = false;
        var calls = Listen(child.ShakePositionWithAsync(new Vector3(10), 0.5f, 0));
        Listen(child.PunchScaleWithAsync(new Vector3(1), 0.5f, 0));
        for (var i = 0; i < 40; i++)
        {
            Driver.Frames();
            // Needs one frame in which position and scale are both off, which proves that shake
            // and punch run together.
            moved |= Vector3.Distance(child.Rect.LocalPosition, new Vector3(-100, 7, 0)) > 1 && child.Rect.Scale != Vector3.One;
        }

        Assert.True(moved);
        Assert.Equal((new Vector3(-100, 7, 0), Vector3.One), (child.Rect.LocalPosition, child.Rect.Scale));
        Assert.Equal(["done child"], calls);
    }
}
