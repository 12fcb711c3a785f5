using System;
using System.Net.Http;

namespace Engine;

/// <summary>Says why a request to the web failed.</summary>
public static class WebFailure
{
    /// <summary>No secure connection came about, for instance because the server's certificate is not trusted.</summary>
    public static bool IsInsecure(Exception? failure) =>
        failure is HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError };

    /// <summary>Of a secure connection the platform itself only says "see inner exception".</summary>
    public static string Explain(Exception failure) =>
        IsInsecure(failure) ? $"No secure connection: {failure.GetBaseException().Message}" : failure.Message;
}
