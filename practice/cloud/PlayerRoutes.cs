/*
 * Answers signed-in callers about their own account, with three groups of routes that differ in
 * the token kinds they admit. The filter from Tokens.Guard runs first and leaves the token among
 * the request's features; Caller then turns it into an account. Changes go through
 * accounts.Change, and later requests look the account up afresh. Arena statistics are computed
 * from the account id, not recorded.
 */
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>What somebody who has signed in may see and change of his own account.</summary>
public sealed class PlayerRoutes(Accounts accounts, Tokens tokens)
{
    private const string ArenaProfile = "/api/v1/velkan/arenas/{arenaId:int}/profile";

    public void Map(IEndpointRouteBuilder routes)
    {
        var everybody = tokens.Guard(routes.MapGroup(""), TokenKind.Player, TokenKind.Owner);
        everybody.MapGet("/api/v1/user/account/access-info", (HttpContext http) => new { Caller(http).Id, Caller(http).Type });

        var players = tokens.Guard(routes.MapGroup(""), TokenKind.Player);
        players.MapGet("/api/v1/velkan/profile", GetProfile);
        players.MapGet(ArenaProfile, GetArenaProfile);
        players.MapPost(ArenaProfile, JoinArena);
        players.MapPut("/api/v1/velkan/account/password", ChangePassword);
        players.MapPut("/api/v1/velkan/avatar", ChangePicture);

        // Terminals may read the rankings too. Their tokens carry no account, so a handler in this
        // group must not use Caller.
        tokens.Guard(routes.MapGroup(""), TokenKind.Player, TokenKind.Owner, TokenKind.Terminal)
            .MapGet("/api/v1/velkan/arenas/{arenaId:int}/rankings", (int arenaId) => Rankings.Of(arenaId));
    }

    /// <summary>
    /// Works only behind a guard that admits Player or Owner: the guard's filter sets the Token
    /// feature, and TokenRoutes issues those two kinds with an account id. Without either, this
    /// throws.
    /// </summary>
    private Account Caller(HttpContext http) => accounts[http.Features.Get<Token>()!.AccountId!.Value];

    private object GetProfile(HttpContext http)
    {
        var account = Caller(http);
        return new
        {
            UserId = account.Id,
            account.Nickname,
            account.Email,
            account.FirstName,
            account.LastName,
            AvatarUrl = PictureRoutes.AddressOf(http, account),
            BattleCoinsBalance = 120,
            QvdActive = false,
            AccountInfo = new { AccountConfirmed = account.Confirmed },
        };
    }

    private IResult GetArenaProfile(HttpContext http, int arenaId, int? velkanUserId)
    {
        // Without velkanUserId the caller asks about himself; with it, about any player. An
        // unknown id and a player outside the arena get the same 404.
        var account = velkanUserId is { } id ? accounts.Find(account => account.Id == id) : Caller(http);
        return account is not null && account.IsIn(arenaId)
            ? Results.Ok(StatisticsOf(account, arenaId))
            : Refusals.Standard(StatusCodes.Status404NotFound, "The player has no profile in this arena");
    }

    private IResult JoinArena(HttpContext http, int arenaId)
    {
        accounts.Change(Caller(http).Id, account => account with { JoinedArenas = account.JoinedArenas.Add(arenaId) });
        return Results.StatusCode(StatusCodes.Status201Created);
    }

    private IResult ChangePassword(HttpContext http, PasswordChange change)
    {
        // The old password is compared before anything changes, so a mismatch leaves the account
        // as it was.
        if (Caller(http).Password != change.OldPassword)
            return Refusals.InvalidField("oldPassword", "Mismatch", "The old password is wrong");

        accounts.Change(Caller(http).Id, account => account with { Password = change.Password });
        return Results.Ok();
    }

    private async Task<IResult> ChangePicture(HttpRequest request)
    {
        // A missing file, another media type and bytes that do not begin as a JPEG all come back
        // as null and get this one refusal.
        if (await Uploads.Read(request, "image/jpeg") is not { } content)
            return Refusals.InvalidField("file", "NotAPicture", "A JPEG picture is expected");

        // The version counts up from 1 for the first picture. PictureRoutes.AddressOf puts it into
        // the address, so it must change whenever the content does.
        accounts.Change(Caller(request.HttpContext).Id, account => account with
        {
            Picture = new Picture(content, "image/jpeg", (account.Picture?.Version ?? 0) + 1),
        });
        return Results.Ok();
    }

    private static object StatisticsOf(Account account, int arenaId)
    {
        // Every figure below follows from this number, so a player's statistics are the same at
        // each request. Account 47, if regular, has 47 % 40 + 3 = 10 games: level 2, experience
        // 650 % 500 = 150, 5 wins and 5 losses. Anyone not regular has no games and stays at level
        // 1.
        var games = account.Regular ? account.Id % 40 + 3 : 0;
        return new
        {
            ArenaId = arenaId,
            Level = 1 + games / 8,
            Experience = games * 65 % 500,
            MaxExperience = 500,
            Wins = games / 2,
            Loses = games - games / 2,
            Kills = games * 9,
            Deaths = games * 7,
            Shots = games * 140,
            OutHits = games * 38,
            TotalGames = games,
            MaxConsecutiveKills = games % 11,
            Membership = account.Member,
            Visible = true,
        };
    }

    private sealed record PasswordChange(string OldPassword, string Password);
}
