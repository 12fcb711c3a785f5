/*
 * Checks how the REST client turns an answer into a result, and what it caches, logs and tells its
 * listeners. CloudBench plays the server: a test sets Answer to a function that gives status and
 * body, starts a call on a client of the bench and lets the bench wait for the result. Afterwards
 * the test looks at that result or at what the bench has gathered in Requests, Records and
 * Exceptions.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Engine;
using Xunit;
using Zorvex.Network.RestClient;

namespace Tablet.Tests.Cloud;

public sealed class WebCallTests
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so the gathered lists start empty and can be
    /// counted exactly.
    /// </summary>
    private readonly CloudBench _bench = new();

    /// <summary>
    /// A null cause means success, which an empty 200 is but a 204 is not. The fault depends on the
    /// body alone: an object with a message but no errorType gives the empty fault, while an
    /// unknown errorType or a body that is no such object gives none.
    /// </summary>
    [Theory]
    [InlineData(200, "", null, null)]
    [InlineData(204, "", WebServerErrorStatus.ServiceFault, null)]
    [InlineData(302, "", WebServerErrorStatus.ServiceFault, null)]
    [InlineData(401, "{\"error\":\"invalid_token\"}", WebServerErrorStatus.Unauthorized, null)]
    [InlineData(408, "", WebServerErrorStatus.TimedOut, null)]
    [InlineData(504, "<html>", WebServerErrorStatus.TimedOut, null)]
    [InlineData(503, "{\"message\":\"Busy\"}", WebServerErrorStatus.ServiceFault, typeof(WebCallEmptyFault))]
    [InlineData(400, "{\"errorType\":\"Validation\",\"fieldErrors\":[{\"field\":\"email\"}]}",
        WebServerErrorStatus.ServiceFault, typeof(WebCallValidationFault))]
    [InlineData(
        409, "{\"errorType\":\"Conflict\",\"code\":\"DuplicateLogin\"}", WebServerErrorStatus.ServiceFault, typeof(WebCallConflictFault))]
    [InlineData(500, "{\"errorType\":\"Standard\"}", WebServerErrorStatus.ServiceFault, typeof(WebCallStandardFault))]
    [InlineData(500, "{\"errorType\":\"Other\"}", WebServerErrorStatus.ServiceFault, null)]
    [InlineData(500, "[]", WebServerErrorStatus.ServiceFault, null)]
    public void A_status_and_its_body_become_a_cause_and_a_fault(int status, string body, WebServerErrorStatus? cause, Type? fault)
    {
        _bench.Answer = _ => (status, body);

        var result = _bench.Await(_bench.Client().ExecuteWebCall(new RestRequest("/route", HttpMethod.Get), "Call"));

        Assert.Equal((cause, fault), (result.Error?.Status, result.Error?.Fault?.GetType()));
        Assert.Equal((cause is null, status), (result.IsSuccessful, (int)result.HttpStatus));
    }

    [Theory]
    [InlineData("\"DuplicateLogin\"", "DuplicateLogin")]
    [InlineData("2", "2")]
    public void A_fault_keeps_what_the_server_said(string sentCode, string code)
    {
        // The code goes in without added quotes, so the second case sends the number 2, which must
        // come out as the text "2".
        _bench.Answer = _ => (409, $$"""{"errorType":"Conflict","code":{{sentCode}},"message":"Taken"}""");

        var result = _bench.Await(_bench.Client().ExecuteWebCall(new RestRequest("/", HttpMethod.Post), "Call"));

        var fault = Assert.IsType<WebCallConflictFault>(result.Error!.Fault);
        Assert.Equal((ErrorFaultType.Conflict, code, "Taken"), (fault.ErrorType, fault.Code, fault.Message));
    }

    [Fact]
    public void An_answer_is_read_as_the_type_that_the_caller_expects()
    {
        // A caller that expects a string gets the body untouched, quotes included.
        Assert.Equal("\"Pin\"", Read<string>("\"Pin\"").Response);
        Assert.Equal(43, Read<int>("43").Response);
        Assert.Equal([1, 2], Read<List<int>>("[1,2]").Response);
        Assert.Equal("x", Read<ValidationFieldError>("""{"FIELD":"x","unknown":{}}""").Response!.Field);
        // An empty body is a success without a response for a list, but an error for an int, as
        // the loop below shows.
        Assert.Equal((true, null), (Read<List<int>>("").IsSuccessful, Read<List<int>>("").Response));

        // A caller that expects nothing accepts any JSON and blank text, though not HTML.
        foreach (var anything in new[] { "true", "[1]", " \r\n", "null" })
            Assert.Null(Read<WebCallEmptyResponse>(anything).Error);

        foreach (var unreadable in new[] { Read<int>(""), Read<int>("many"), Read<int>("43 44") })
            Assert.Equal(WebServerErrorStatus.Error, unreadable.Error!.Status);
        Assert.Equal(WebServerErrorStatus.Error, Read<WebCallEmptyResponse>("<html>").Error!.Status);
        // Three unreadable ints and the HTML page make four; the reads that went well must have
        // logged nothing.
        Assert.Equal(4, _bench.Exceptions.Count);
    }

    /// <summary>
    /// One byte over the limit. It is read as a string, which needs no parsing, so only the length
    /// can make it fail.
    /// </summary>
    [Fact]
    public void An_answer_that_is_too_long_to_hold_fails() =>
        Assert.Equal(WebServerErrorStatus.Error, Read<string>(new string('x', WebFetch.MostBytes + 1)).Error?.Status);

    [Fact]
    public void Listeners_run_in_order_and_a_failing_one_costs_the_others_nothing()
    {
        var order = new List<string>();
        _bench.Answer = _ => (200, "1");
        var client = _bench.Client();
        client.WebCallSucceed += _ => order.Add("event");
        var call = client.ExecuteWebCall<int>(new RestRequest("/", HttpMethod.Get), "Call");
        call.AddListener(_ => throw new InvalidOperationException("listener"));
        call.AddListener(_ => order.Add("second"));

        _bench.Await(call);

        // The call's own listeners come before the client's event, although the event was
        // subscribed first.
        Assert.Equal(["second", "event"], order);
        Assert.Equal("listener", Assert.Single(_bench.Exceptions).Message);
    }

    [Fact]
    public void A_call_that_is_given_up_fails_even_if_its_answer_has_arrived()
    {
        var call = _bench.Client().ExecuteWebCall(new RestRequest("/", HttpMethod.Get), "Call");
        _bench.AwaitHandOver();

        // The answer is in by now but has not been reported, and giving up must still win over it.
        call.Abort();

        Assert.Equal(WebServerErrorStatus.Aborted, _bench.Await(call).Error?.Status);
    }

    [Fact]
    public void Only_the_account_that_asked_gets_a_cached_answer_until_it_is_too_old()
    {
        var time = new ManualTime();
        // The clock is shared static state, so it is put back with Clock.Reset once the last
        // question has been asked.
        Clock.Source = time;
        _bench.CacheRegister.Register("Call", "segment", lifeTime: 60, onlySuccessfulResponse: true);
        // Each answer is the number of requests so far, so a response tells which request it came
        // from.
        _bench.Answer = _ => (200, _bench.Requests.Count.ToString());
        var client = _bench.Client();

        client.SetDefaultHeader("Authorization", "Bearer one");
        var first = Ask();
        var again = Ask();
        client.SetDefaultHeader("Authorization", "Bearer two");
        var other = Ask();
        client.SetDefaultHeader("Authorization", "Bearer one");
        // One second more than the lifetime of 60, so the first account's own entry is too old to
        // be used.
        time.Advance(61);
        var late = Ask();
        Clock.Reset();

        Assert.Same(first, again);
        Assert.True(again.IsCache);
        // The repeated question still gives 1. The other account causes request 2, and the late
        // question request 3.
        Assert.Equal([1, 2, 3], new[] { again, other, late }.Select(result => result.Response));

        IWebServiceResult<WebCallEmptyRequest, int, WebCallEmptyFault> Ask() =>
            _bench.Await(client.ExecuteWebCall<int>(new RestRequest("/", HttpMethod.Get), "Call"));
    }

    [Fact]
    public void The_log_tells_what_happened_but_no_secret()
    {
        // The secrets come in several spellings: with a space after the colon, with an escaped
        // quote inside, as a signature in a link, and in a link whose slashes and ampersand are
        // escaped.
        _bench.Answer = _ =>
            (200, """{"access_token":"SECRET1","refresh_token": "SECRET\"2","url":"https://s3/a.png?X-Amz-Signature=SECRET3","next":"https:\/\/s3\/b.png?a=1\u0026X-Amz-Signature=SECRET6"}""");
        var request = new RestRequest("/account", HttpMethod.Delete).AddField("password", "SECRET4").AddField("userId", 42)
            .AddJsonBody(new Credentials("kim", "SECRET5", 1234));

        _bench.Await(_bench.Client().ExecuteWebCall(request, "Call"));

        var record = Assert.Single(_bench.Records);
        // The prefix stops inside the seconds because the time varies; it matches as long as the
        // call takes less than ten.
        Assert.StartsWith("DELETE https://cloud.example.com/account?password=***&userId=42\nStatusCode: OK [200], TimeSpent: 00:00:0",
            record);
        Assert.Contains("REQUEST BODY:\n", record);
        Assert.Contains("\"login\": \"kim\"", record);
        Assert.DoesNotContain("SECRET", record);
        Assert.DoesNotContain("1234", record);
    }

    /// <summary>
    /// The bodies are 900,000 characters and more. One is full of beginnings of links, the other is
    /// a token whose closing quote never comes, so masking must not depend on finding the end.
    /// </summary>
    [Theory]
    [InlineData("", "https:")]
    [InlineData("{\"access_token\":\"", "SECRET, ")]
    public void A_long_answer_is_logged_in_part_and_without_delay(string start, string repeated)
    {
        _bench.Answer = _ => (200, start + string.Concat(Enumerable.Repeat(repeated, 150_000)));
        _bench.Await(_bench.Client().ExecuteWebCall(new RestRequest("/", HttpMethod.Get), "Call"));
        var record = Assert.Single(_bench.Records);
        Assert.True(record.Length < 50_000);
        Assert.DoesNotContain("SECRET", record);
    }

    [Fact]
    public void What_a_refusal_quotes_of_the_calls_secrets_is_not_logged()
    {
        // The answer repeats what the request sent, but with the é and the slash escaped. The
        // secret must be recognised by its value, not by its spelling, and the pin also as a bare
        // number.
        _bench.Answer = _ => (400, """
            {"error_description":"Invalid access token: SECRET1, no code SECRET2 for kim",
             "fieldErrors":[{"rejectedValue":"SECRET\"\u00e9\/3"},{"rejectedValue":8642}]}
            """);
        var client = _bench.Client();
        client.SetDefaultHeader("Authorization", "Bearer SECRET1");
        var request = new RestRequest("/", HttpMethod.Post).AddField("code", "SECRET2")
            .AddJsonBody(new Credentials("kim", "SECRET\"é/3", 8642));

        _bench.Await(client.ExecuteWebCall(request, "Call"));

        Assert.EndsWith("""
            {"error_description":"Invalid access token: ***, no code *** for kim",
             "fieldErrors":[{"rejectedValue":"***"},{"rejectedValue":***}]}
            """, Assert.Single(_bench.Records));
    }

    [Fact]
    public void No_record_prints_a_password_a_pin_or_a_token()
    {
        // Finds the record classes by their clone method. Abstract and open generic types are left
        // out because they could not be instantiated below.
        var secrets = typeof(RestRequest).Assembly.GetTypes()
            .Where(type => type is { IsAbstract: false, ContainsGenericParameters: false } && type.GetMethod("<Clone>$") is not null)
            .SelectMany(type => type.GetProperties())
            .Where(member => member.PropertyType == typeof(string) && Regex.IsMatch(member.Name, "(Password|Pin|Token|Secret)$"))
            .ToList();

        // Assert.All passes on an empty list, so without this line a search that finds nothing
        // would look like success.
        Assert.NotEmpty(secrets);
        Assert.All(secrets, member =>
        {
            // Skips the constructor, so no arguments are needed; the other members stay null or
            // zero. ReflectedType gives the record that was searched, so an inherited property is
            // also tested on the derived record.
            var record = RuntimeHelpers.GetUninitializedObject(member.ReflectedType!);
            member.SetValue(record, "8642");
            Assert.DoesNotContain("8642", record.ToString());
        });
    }

    private IWebServiceResult<WebCallEmptyRequest, T, WebCallEmptyFault> Read<T>(string body)
    {
        _bench.Answer = _ => (200, body);
        return _bench.Await(_bench.Client().ExecuteWebCall<T>(new RestRequest("/", HttpMethod.Get), "Call"));
    }

    /// <summary>
    /// The log tests need both kinds of member: Login must stay readable, while OldPassword and Pin
    /// must be masked.
    /// </summary>
    private sealed record Credentials(string Login, string OldPassword, int Pin);
}
