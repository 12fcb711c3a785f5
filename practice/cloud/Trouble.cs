using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Practice.Cloud;

public enum TroubleKind
{
    /// <summary>Answers properly, but late.</summary>
    Slow,

    /// <summary>Answers with a status and body of the caller's choice.</summary>
    Answer,

    /// <summary>Announces a whole body, sends half of it and hangs up.</summary>
    HalfBody,

    /// <summary>Hangs up without an answer.</summary>
    HangUp,

    /// <summary>Does as asked, but hangs up without an answer.</summary>
    LostAnswer,

    /// <summary>Does as asked, but answers with another status or in other words.</summary>
    Reword,

    /// <summary>Never answers.</summary>
    Silence,
}

/// <summary>What goes wrong, with which calls and how often.</summary>
public sealed record Trouble(TroubleKind Kind, string Path = "/", int Times = 1)
{
    public double Seconds { get; init; }

    /// <summary>Without one the proper status stays, or it is 200 where nothing was done.</summary>
    public int? Status { get; init; }

    public string Body { get; init; } = "";
    public string MediaType { get; init; } = "application/json";

    /// <summary>What <see cref="Body"/> replaces in the proper answer, as a regular expression; others are left as they are.</summary>
    public string Replaces { get; init; } = "(?s)^.*$";
}

/// <summary>Makes the server behave badly on demand.</summary>
public sealed class Troubles
{
    private readonly Lock _lock = new();
    private readonly List<Trouble> _waiting = [];

    public void Add(Trouble trouble)
    {
        lock (_lock)
            _waiting.Add(trouble);
    }

    public void Clear()
    {
        lock (_lock)
            _waiting.Clear();
    }

    public async Task Meet(HttpContext http, RequestDelegate next)
    {
        var trouble = TakeFor(http.Request.Path);
        switch (trouble?.Kind)
        {
            case null:
                await next(http);
                break;
            case TroubleKind.Slow:
                await Task.Delay(TimeSpan.FromSeconds(trouble.Seconds), http.RequestAborted);
                await next(http);
                break;
            case TroubleKind.Answer:
                http.Response.StatusCode = trouble.Status ?? StatusCodes.Status200OK;
                http.Response.ContentType = trouble.MediaType;
                await http.Response.WriteAsync(trouble.Body);
                break;
            case TroubleKind.HalfBody:
                var body = Encoding.UTF8.GetBytes(trouble.Body);
                http.Response.ContentType = trouble.MediaType;
                http.Response.ContentLength = body.Length;
                await http.Response.Body.WriteAsync(body.AsMemory(0, body.Length / 2));
                await http.Response.Body.FlushAsync();
                http.Abort();
                break;
            case TroubleKind.HangUp:
                http.Abort();
                break;
            case TroubleKind.LostAnswer:
                http.Response.Body = Stream.Null;
                await next(http);
                http.Abort();
                break;
            case TroubleKind.Reword:
                await Reword(http, next, trouble);
                break;
            case TroubleKind.Silence:
                await Task.Delay(Timeout.Infinite, http.RequestAborted).ContinueWith(_ => { }, TaskScheduler.Default);
                break;
        }
    }

    private static async Task Reword(HttpContext http, RequestDelegate next, Trouble trouble)
    {
        var body = http.Response.Body;
        using var proper = new MemoryStream();
        http.Response.Body = proper;
        await next(http);
        http.Response.Body = body;

        var text = Encoding.UTF8.GetString(proper.ToArray());
        if (Regex.IsMatch(text, trouble.Replaces))
        {
            text = Regex.Replace(text, trouble.Replaces, trouble.Body);
            (http.Response.StatusCode, http.Response.ContentLength) = (trouble.Status ?? http.Response.StatusCode, null);
        }
        if (text.Length > 0)
            await http.Response.WriteAsync(text);
    }

    private Trouble? TakeFor(PathString path)
    {
        lock (_lock)
        {
            var index = _waiting.FindIndex(trouble => path.Value!.StartsWith(trouble.Path, StringComparison.Ordinal));
            if (index < 0)
                return null;

            var trouble = _waiting[index];
            if (trouble.Times > 1)
                _waiting[index] = trouble with { Times = trouble.Times - 1 };
            else
                _waiting.RemoveAt(index);
            return trouble;
        }
    }
}
