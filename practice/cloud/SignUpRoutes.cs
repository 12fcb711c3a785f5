/*
 * Creates accounts, either from a filled-in form or from a partner's card, and answers questions
 * about a login beforehand. Both ways of registering check for duplicates first, then call
 * accounts.Register and return the new id with status 201. WantsToken decides whether callers need
 * a terminal's token.
 */
using System.Net.Mail;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>Lets new players in; they have no token yet.</summary>
public sealed class SignUpRoutes(Accounts accounts, Tokens tokens)
{
    /// <summary>Only a terminal may ask for them.</summary>
    public bool WantsToken { get; set; }

    public void Map(IEndpointRouteBuilder routes)
    {
        // The lambda reads WantsToken at each call, so switching it through ControlRoutes takes
        // effect at once, without mapping the routes again.
        var visitors = tokens.GuardWhen(() => WantsToken, routes.MapGroup(""), TokenKind.Terminal);
        visitors.MapGet("/api/v1/velkan/account/password/format", (string login) => PasswordFormat(login));
        visitors.MapPost("/api/v1/user/login/check-uniqueness", IsFree);
        visitors.MapPost("/api/v1/velkan/account", Register);
        visitors.MapPost("/api/v1/velkan/account-ostrel", RegisterCard);
    }

    /// <summary>
    /// Exactly four digits count as a pin: "1234" gives Pin, "12345" and "12a4" give Alphabet. The
    /// inner quotes are needed because a returned string is written as plain text, and they make it
    /// a JSON string.
    /// </summary>
    private string PasswordFormat(string login) => accounts.ByLogin(login) switch
    {
        null => "\"NotFound\"",
        { Password: [>= '0' and <= '9', >= '0' and <= '9', >= '0' and <= '9', >= '0' and <= '9'] } => "\"Pin\"",
        _ => "\"Alphabet\"",
    };

    private async Task<bool> IsFree(HttpRequest request) =>
        accounts.ByLogin((await request.ReadFormAsync())["login"].ToString()) is null;

    private IResult Register(NewPlayer player)
    {
        // The email is optional: null or empty passes and is stored as an empty string.
        if (player.Email is { Length: > 0 } email && !MailAddress.TryCreate(email, out _))
            return Refusals.InvalidField("email", "Email", "not a well-formed email address");
        if (accounts.ByLogin(player.Login) is not null)
            return Refusals.Conflict("DuplicateLogin", "This login is taken");

        return Created(accounts.Register(player.Login, player.Password, account => account with
        {
            Email = player.Email ?? "",
            FirstName = player.FirstName ?? "",
            LastName = player.LastName ?? "",
        }));
    }

    private IResult RegisterCard(PartnerCard card)
    {
        // This check comes first so that the one card accepted below, once registered, is reported
        // as a duplicate.
        if (accounts.Find(account => account.Barcode == card.Barcode) is not null)
            return Refusals.Conflict("DuplicateBardcode", "The card has an account already");
        if (card.Barcode != People.UnclaimedCard)
            return Refusals.Conflict("BarcodeNotFound", "The partner does not know this card");

        // The login is "card" and the barcode's last four characters, and the whole barcode
        // becomes the password. A card ending in 1234 signs in as card1234.
        return Created(accounts.Register("card" + card.Barcode[^4..], card.Barcode, account => account with { Barcode = card.Barcode }));
    }

    private static IResult Created(Account account) => Results.Json(account.Id, statusCode: StatusCodes.Status201Created);

    private sealed record NewPlayer(string Login, string Password, string? Email, string? FirstName, string? LastName);

    private sealed record PartnerCard(string Barcode);
}
