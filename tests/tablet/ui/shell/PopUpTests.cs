/*
 * Tests the confirm and password pop-ups and the box for the arena's address, all above the
 * sign-in screen that the constructor opens. Much of it concerns the back key: Escape goes to
 * whatever lies on top, and on the bare sign-in screen it asks the application to quit. Pop-ups
 * are opened through UIManager and need Settle before they get input. Their outcome is read from
 * the Closed signal or from the pop-up itself.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;
using Zorvex.CorranCustomer.UI.PopUps.ManualScoringGame;
using Zorvex.Network.ArenaClient.Corran;

namespace Vorbelkantis.Tests.UI;

/// <summary>The pop-ups that screens share, above the sign-in screen.</summary>
public sealed class PopUpTests : ScriptedTest
{
    public PopUpTests() => OpenSignIn();

    [Theory]
    [InlineData("Confirm", true)]
    [InlineData("Cancel", false)]
    [InlineData("the back key", false)]
    public void A_question_tells_its_opener_the_answer(string answer, bool expected)
    {
        object? result = null;
        // Selects the button under the pop-up, so that Enter would press it if keys still went to
        // the screen below.
        EventSystem.Current!.Select(Driver.Find<Button>("Login as Admin").Host);
        UIManager.OpenPopUp<ConfirmPopUpController>(new ConfirmPopUpController.Params("Info", "Sure?", "Confirm", "Cancel"))
            .Closed.Add(popUp => result = popUp.Result);
        Settle();
        Press(Key.Enter);
        Assert.True(Shows("Login as Admin"), "a key goes past the pop-up");
        if (answer == "the back key") Press(Key.Escape);
        else Tap(answer);

        // The result starts as null, so even the cases that expect false prove that Closed was
        // raised.
        Assert.Equal(expected, result);
        // The Escape that closes the pop-up must be used up by it and not also quit the
        // application.
        Assert.False(Driver.Stage.QuitRequested);
        Driver.Frames();
        Press(Key.Escape);
        Assert.True(Driver.Stage.QuitRequested, "the back key does not belong to the screen again");
    }

    [Fact]
    public void The_back_key_takes_one_thing_at_a_time_from_the_top()
    {
        Tap("Login as Admin");
        var login = Driver.Find<InputField>("operator field");
        Assert.True(login.IsEditing);
        Press(Key.Escape);
        Assert.Equal((false, true), (login.IsEditing, Shows("password field")));

        var lower = UIManager.OpenPopUp<ConfirmPopUpController>(new ConfirmPopUpController.Params("Info", "Sure?", "Yes", "No"));
        var upper = UIManager.OpenPopUp<ManualScoringPasswordRequiredPopupController>();
        Settle();
        // While the blocker is up, Escape must do nothing, so the password field of the upper
        // pop-up is still being edited afterwards.
        UIManager.ShowBlocker(false);
        Press(Key.Escape);
        UIManager.HideBlocker();
        Assert.True(upper.PasswordInputField.IsEditing, "the key passes the blocker");

        var left = new List<(bool Upper, bool Lower, bool OperatorView)>();
        for (var i = 0; i < 4; i++)
        {
            Press(Key.Escape);
            left.Add((upper.IsAlive, lower.IsAlive, Shows("password field")));
        }
        // The first Escape ends the editing in the upper pop-up, the second closes that pop-up,
        // the third closes the lower one and the fourth leaves the operator form.
        Assert.Equal([(true, true, true), (false, true, true), (false, false, true), (false, false, false)], left);
        Assert.False(Driver.Stage.QuitRequested);
    }

    [Theory]
    [InlineData(null, "", false)]
    [InlineData("", "", false)]
    [InlineData("Secret", "secret", false)]
    [InlineData("Secret", "Secret", true)]
    public void Only_the_operators_own_password_is_accepted(string? password, string typed, bool expected)
    {
        // A null password stands for no cached operator at all, not for an operator without a
        // password.
        AppCache.Instance.Admin = password is null ? null : new AdminCache { CorranAdminPassword = password };
        var popUp = UIManager.OpenPopUp<ManualScoringPasswordRequiredPopupController>();
        Settle();
        // Types without tapping the field first, so the pop-up has to put the cursor there itself
        // when it opens.
        Driver.Type(typed);
        Tap("Confirm");
        Assert.Equal(expected, popUp.Confirmed);
        Assert.Equal(!expected, Shows("Wrong password"));
        // A wrong entry is cleared, so the next attempt starts from an empty field.
        if (!expected) Assert.Equal("", popUp.PasswordInputField.Value);
    }

    [Fact]
    public void Staff_change_the_address_of_the_arena()
    {
        var arenaSwitch = Driver.Stage.Find<ConnectToCorranComponent>()!.Host;
        Assert.Equal(CorranClientState.Connected, Arena.State);
        Tap(arenaSwitch);
        Tap("Disconnect");
        Assert.Equal(CorranClientState.Disconnected, Arena.State);

        // A bare number, an IPv6 address and a part with a leading zero are refused too, although
        // .NET's own address parser takes them. A check by that parser alone would therefore not
        // pass.
        foreach (var wrong in new[] { "arena", "1", "::1", "10.0.0.256", "10.0.0.010" })
        {
            Address.Value = wrong;
            Tap("Connect");
            Press(Key.Escape);
            // Escape throws the refused text away and brings back the address in use.
            Assert.Equal("192.168.0.10", Address.Value);
        }

        // Set while the box is already open, so the port has to be read when connecting.
        Settings["ArenaPort"] = "27500";
        Address.Value = "10.0.0.7";
        Tap("Connect");
        Assert.Equal("10.0.0.7:27500", Arena.Address!.ToString());
        Assert.Equal("10.0.0.7", AppModel.Load(Trevano.Data.StorageType.Documents, AppModel.FILE_NAME).CorranConnection.CorranIp);
        Assert.True(Shows("Disconnect"));
        // The address is locked as long as the connection stands; it can be changed only after a
        // disconnect.
        Assert.False(Address.Interactable);

        Press(Key.Escape);
        Assert.True(Shows("Login as Admin"));
    }

    private InputField Address => Driver.Find<InputField>("address field");
}
