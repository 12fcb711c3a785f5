/*
 * Issues random tokens, keeps them in memory and puts a filter before routes that need one. The
 * filter looks up the bearer token, checks its expiry and kind, and leaves it among the request's
 * features for handlers such as those of PlayerRoutes. The clock is passed in, so advancing a
 * PracticeClock makes tokens expire without waiting.
 */
using System;
using System.Collections.Concurrent;
using System.Linq;
using System.Security.Cryptography;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Practice.Cloud;

/// <summary>For whom a token speaks.</summary>
public enum TokenKind
{
    Player,
    Owner,
    Terminal,
}

/// <summary>A token that was handed out; without an account it speaks for a program.</summary>
public sealed record Token(string Value, TokenKind Kind, int? AccountId, DateTimeOffset ExpiresAt);

/// <summary>Hands out tokens and refuses calls that come without the right one.</summary>
public sealed class Tokens(TimeProvider clock)
{
    /// <summary>
    /// The trailing space belongs to it: cutting off this length leaves exactly the token's value.
    /// </summary>
    private const string Scheme = "Bearer ";

    private readonly ConcurrentDictionary<string, Token> _issued = new();

    /// <summary>
    /// Read when a token is issued, so a change does not touch the expiry of earlier tokens.
    /// </summary>
    public TimeSpan Lifetime { get; set; } = TimeSpan.FromHours(1);

    public Token Issue(TokenKind kind, int? accountId = null)
    {
        // The length counts characters: 32 hex digits are 16 random bytes.
        var token = new Token(RandomNumberGenerator.GetHexString(32, lowercase: true), kind, accountId, clock.GetUtcNow() + Lifetime);
        _issued[token.Value] = token;
        return token;
    }

    /// <summary>Lets only calls with a live token of these kinds through to the routes.</summary>
    public TBuilder Guard<TBuilder>(TBuilder routes, params TokenKind[] kinds) where TBuilder : IEndpointConventionBuilder =>
        GuardWhen(() => true, routes, kinds);

    /// <summary>
    /// The condition is asked at each call, not when mapping. While it is false the call goes
    /// straight on, and no Token feature is set for the handler.
    /// </summary>
    public TBuilder GuardWhen<TBuilder>(Func<bool> isGuarded, TBuilder routes, params TokenKind[] kinds)
        where TBuilder : IEndpointConventionBuilder => routes.AddEndpointFilter((call, next) =>
            isGuarded() && Refuse(call.HttpContext, kinds) is { } refusal ? ValueTask.FromResult<object?>(refusal) : next(call));

    private IResult? Refuse(HttpContext http, TokenKind[] kinds)
    {
        var header = http.Request.Headers.Authorization.ToString();
        if (!header.StartsWith(Scheme, StringComparison.Ordinal))
            return Refusals.Token("unauthorized", "Full authentication is required to access this resource");
        if (!_issued.TryGetValue(header[Scheme.Length..], out var token))
            return Refusals.Token("invalid_token", "Invalid access token");
        // A token is dead from the very moment of ExpiresAt. It stays in the table, so later calls
        // still hear that it expired, not that it is unknown.
        if (token.ExpiresAt <= clock.GetUtcNow())
            return Refusals.Token("invalid_token", "Access token expired");
        // A live token of the wrong kind gets 403, while every failure above gets 401.
        if (!kinds.Contains(token.Kind))
            return Refusals.Standard(
                StatusCodes.Status403Forbidden, $"This needs a token of {string.Join(" or ", kinds)}, not of {token.Kind}");

        http.Features.Set(token);
        return null;
    }
}
