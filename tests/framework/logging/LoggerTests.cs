/*
 * Tests the static Logger: which records are printed, which are announced, and how they are
 * worded. Enabling a channel affects printing only; Records collects what was raised, Printed what
 * reached the engine output. Most tests log a few short messages and compare these two lists,
 * which come from FrameworkTest. The last ones cover event handlers that throw, where reporting an
 * error goes through the same logger.
 */
using System;
using System.Linq;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Logs.Events;
using Xunit;

namespace Logging;

public class LoggerTests : FrameworkTest
{
    /// <summary>
    /// Exceptions has the same name as a LogChannel value, which the test of channel names depends
    /// on.
    /// </summary>
    private enum AppChannel { Exceptions, General }

    /// <summary>
    /// Each message ends in its own letter, so the printed letters show which calls got through.
    /// Warnings appear even with no channel enabled. Under All, the error E and the message M with
    /// an exception stay out, while Exceptions lets both through.
    /// </summary>
    [Theory]
    [InlineData(null, "W")]
    [InlineData(LogChannel.All, "L F W X T")]
    [InlineData(LogChannel.Exceptions, "W E X M")]
    [InlineData(LogChannel.Test, "W T")]
    [InlineData(AppChannel.General, "L F W X M")]
    public void Prints_enabled_channels_and_raises_every_record(Enum? enabled, string printed)
    {
        if (enabled is not null)
            Logger.RegisterChannel(enabled);

        Logger.Log(AppChannel.General, "L");
        Logger.LogFormat(AppChannel.General, "{0}", "F");
        Logger.LogWarning(AppChannel.General, "W");
        Logger.LogError("E");
        Logger.LogException(AppChannel.General, new Exception(), "X");
        Logger.Log(AppChannel.General, "M", new Exception());
        Logger.Log("T");

        // Entries of kind Exception accompany X and M and don't end in the message letter, so they
        // are left out.
        var lines = Printed.Where(entry => entry.Kind != LogKind.Exception).Select(entry => entry.Text[^1]);
        Assert.Equal(printed, string.Join(' ', lines));
        Assert.Equal("LFWEXMT", string.Concat(Records.Select(record => record.Record[^1])));
    }

    [Fact]
    public void Channels_are_known_by_name_only()
    {
        Assert.True(Logger.RegisterChannel(AppChannel.Exceptions));
        Assert.False(Logger.RegisterChannel(LogChannel.Exceptions));
        // The copy is taken before the channel is removed and still holds it afterwards, so
        // Channels returns a snapshot.
        var copy = Logger.Channels;
        Assert.True(Logger.UnregisterChannel(LogChannel.Exceptions));
        // The name was already removed through the other enum, hence false.
        Assert.False(Logger.UnregisterChannel(AppChannel.Exceptions));
        Assert.Equal(["Exceptions"], copy);

        Logger.RegisterChannelsByEnumType<AppChannel>();
        Assert.Equal(2, Logger.Channels.Count);
        // The method accepts any type argument at compile time and checks for an enum when it
        // runs.
        Assert.Equal("'System.Int32' must be an enumerated type",
            Assert.Throws<ArgumentException>(Logger.RegisterChannelsByEnumType<int>).Message);
        Assert.Throws<ArgumentNullException>("channel", () => Logger.RegisterChannel(null!));
    }

    [Theory]
    [InlineData(0, "P 09:03:07 [General]: x")]
    [InlineData(50, "P 09:03:07.05 [General]: x")]
    [InlineData(500, "P 09:03:07.5 [General]: x")]
    public void Header_and_time_stand_before_the_channel(int milliseconds, string record)
    {
        // The log shows local time, so the moment is built as local and converted; the result is
        // then the same in any time zone. Trailing zeros of the fraction are dropped: 50 ms gives
        // .05, 500 ms gives .5, and 0 gives no dot.
        Clock.Source = new ManualTime(new DateTime(2026, 1, 2, 9, 3, 7, milliseconds, DateTimeKind.Local).ToUniversalTime());
        Logger.Header = "P ";
        Logger.IsUseTimeFormat = true;
        Logger.Log(AppChannel.General, "x");
        Assert.Equal(record, Assert.Single(Records).Record);
    }

    /// <summary>
    /// Several plain values are joined by commas. Text that is no valid format, like a lone brace
    /// or an index beyond the arguments, is recorded as it stands instead of throwing.
    /// </summary>
    [Fact]
    public void Test_records_take_a_format_or_plain_values()
    {
        Logger.Log("a {0} b", 5);
        Logger.Log(1, 2);
        Logger.Log("x{");
        Logger.Log("{5}", 1);
        Assert.Equal(["a 5 b", "1,2", "x{", "{5}"], Records.Select(record => record.Record["[Test]: ".Length..]));
    }

    [Fact]
    public void An_exception_record_carries_the_wrapped_exception()
    {
        Logger.RegisterChannel(LogChannel.Exceptions);
        var cause = new InvalidOperationException();
        // One call prints two entries but raises a single record, whose exception is a new one
        // wrapping the cause.
        Logger.LogException(AppChannel.General, cause, "broke {0}", 1);

        Assert.Equal([LogKind.Error, LogKind.Exception], Printed.Select(entry => entry.Kind));
        var record = Assert.IsType<ExceptionRecordRegisteredEvent>(Assert.Single(Records));
        Assert.Equal("[General]: broke 1", record.Record);
        Assert.Equal("[General]:  stacktrace: ", record.Exception.Message);
        Assert.Same(cause, record.Exception.InnerException);
    }

    [Fact]
    public void A_failing_subscriber_is_named_and_the_others_still_run()
    {
        var calls = "";
        Action<string> handler = text => calls += text + 1;
        handler += Fail;
        handler += text => calls += text + 3;

        // The second handler throws, yet the third still runs and the failure becomes a record.
        // SafeInvoke below lets the exception out; both accept a null delegate.
        handler.SecuredInvoke("a");

        Assert.Equal("a1a3", calls);
        Assert.Equal("[Exceptions]: Error in event handler 'LoggerTests.Fail'", Assert.Single(Records).Record);
        Assert.Throws<InvalidOperationException>(() => handler.SafeInvoke("b"));
        ((Action?)null).SafeInvoke();
        ((Action?)null).SecuredInvoke();
    }

    /// <summary>
    /// Reporting the failure through the event would call the failing subscriber again without end.
    /// The failure is therefore printed, once per message, while Records holds just the two
    /// messages.
    /// </summary>
    [Fact]
    public void A_failing_log_subscriber_is_not_told_of_its_own_failure()
    {
        Logger.RegisterChannel(LogChannel.Exceptions);
        Logger.RecordRegistered += _ => throw new InvalidOperationException();
        Logger.Log(AppChannel.General, "x");
        Logger.Log(AppChannel.General, "y");

        Assert.Equal(2, Records.Count);
        Assert.Equal(2, Printed.Count(entry => entry.Kind == LogKind.Error));
    }

    /// <summary>
    /// A named method, because its name is part of the expected text; a lambda would have a
    /// generated one.
    /// </summary>
    private static void Fail(string text) => throw new InvalidOperationException();
}
