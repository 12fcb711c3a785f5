/*
 * Checks whom AsyncCall and EmptyAsyncCall tell about a success or a fault, by letting the
 * listeners add to one string whose final value shows who was called.
 */
using System;
using Trevano.Core;
using Xunit;

namespace Core;

public class AsyncCallTests : FrameworkTest
{
    [Fact]
    public void Every_listener_gets_the_result_though_one_fails()
    {
        var call = new AsyncCall<int>();
        var told = "";
        var late = new AsyncListener<int>(result => told += "late" + result);
        // The first two listeners try to change the list while it is being told. Each attempt
        // leaves a record and has no effect, and the third listener still gets its 5.
        call.AddListener(new(_ => call.AddListener(late)));
        call.AddListener(new(_ => call.RemoveListener(late), () => told += "fault"));
        call.AddListener(new(result => told += result));

        call.FireSuccess(5);
        Assert.Equal("5", told);
        Assert.Equal(2, Records.Count);

        call.AddListener(late);
        call.RemoveListener(late);
        call.FireFault();
        Assert.Equal("5fault", told);
    }

    [Fact]
    public void A_result_of_another_type_reaches_nobody()
    {
        var call = new AsyncCall<int>();
        call.AddListener(new(_ => Assert.Fail()));
        Assert.Throws<InvalidCastException>(() => call.FireSuccess("5"));
        // Plain unboxing of null would throw NullReferenceException, but callers get the same
        // exception as for a wrong type.
        Assert.Throws<InvalidCastException>(() => call.FireSuccess(null));
        Assert.Empty(Records);
    }

    [Fact]
    public void A_call_without_result_ends_well_or_badly()
    {
        var call = new EmptyAsyncCall();
        var told = "";
        call.AddListener(new(() => told += "s", () => told += "f"));
        call.AddListener(new(() => told += "s"));
        call.FireSuccess();
        call.FireFault();
        Assert.Equal("ssf", told);
    }
}
