/*
 * Holds a player's account data and the requests that open an account or sign a device up for
 * notifications. There are two ways to register, with a login and password or with a barcode, and
 * each has its own fault codes. The password format can be asked for by login alone, so a sign-in
 * form can learn whether to expect a PIN before it asks for one.
 */
using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud.Velkan;

/// <summary>A player's account with the settings of his own app.</summary>
public sealed class AccountData
{
    public SoundStoreItem? SelectedVoiceProfile { get; init; }
    public List<RedeemedReward>? RedeemedRewards { get; init; }
    public int UnreadArenaMessagesCount { get; init; }
    public ClientConfig? ClientConfig { get; init; }
    public string? SigninCode { get; init; }
    public AccountSettings? AccountSettings { get; init; }
}

public sealed class ClientConfig
{
    public int SearchArenasNoDistanceMaxCount { get; init; }
    public List<int>? SearchArenasDistances { get; init; }
    public string? VoiceProfileSoundsUrl { get; init; }
}

public sealed class AccountSettings
{
    public bool EnableRemotePushNotifications { get; init; }
}

/// <summary>
/// A plain class, whose ToString gives only the type name. An ordinary record would print its
/// public properties, the password included.
/// </summary>
public sealed class RegisterAccountRequest(
    string login, string password, string? email, string? firstName, string? lastName, bool male, bool qvdActive)
{
    public bool QvdActive { get; } = qvdActive;
    public string Login { get; } = login;
    public string Password { get; } = password;
    public string? Email { get; } = email;
    public string? FirstName { get; } = firstName;
    public string? LastName { get; } = lastName;
    public bool Male { get; } = male;
}

/// <summary>
/// Has no member for success, so "no fault" must be kept outside the enum, for example as null. The
/// default value 0 already means DuplicateLogin.
/// </summary>
public enum RegisterAccountFaultCode
{
    DuplicateLogin,
}

/// <summary>Signs a player up with a partner's card.</summary>
public sealed record RegisterOstrelVelkanAccountRequest(string Barcode) : RecordWithSecret;

public enum RegisterOstrelVelkanAccountFaultCode
{
    DuplicateBardcode,
    BarcodeNotFound,
}

public sealed record GetPasswordFormatRequest(string Login);

/// <summary>What a player signs in with.</summary>
public enum VelkanPasswordFormatByLoginStatus
{
    Alphabet,
    Pin,
    NotFound,
}

public sealed record SubscribeToRemotePushNotificationsRequest(string DeviceToken, RemotePushNotificationDevicePlatform DevicePlatform)
    : RecordWithSecret;

public enum RemotePushNotificationDevicePlatform
{
    Android,
    iOS,
}
