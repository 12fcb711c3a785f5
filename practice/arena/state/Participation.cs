using System;

namespace Practice.Arena.State;

/// <summary>Lets players into a running game and takes them out of it, as the operator or their guns will have it.</summary>
public sealed class Participation(World world)
{
    public void Begin(Game game, GamePlayer player)
    {
        if (player.IsDeferred || !player.HasWorkingGun)
            PrepareLatecomer(game, player);
        else
            Launch(game, player);
    }

    /// <summary>A player who comes to a running game waits until the operator lets him in.</summary>
    public void PrepareLatecomer(Game game, GamePlayer player)
    {
        if (!game.Started || !player.HasWorkingGun || player.State != PlayerState.DeferredSetup)
            return;

        world.Clock.After(1, () =>
        {
            if (player.State == PlayerState.DeferredSetup)
                Become(game, player, PlayerState.DeferredReady);
        });
    }

    public bool LetIn(Game game, GamePlayer player)
    {
        if (player.State != PlayerState.DeferredReady)
            return false;

        Become(game, player, PlayerState.DeferredStarting);
        world.Clock.After(1, () =>
        {
            if (player.State != PlayerState.DeferredStarting)
                return;

            Launch(game, player);
            Become(game, player, player.InGame(game.State));
        });
        return true;
    }

    /// <summary>A player without a working gun takes no part until he has one again.</summary>
    public void FollowGun(Game game, GamePlayer player)
    {
        if (player.IsOut || game.IsOver)
            return;

        if (player.IsDeferred)
        {
            if (!player.HasWorkingGun)
                Become(game, player, PlayerState.DeferredSetup);
            PrepareLatecomer(game, player);
        }
        else if (!player.HasWorkingGun && game.Started)
            Become(game, player, PlayerState.Disconnected);
        else if (player.State == PlayerState.Disconnected)
            Restore(game, player);
        else if (!game.Started)
            Become(game, player, player.InGame(game.State));
    }

    /// <summary>Ends the game for one player.</summary>
    public void Retire(Game game, GamePlayer player, PlayerState state)
    {
        player.Launched = false;
        player.Session.FinishedAt = TimeSpan.FromSeconds(game.PlayTime.Now).Ticks;
        Become(game, player, state);
        world.News.PlayerChanged(game, player);
    }

    public void Become(Game game, GamePlayer player, PlayerState state)
    {
        if (player.State == state)
            return;

        player.Become(state);
        world.News.PlayerStateChanged(game, player);
    }

    /// <summary>Begins anew with a session of his own; who was out waits to be let in.</summary>
    public void Reset(Game game, GamePlayer player)
    {
        player.Sessions.Add(new Session());
        player.Rearm(game.Settings);
        if (player.IsOut)
        {
            Become(game, player, PlayerState.DeferredSetup);
            PrepareLatecomer(game, player);
        }
        else if (player.Launched)
            Launch(game, player);
        world.News.PlayerChanged(game, player);
    }

    /// <summary>Goes on with the session that had ended for him.</summary>
    public bool Return(Game game, GamePlayer player)
    {
        if (!player.IsOut || !player.HasWorkingGun || game.Type.Continuous || game.IsOver)
            return false;

        player.Session.FinishedAt = null;
        player.Lives = Math.Max(1, player.Lives);
        player.Revive(game.Settings);
        Launch(game, player);
        Become(game, player, player.InGame(game.State));
        world.News.PlayerChanged(game, player);
        return true;
    }

    public void Launch(Game game, GamePlayer player)
    {
        player.Launched = true;
        if (game.Type.Continuous && game.Settings.Duration > 0)
            FinishAfter(game, player, game.Settings.Duration);
    }

    /// <summary>Ends the player's present session after some playing time.</summary>
    public void FinishAfter(Game game, GamePlayer player, double seconds)
    {
        var session = player.Session;
        game.PlayTime.After(seconds, () =>
        {
            if (player.Session == session && player.IsPlaying && game.Find(player.Id) == player)
                Retire(game, player, PlayerState.Ended);
        });
    }

    private void Restore(Game game, GamePlayer player)
    {
        Become(game, player, PlayerState.Restoring);
        world.Clock.After(1, () =>
        {
            if (player.State != PlayerState.Restoring)
                return;

            player.Launched = game.Started;
            Become(game, player, player.InGame(game.State));
        });
    }
}
