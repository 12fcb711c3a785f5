namespace Zorvex.Network.Cloud;

/// <summary>A problem with an arena's installation, maybe with a file that shows it.</summary>
public sealed record ReportIssueRequest(ReportIssueRequestModel Model, UploadingFile? Attachment);

public sealed record ReportIssueRequestModel(
    string Title, string? Description, string CorranVersion, string HardwareAddress, string IpAddress, string? SystemInfo,
    string SystemTime, int? BusinessOwnerId, bool UploadLogsRequested);

/// <summary>Where the requested logs may be uploaded, and until when.</summary>
public sealed class ReportIssueResponse
{
    public ResourceAccessToken? UploadLogsToken { get; init; }
}

public enum ReportIssueFaultCode
{
    BusinessOwnerNotFound,
    AttachmentSizeLimitExceeds,
    UnableToCreateReport,
    UnableToAddAttachment,
}
