using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>How a player of the squad stands in the game.</summary>
public enum PlayerGameState
{
    Alive, Killed, EndGame, Removed,
}

/// <summary>A player of the squad as his plate shows him.</summary>
public sealed class PlatePlayerModel(int id, string nickname, string? avatarUrl, bool isCurrentGameExists) : Observable
{
    private const int UnlimitedLives = 101;

    public int Id { get; } = id;
    public string Nickname { get; } = nickname;
    public string? AvatarUrl { get; } = avatarUrl;

    /// <summary>The players of a previous game are shown as they stood at its end, not as having finished.</summary>
    public bool IsCurrentGameExists { get; } = isCurrentGameExists;
    public PlayerGameState State { get; private set; }
    public int Health { get; private set; }
    public int Lives { get; private set; }
    public int Armor { get; private set; }
    public int Score { get; private set; }
    public int Kills { get; private set; }
    public int Deaths { get; private set; }

    /// <summary>In percent.</summary>
    public int Accuracy { get; private set; }
    public string WeaponName { get; private set; } = "";

    /// <summary>The bullets in the weapon.</summary>
    public string ClipSize { get; private set; } = "";

    /// <summary>The magazines left.</summary>
    public string ClipNumber { get; private set; } = "";

    public bool IsLiveUnlimited => Lives == UnlimitedLives;
    public bool IsPlayerActive => State == PlayerGameState.Alive;
    public bool WasPlayerKilled => State == PlayerGameState.Killed;
    public bool IsWeaponAssigned => !string.IsNullOrEmpty(WeaponName);

    /// <summary>A report without a weapon keeps the last one.</summary>
    public void UpdatePlayerModel(PlayerGameEntityDto data)
    {
        // first, while the deaths are those before the report
        State = StateAfter(data);
        (Health, Lives, Armor) = (data.Health, data.Lives, data.Armor);
        (Score, Kills, Deaths, Accuracy) = (data.Score, data.Kills, data.Deaths, data.Accuracy);
        if (data.CurrentWeapon is { } weapon)
            (WeaponName, ClipSize, ClipNumber) = (weapon.Name, $"{weapon.Bullets}", $"{weapon.Magazines}");
        SetChanged();
    }

    public void RemovePlayer() => ChangeState(PlayerGameState.Removed);

    public void RestorePlayer() => ChangeState(PlayerGameState.Alive);

    private void ChangeState(PlayerGameState state)
    {
        State = state;
        SetChanged();
    }

    private PlayerGameState StateAfter(PlayerGameEntityDto data)
    {
        var hasEnded = data.State is >= PlayerGameStateDto.Ending and <= PlayerGameStateDto.GameOver;
        if (hasEnded && IsCurrentGameExists) return PlayerGameState.EndGame;
        return data.Health == 0 && (data.Deaths > Deaths || WasPlayerKilled) ? PlayerGameState.Killed : PlayerGameState.Alive;
    }
}
