/*
 * Answers the token request of every client. Grant checks the client's id and secret, then picks
 * the way of signing in by grant_type; each way but the terminal's looks up an account and passes
 * it to SignIn. SignIn decides whether this client may act for that kind of account, and Answer
 * writes the issued token as JSON.
 */
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>Signs people and programs in.</summary>
public sealed class TokenRoutes(Accounts accounts, Tokens tokens, Settings settings)
{
    private const string ForTerminals = "corranterminalclient", ForEverybody = "corranterminalbyuserclient", ForPlayers = "velkanclient";

    public void Map(IEndpointRouteBuilder routes) => routes.MapPost("/oauth/token", Grant);

    private async Task<IResult> Grant(HttpRequest request)
    {
        var form = await request.ReadFormAsync();
        var client = form["client_id"].ToString();
        // An unknown client and a wrong secret get the same answer.
        if (!settings.ClientSecrets.TryGetValue(client, out var secret) || form["client_secret"] != secret)
            return Refusals.Token("invalid_client", "Bad client credentials");

        // A known grant type from the wrong client fails its "when" and falls to the last case.
        // The password grant has no such condition, so SignIn does the sorting out there.
        return form["grant_type"].ToString() switch
        {
            "client_credentials" when client == ForTerminals => Answer(tokens.Issue(TokenKind.Terminal)),
            "password" => SignIn(client, WithPassword(form["username"].ToString(), form["password"].ToString()), "Bad credentials"),
            "signin_code" when client == ForPlayers =>
                SignIn(client, UseUpCode(form["code"].ToString()), "User not found by specified signin code"),
            "ostrel_barcode" when client == ForPlayers =>
                SignIn(client, ByBarcode(form["barcode"].ToString()), "User not found by specified barcode"),
            _ => Refusals.Token("unauthorized_client", "Unauthorized grant type"),
        };
    }

    private IResult SignIn(string client, Account? account, string refusal)
    {
        if (account is null)
            return Refusals.Token("invalid_grant", refusal);

        var kind = account.Type == AccountType.BusinessOwner ? TokenKind.Owner : TokenKind.Player;
        // ForEverybody may sign in owners and players, ForPlayers only players, and ForTerminals
        // nobody. An owner using ForPlayers gets the same refusal as a wrong password.
        var mayUse = client == ForEverybody || (client == ForPlayers && kind == TokenKind.Player);
        return mayUse ? Answer(tokens.Issue(kind, account.Id)) : Refusals.Token("invalid_grant", refusal);
    }

    private Account? WithPassword(string login, string password) =>
        accounts.ByLogin(login) is { } account && account.Password == password ? account : null;

    /// <summary>
    /// A code works once. It is cleared before SignIn runs, so it is spent even when SignIn then
    /// refuses the account.
    /// </summary>
    private Account? UseUpCode(string code)
    {
        var owner = accounts.Find(account => account.SigninCode == code);
        if (owner is not null)
            accounts.Change(owner.Id, account => account with { SigninCode = null });
        return owner;
    }

    /// <summary>
    /// An empty barcode finds nobody, even if some account has an empty one.
    /// </summary>
    private Account? ByBarcode(string barcode) => barcode.Length > 0 ? accounts.Find(account => account.Barcode == barcode) : null;

    /// <summary>
    /// A terminal's token has no account, so its id is sent as 0. With the default lifetime
    /// expires_in is 3600.
    /// </summary>
    private IResult Answer(Token token) => Results.Json(new
    {
        access_token = token.Value,
        token_type = "bearer",
        refresh_token = "not-in-use",
        expires_in = (int)tokens.Lifetime.TotalSeconds,
        scope = "all",
        id = token.AccountId ?? 0,
    });
}
