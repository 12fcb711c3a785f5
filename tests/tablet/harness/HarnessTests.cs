/*
 * Tests the test harness itself by making a scripted test go wrong on purpose and checking that it
 * notices. Case is created by hand inside each test, so xUnit does not end it; the tests dispose
 * of it themselves, and that is when logged exceptions are compared with the expected ones.
 */
using System;
using Engine;
using Trevano;
using Xunit;
using Xunit.Sdk;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests;

/// <summary>The harness must see what goes wrong, or every other test may pass in vain.</summary>
public sealed class HarnessTests
{
    private sealed class Case : ScriptedTest
    {
        public void ThrowOnStage()
        {
            Stage.Post(static () => throw new InvalidOperationException("planted"));
            Settle();
        }

        public void Expect(string text) => Log.Expect(text);

        public void WaitInVain()
        {
            OpenMenu(GameStateDto.Playing);
            // Without an answer to END_GAME the game is never replaced, so "Game type" cannot
            // appear.
            Arena.Ignore(END_GAME);
            Tap("Create new game");
            Tap("Confirm");
            // Set only now, so that the steps before keep their usual patience and just the last
            // wait fails at once.
            Driver.Patience = TimeSpan.Zero;
            Await("Game type");
        }
    }

    /// <summary>
    /// An unexpected exception is reported even if another was expected, and an expected one that
    /// never comes is a failure too.
    /// </summary>
    [Theory]
    [InlineData("stage", null, "planted")]
    [InlineData("logger", null, "planted")]
    [InlineData("stage", "another", "planted")]
    [InlineData(null, "planted", "No exception was logged")]
    [InlineData("stage", "planted", null)]
    public void A_logged_exception_fails_a_test_unless_it_is_expected(string? caughtBy, string? expected, string? failure)
    {
        var test = new Case();
        if (expected is not null) test.Expect(expected);
        if (caughtBy == "stage") test.ThrowOnStage();
        // no channel is enabled, so this one is never printed
        if (caughtBy == "logger") Logger.LogException(new InvalidOperationException("planted"));

        // Passes if disposing throws nothing.
        if (failure is null) test.Dispose();
        else Assert.Contains(failure, Assert.Throws<FailException>(test.Dispose).Message);
    }

    [Fact]
    public void A_wait_that_fails_tells_its_aim_the_screen_and_the_log()
    {
        using var test = new Case();

        var message = Assert.Throws<TimeoutException>(test.WaitInVain).Message;

        Assert.All(["\"Game type\"", "\"Create new game\"", "no answer to END_GAME"], part => Assert.Contains(part, message));
    }
}
