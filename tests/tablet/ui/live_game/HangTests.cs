using Xunit;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The game goes on in the very moment in which the operator taps; at a few pictures a second that is a long one.</summary>
public sealed class HangTests : ScriptedTest
{
    [Theory]
    [InlineData("End")]
    [InlineData("Manage players")]
    [InlineData("back")]
    public void A_tap_counts_also_while_the_screen_begins_anew(string button)
    {
        OpenMenu(GameStateDto.Paused);
        Tap("Manage active games");
        AwaitButton(button);
        var place = Driver.MiddleOf(Driver.Find(button));
        Driver.PressAt(place);
        Arena.GameBecomes(GameStateDto.Playing);
        Driver.Release(place);
        Settle();

        Assert.Null(Driver.FindTappable("Pause"));
    }
}
