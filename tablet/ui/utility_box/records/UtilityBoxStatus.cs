using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Whether a box takes part in the game.</summary>
public enum UtilityBoxStatus { Playing, Pause, Other }

/// <summary>The new status of a box device.</summary>
public sealed record UtilityBoxChangedStatusData(int Id, UtilityBoxStatus Status);

/// <summary>Reads the arena's device states.</summary>
public static class UtilityBoxStatusExtensions
{
    public static UtilityBoxStatus ParseFromDto(DeviceStateDto state) => state switch
    {
        DeviceStateDto.Connected => UtilityBoxStatus.Playing,
        DeviceStateDto.Disconnected or DeviceStateDto.Broken => UtilityBoxStatus.Other,
        _ => throw UtilityBoxModeExtensions.Unsupported(state),
    };
}
