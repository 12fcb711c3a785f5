namespace Zorvex.Network.Cloud;

/// <summary>One operation of a JSON patch (RFC 6902).</summary>
public sealed class JsonPatchOperation
{
    public object? Value { get; init; }
    public string? Path { get; init; }
    public string? Op { get; init; }
    public string? From { get; init; }
}

/// <summary>A file that is sent from memory.</summary>
public sealed record UploadingFile(string FileName, byte[] Content, string ContentType);
