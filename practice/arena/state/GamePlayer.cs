using System.Collections.Generic;

namespace Practice.Arena.State;

/// <summary>A player in a game, with his gun, his state and his sessions.</summary>
public sealed class GamePlayer
{
    public const int UnlimitedBullets = 255, UnlimitedMagazines = 101;

    private readonly Arsenal _arsenal;

    public GamePlayer(Player player, Team team, GameSettings settings, Arsenal arsenal, int? homeDeck)
    {
        _arsenal = arsenal;
        Player = player;
        Team = team;
        HomeDeck = homeDeck;
        Loadout = settings.Loadout;
        Rearm(settings);
    }

    public Player Player { get; }
    public int Id => Player.Id;
    public Team Team { get; set; }
    public Gun? Gun => _arsenal.GunOf(Id);
    public string TypeName { get; init; } = "Soldier";

    /// <summary>The deck he came from and goes back to.</summary>
    public int? HomeDeck { get; }

    public PlayerState State { get; private set; } = PlayerState.Initiated;
    public PlayerState PreviousState { get; private set; }

    /// <summary>The game runs on his gun.</summary>
    public bool Launched { get; set; }

    public List<Session> Sessions { get; } = [new()];
    public Session Session => Sessions[^1];

    public int Lives { get; set; }
    public int Health { get; set; }
    public int Armor { get; set; }
    public int Streak { get; set; }
    public int Assists { get; set; }

    /// <summary>Who hit him last since he was last at full health.</summary>
    public GamePlayer? Attacker { get; set; }

    public Loadout Loadout { get; set; }
    public int Bullets { get; set; }
    public int Magazines { get; set; }

    public bool HasWorkingGun => Gun?.State == DeviceState.Connected;
    public bool IsPlaying => State == PlayerState.Playing;
    public bool IsFighting => IsPlaying && Health > 0;
    public bool IsDeferred => State is PlayerState.DeferredSetup or PlayerState.DeferredReady or PlayerState.DeferredStarting;
    public bool IsOut => State is PlayerState.Ending or PlayerState.Ended or PlayerState.Banning;

    public void Become(PlayerState state)
    {
        if (state == State)
            return;

        // what he did before his gun was lost still counts while it comes back
        if (State != PlayerState.Disconnected || state != PlayerState.Restoring)
            PreviousState = State;
        State = state;
    }

    /// <summary>Takes the state that the game's own gives a player who takes part.</summary>
    public void Follow(GameState game)
    {
        if (game == GameState.GameOver && State != PlayerState.Banning)
        {
            Launched = false;
            Become(PlayerState.GameOver);
            return;
        }

        if (IsOut || (IsDeferred && game is not (GameState.ManualEnd or GameState.Finishing)))
            return;

        var next = InGame(game);
        if (State is PlayerState.Disconnected or PlayerState.Restoring)
            PreviousState = next;
        else
            Become(next);
    }

    public PlayerState InGame(GameState game) => game switch
    {
        GameState.Setup => PlayerState.Setup,
        GameState.Ready => HasWorkingGun ? PlayerState.Ready : PlayerState.Setup,
        GameState.Starting => HasWorkingGun ? PlayerState.Starting : PlayerState.DeferredSetup,
        GameState.Playing => HasWorkingGun ? PlayerState.Playing : PlayerState.DeferredSetup,
        GameState.Pausing => PlayerState.Pausing,
        GameState.Paused => PlayerState.Paused,
        GameState.Resuming => PlayerState.Resuming,
        GameState.ManualEnd or GameState.Finishing => PlayerState.Finishing,
        GameState.GameOver => PlayerState.GameOver,
        _ => PlayerState.Initiated,
    };

    /// <summary>Full lives, health and ammunition.</summary>
    public void Rearm(GameSettings settings)
    {
        Lives = settings.Lives;
        Streak = 0;
        Bullets = settings.Lobby.UnlimitedAmmo ? UnlimitedBullets : 0;
        Magazines = 0;
        Revive(settings);
    }

    public void Revive(GameSettings settings)
    {
        Health = settings.MaxHealth;
        Armor = settings.StartingArmor;
        Attacker = null;
        Reload();
    }

    /// <summary>Fills up what is not unlimited.</summary>
    public void Reload()
    {
        var weapon = Weapons.FindGun(Loadout.Primary);
        if (Bullets != UnlimitedBullets)
            Bullets = weapon?.Bullets ?? 0;
        if (Magazines != UnlimitedMagazines)
            Magazines = weapon?.Magazines ?? 0;
    }

    /// <summary>Who runs out of magazines finds new ones, so that the game goes on.</summary>
    public void Fire(int shots)
    {
        if (Bullets == UnlimitedBullets)
            return;

        Bullets -= shots;
        if (Bullets > 0)
            return;

        var magazines = Magazines;
        Reload();
        if (magazines is > 0 and < UnlimitedMagazines)
            Magazines = magazines - 1;
    }
}

/// <summary>One run of a player through a game; a reset begins another.</summary>
public sealed class Session
{
    public int Score { get; set; }
    public int Kills { get; set; }
    public int Deaths { get; set; }
    public int Shots { get; set; }
    public int Hits { get; set; }
    public int LongestStreak { get; set; }
    public long? FinishedAt { get; set; }
    public List<Medal> Medals { get; } = [];

    public int Accuracy => Shots == 0 ? 0 : 100 * Hits / Shots;
}

public sealed class Medal(int typeId, string details)
{
    public int TypeId { get; } = typeId;
    public string Details { get; } = details;
    public int Count { get; set; } = 1;
}
