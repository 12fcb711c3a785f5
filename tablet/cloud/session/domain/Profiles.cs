/*
 * Carries account and profile data between JSON and the program, with the JSON names set by
 * attributes. The types do not refer to one another, except that AccountAccessInfo holds an
 * AccountType. Text left out of the JSON stays null, while numbers become 0 and flags false.
 */
using Trevano.Data.Serialization;

namespace Zorvex.CorranCustomer.GlobalServer.Domain;

/// <summary>
/// The numbers are explicit and start at 2, so a type left out of the JSON becomes 0, which equals
/// neither member. Code that switches on it needs a branch for that.
/// </summary>
public enum AccountType
{
    Velkan = 2,
    BusinessOwner = 3,
}

public sealed class VelkanIndividualProfileTO
{
    [JsonProperty("wins")] public int Wins { get; init; }
    [JsonProperty("loses")] public int Loses { get; init; }
    [JsonProperty("kills")] public int Kills { get; init; }
    [JsonProperty("deaths")] public int Deaths { get; init; }
    [JsonProperty("accuracy")] public int Accuracy { get; init; }
    [JsonProperty("assists")] public int Assists { get; init; }
}

/// <summary>
/// Has shots and outHits but no accuracy, whereas VelkanIndividualProfileTO has accuracy and
/// neither of those counts.
/// </summary>
public sealed class VelkanUserArenaProfileTO
{
    [JsonProperty("level")] public int Level { get; init; }
    [JsonProperty("experience")] public int Experience { get; init; }
    [JsonProperty("maxExperience")] public int MaxExperience { get; init; }
    [JsonProperty("wins")] public int Wins { get; init; }
    [JsonProperty("loses")] public int Loses { get; init; }
    [JsonProperty("kills")] public int Kills { get; init; }
    [JsonProperty("deaths")] public int Deaths { get; init; }
    [JsonProperty("shots")] public int Shots { get; init; }
    [JsonProperty("outHits")] public int OutHits { get; init; }
    [JsonProperty("visible")] public bool Visible { get; init; }
    [JsonProperty("membership")] public bool Membership { get; init; }
}

public sealed class VelkanUserProfileTO
{
    [JsonProperty("userId")] public int UserId { get; init; }
    [JsonProperty("nickname")] public string? Nickname { get; init; }
    [JsonProperty("email")] public string? Email { get; init; }
    [JsonProperty("zipCode")] public string? ZipCode { get; init; }
    [JsonProperty("firstName")] public string? FirstName { get; init; }
    [JsonProperty("lastName")] public string? LastName { get; init; }
    [JsonProperty("phone")] public string? PhoneNumber { get; init; }
    /// <summary>
    /// A missing birthday reads as 0 and cannot be told from a real 0.
    /// </summary>
    [JsonProperty("birthday")] public long BirthDay { get; init; }
    [JsonProperty("avatarFileName")] public string? AvatarFileName { get; init; }
}

public sealed class AccountAccessInfo
{
    [JsonProperty("id")] public int Id { get; init; }
    [JsonProperty("type")] public AccountType Type { get; init; }
}
