namespace Zorvex.Network.Cloud;

public enum AccountRegistrationConfirmationFaultCode
{
    NotFound,
    Expired,
    AlreadyConfirmed,
}

public enum UpdateAccountEmailFaultCode
{
    AccountNotConfirmed,
    EmailNotChanged,
    SameEmailUpdateAlreadyRequested,
}

public enum ConfirmAccountEmailUpdateFaultCode
{
    TokenNotFound,
    TokenExpired,
    NotSupportedUserType,
}

public enum ApproveAccountEmailFaultCode
{
    AccountAlreadyConfirmed,
    EmailNotUnique,
}

public enum ResetPasswordByEmailFaultCode
{
    EmailNotFound,
    EmailNotConfirmed,
    EmailAssociatedWithMultipleAccounts,
}

public enum ResetPasswordByUsernameFaultCode
{
    UsernameNotFound,
    UsernameAssociatedWithAnotherEmail,
    EmailNotConfirmed,
}

public enum ValidatePasswordResetTokenFaultCode
{
    TokenNotFound,
    TokenExpired,
    AccountNotConfirmed,
}
