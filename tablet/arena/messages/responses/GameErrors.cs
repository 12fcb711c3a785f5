using System.Collections.Generic;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

/// <summary>Why a game stayed in its state.</summary>
public enum ChangeGameStateErrorTypeDto
{
    UnsupportedFirmwareVersions = 2, Unknown,
}

/// <summary>Why a game was not created.</summary>
public enum CreateGameErrorTypeDto
{
    Unknown = 2,
}

/// <summary>Why a game stayed in its state.</summary>
public class ChangeGameStateErrorDto
{
    public ChangeGameStateErrorTypeDto Type { get; init; }
}

/// <summary>Names the guns that can't run the game.</summary>
public sealed class UnsupportedFirmwareChangeGameErrorDto : ChangeGameStateErrorDto
{
    public UnsupportedFirmwareChangeGameErrorDto() => Type = ChangeGameStateErrorTypeDto.UnsupportedFirmwareVersions;

    public List<int> UnsupportedGunIds { get; init; } = [];
}

/// <summary>Why a game was not created.</summary>
public sealed class CreateGameErrorDto
{
    public CreateGameErrorTypeDto Type { get; init; }
}
