/*
 * Serves each player's picture by account id and builds the address under which other code hands
 * it out. AddressOf returns null for an account without a picture, and Download answers 404 for
 * one.
 */
using System;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>Serves the players' pictures to anybody who knows their address.</summary>
public sealed class PictureRoutes(Accounts accounts)
{
    public void Map(IEndpointRouteBuilder routes) => routes.MapGet("/pictures/{id:int}", Download);

    /// <summary>
    /// The version in the query is not read by Download; it only makes the address differ after
    /// each new picture, so a copy cached under the old address is not shown again.
    /// </summary>
    public static string? AddressOf(HttpContext http, Account account) => account.Picture is { } picture
        ? $"{http.Request.Scheme}://{http.Request.Host}/pictures/{account.Id}?v={picture.Version}"
        : null;

    private IResult Download(HttpContext http, int id)
    {
        if (accounts.Find(account => account.Id == id)?.Picture is not { } picture)
            return Results.NotFound();

        // A caller who sends this lower-case hex digest as If-None-Match gets 304 without the
        // bytes.
        var digest = Convert.ToHexStringLower(MD5.HashData(picture.Content));
        return http.Request.Headers.IfNoneMatch == digest
            ? Results.StatusCode(StatusCodes.Status304NotModified)
            : Results.Bytes(picture.Content, picture.MediaType);
    }
}
