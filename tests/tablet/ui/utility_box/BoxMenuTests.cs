/*
 * Taps through the tablet's box menu against a scripted arena and checks which ids it offers,
 * which one is chosen and what Start sends. The tap on "Utility box displays" brings up the menu
 * and its id list, so whatever shapes the first answer is arranged before it. Later answers are
 * steered by holding, failing or accepting the request by its type.
 */
using System.IO;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.UI;

public sealed class BoxMenuTests : ScriptedTest
{
    private Dropdown Ids => Current<UtilityBoxMenuSceneController>().View.DrpUtilityBoxId;

    /// <summary>
    /// With 14, 15 and 17 on offer, a last used 17 is chosen, while null and the unlisted 99 both
    /// fall back to the lowest id, 14.
    /// </summary>
    [Theory]
    [InlineData(null, "14")]
    [InlineData(17, "17")]
    [InlineData(99, "14")]
    public void The_ids_ascend_with_the_last_used_one_chosen_and_the_started_one_is_saved(int? lastUsed, string chosen)
    {
        SampleBox.Ammo();
        OpenMenu();
        AppModel.Instance.UtilityBoxId = lastUsed;
        Tap("Utility box displays");
        Assert.Equal(["14", "15", "17"], Ids.Options.Select(option => option.Text));
        Assert.Equal(chosen, Ids.Caption);

        Choose("box id", "15");
        Tap("Start");

        Assert.Equal(15, Arena.Last<GetUBoxDisplayDataRequest>().DeviceId);
        Assert.Contains(Directory.GetFiles(Folder), file => File.ReadAllText(file).Replace(" ", "").Contains("BoxId\":15"));
    }

    [Fact]
    public void The_list_catches_up_by_itself_and_keeps_the_choice()
    {
        // Hold comes before the link returns, so the refresh stays pending until Fail rejects it.
        // The extra 0.1 seconds step past the retry pause, and the repeated request then gets a
        // different list, in which 15 still exists and stays chosen.
        SampleBox.Ammo();
        OpenMenu();
        Tap("Utility box displays");
        Choose("box id", "15");
        LinkGoesDown();
        Arena.Hold(GET_REGISTERED_UBOX_DEVICES);
        LinkComesBack();
        Fail(GET_REGISTERED_UBOX_DEVICES);
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);
        Reply(GET_REGISTERED_UBOX_DEVICES, "'ArmoryColorToDeviceIds':{'Red':[3,15]}");

        Assert.Equal(["3", "15"], Ids.Options.Select(option => option.Text));
        Assert.Equal(("15", false), (Ids.Caption, Shows("Retry")));
    }

    [Fact]
    public void A_list_that_fails_can_be_asked_for_again_or_given_up()
    {
        // No sample box is set up, so the first request fails. After Accept, Retry yields an empty
        // list, and tapping Start leaves the menu open, since Ids can still read its caption.
        OpenMenu();
        Tap("Utility box displays");
        Assert.True(Shows("Something went wrong.."));
        Tap("Cancel");

        Tap("Utility box displays");
        Assert.False(CanTap("Start"));
        Arena.Accept(GET_REGISTERED_UBOX_DEVICES);
        Tap("Retry");
        Tap("Start");
        Assert.Equal("No boxes", Ids.Caption);

        Press(Key.Escape);
        Current<AdminSceneController>();
    }
}
