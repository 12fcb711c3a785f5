/*
 * Builds the JSON error bodies that the routes and the token filter return, each shape with its
 * own fields. Standard takes its status from the caller; the others fix it.
 */
using Microsoft.AspNetCore.Http;

namespace Practice.Cloud;

/// <summary>The error bodies of the cloud.</summary>
public static class Refusals
{
    public static IResult Standard(int status, string message) =>
        Results.Json(new { errorType = "Standard", message }, statusCode: status);

    public static IResult Conflict(string code, string message) =>
        Results.Json(new { errorType = "Conflict", code, message }, statusCode: StatusCodes.Status409Conflict);

    /// <summary>
    /// One refusal names one field, so fieldErrors has a single entry; globalErrors is sent as an
    /// empty array rather than left out.
    /// </summary>
    public static IResult InvalidField(string field, string code, string message) =>
        Results.Json(
            new { errorType = "Validation", fieldErrors = new[] { new { code, field, message } }, globalErrors = new object[0] },
            statusCode: StatusCodes.Status400BadRequest);

    public static IResult Social(string message) =>
        Results.Json(new { error = new { message } }, statusCode: StatusCodes.Status400BadRequest);

    public static IResult Token(string error, string description) =>
        Results.Json(new { error, error_description = description }, statusCode: StatusCodes.Status401Unauthorized);
}
