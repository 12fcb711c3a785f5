/*
 * Runs one call on a CloudBench and notes which callbacks a Lifetime lets through, and in what
 * order. A 200 with the body null is a fault to the listener that takes content, yet done to the
 * one that takes none.
 */
using System.Collections.Generic;
using System.Net.Http;
using Trevano.Core;
using Xunit;
using Zorvex.Network.RestClient;

namespace Tablet.Tests.Cloud;

public sealed class AwaitedCallTests
{
    [Theory]
    [InlineData(200, "[1]", false, "content done result")]
    [InlineData(200, "null", false, "fault done result")]
    [InlineData(503, "", false, "fault fault result")]
    [InlineData(200, "[1]", true, "")]
    public void Only_a_living_caller_is_told_and_never_of_content_that_is_missing(int status, string body, bool hasEnded, string expected)
    {
        var bench = new CloudBench { Answer = _ => (status, body) };
        var (life, told) = (new Lifetime(), new List<string>());
        var call = bench.Client().ExecuteWebCall<List<int>>(new RestRequest("/route", HttpMethod.Get), "Call");
        life.When(call, _ => told.Add("content"), _ => told.Add("fault"));
        life.When(call, () => told.Add("done"), _ => told.Add("fault"));
        life.When(call, _ => told.Add("result"));
        // Actions handed to the main thread run only inside Await, so the lifetime ends before the
        // result can be delivered.
        if (hasEnded) life.End();

        bench.Await(call);

        Assert.Equal(expected, string.Join(' ', told));
    }
}
