using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

public sealed record CheckLoginUniquenessRequest(string Login);

/// <summary>What only the owner of an account may see of it.</summary>
public sealed class PrivateUserAccountInfo
{
    public bool AccountConfirmed { get; init; }
    public string? EmailRequestedToBeUpdated { get; init; }
    public bool ConfirmationSoftwareLicenseAgreement { get; init; }
}

public sealed record UpdateAccountPasswordRequest(string OldPassword, string Password) : RecordWithSecret;

public sealed record ConfirmRegisterAccountRequest(string Token) : RecordWithSecret;

public sealed record UpdateAccountEmailRequest(string? Email);

public sealed record ConfirmAccountEmailUpdateRequest(string Token) : RecordWithSecret;

public sealed record ApproveAccountEmailRequest(string? Email);

public sealed record ResetPasswordByEmailRequest(string? Email);

public sealed record ResetPasswordByUsernameRequest(string Username, string? Email);

public sealed record ValidatePasswordResetTokenRequest(string Token) : RecordWithSecret;

public sealed record ConfirmPasswordResetRequest(string Token, string Password) : RecordWithSecret;
