/*
 * Lets a terminal reset a player's password and take him through his waivers. The waiver calls
 * have an order: OpenWaivers lists what is left, Answer records the answers and returns a session
 * number, and Sign adds the signature picture under that number. The sessions live in _signed, in
 * memory, while the account itself remembers which waivers are done. Two further routes under
 * /practice show the results.
 */
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>What a tablet may do for the player who stands before it.</summary>
public sealed class TerminalRoutes(Accounts accounts, Tokens tokens)
{
    private readonly ConcurrentDictionary<int, SignedWaiver> _signed = new();
    /// <summary>
    /// The last session number given out; the first session is 1.
    /// </summary>
    private int _lastSession;

    /// <summary>Every waiver that was answered here, with its signature once that has arrived.</summary>
    public IEnumerable<SignedWaiver> Signed => _signed.Values;

    public void Map(IEndpointRouteBuilder routes)
    {
        var terminals = tokens.Guard(routes.MapGroup("/api/v1/corran-terminal"), TokenKind.Terminal);
        terminals.MapPost("/velkans/password", ResetPassword);
        terminals.MapGet("/waiver/{arenaId:int}/list/{playerId:int}", OpenWaivers);
        terminals.MapPost("/waiver/{waiverId:int}/velkan/{playerId:int}", Answer);
        terminals.MapPut("/waiver/result/session/{session:int}/velkan/{playerId:int}/image", Sign);

        // These two are mapped outside the guarded group, so they ask for no token.
        routes.MapGet("/practice/waivers", () => _signed.OrderBy(entry => entry.Key).Select(entry => Describe(entry.Key, entry.Value)));
        routes.MapGet("/practice/waivers/{session:int}/signature", (int session) =>
            _signed.GetValueOrDefault(session)?.Signature is { } signature ? Results.Bytes(signature, "image/png") : Results.NotFound());
    }

    /// <summary>
    /// Gives the signature as a path to fetch it from, or null until Sign has stored one.
    /// </summary>
    private object Describe(int session, SignedWaiver waiver) => new
    {
        Session = session,
        waiver.WaiverId,
        waiver.PlayerId,
        accounts[waiver.PlayerId].Login,
        waiver.Answers,
        Signature = waiver.Signature is null ? null : $"/practice/waivers/{session}/signature",
    };

    private async Task<IResult> ResetPassword(HttpRequest request)
    {
        var form = await request.ReadFormAsync();
        // Only accounts of type Velkan can be reset here; any other type is answered like an
        // unknown login.
        if (accounts.ByLogin(form["login"].ToString()) is not { Type: AccountType.Velkan } account)
            return Refusals.Standard(StatusCodes.Status404NotFound, "There is no such player");
        // The arena id must be a whole number and the device id must not be empty, but neither
        // value is used further.
        if (form["password"].ToString() is not { Length: > 0 } password
            || !int.TryParse(form["arenaId"], out _) || form["deviceUid"].ToString() == "")
            return Refusals.Standard(StatusCodes.Status400BadRequest, "The request is incomplete");

        accounts.Change(account.Id, found => found with { Password = password });
        return Results.Ok();
    }

    /// <summary>
    /// A regular player has nothing left to sign; for others the waivers already recorded in the
    /// account are left out.
    /// </summary>
    private IResult OpenWaivers(int playerId) => accounts.Find(account => account.Id == playerId) is { } player
        ? Results.Ok(player.Regular ? [] : Waivers.All.Where(waiver => !player.SignedWaivers.Contains(waiver.Id)))
        : NoSuchPlayer();

    private IResult Answer(int waiverId, int playerId, WaiverAnswers answers)
    {
        if (accounts.Find(account => account.Id == playerId) is null)
            return NoSuchPlayer();
        if (Waivers.All.FirstOrDefault(waiver => waiver.Id == waiverId) is not { } waiver)
            return Refusals.Standard(StatusCodes.Status404NotFound, "There is no such waiver");
        // All checks come before the session is made, so refused answers leave neither a session
        // nor a mark on the account.
        if (Waivers.Unanswered(waiver, answers.Answers) is { } question)
            return Refusals.InvalidField("waiverAnswers", "Required", $"\"{question.Title}\" must be answered");

        // Requests may run at the same time, and the atomic increment gives each its own number.
        var session = Interlocked.Increment(ref _lastSession);
        _signed[session] = new SignedWaiver(waiverId, playerId, answers.Answers, Signature: null);
        // The waiver counts as done from here on, before any signature arrives, and OpenWaivers no
        // longer lists it.
        accounts.Change(playerId, account => account with { SignedWaivers = account.SignedWaivers.Add(waiverId) });
        return Results.Json(new { waiverResultSessionId = session, responseObj = (object?)null }, statusCode: StatusCodes.Status201Created);
    }

    private async Task<IResult> Sign(HttpRequest request, int session, int playerId)
    {
        // The session must belong to the player in the address; otherwise a signature could land
        // on somebody else's answers.
        if (!_signed.TryGetValue(session, out var waiver) || waiver.PlayerId != playerId)
            return Refusals.Standard(StatusCodes.Status404NotFound, "These answers are not the player's");
        if (await Uploads.Read(request, "image/png") is not { } signature)
            return Refusals.InvalidField("file", "NotAPicture", "A PNG picture is expected");

        // Sending another picture for the same session replaces the earlier one.
        _signed[session] = waiver with { Signature = signature };
        return Results.Ok();
    }

    private static IResult NoSuchPlayer() => Refusals.Standard(StatusCodes.Status404NotFound, "There is no such player");
}
