/*
 * Spreads the departures in a continuous game over its time and lets one walk-in play several
 * turns on a free gun. Begin sets a finish for each player and then admits the walk-in, whose
 * turns form a chain of LetIn, FinishAfter and Reset. The delays here run on the game's PlayTime,
 * and each step checks the player again, since he may have changed while it waited.
 */
using System.Linq;

namespace Practice.Arena.State;

/// <summary>The coming and going in a continuous game: players leave one by one, and passers-by share a gun.</summary>
public sealed class OpenRange(World world)
{
    public const int WalkInSessions = 3;

    /// <summary>What players stay at most in a game without a time limit, in seconds.</summary>
    private const double UsualStay = 180;

    public static Player WalkIn { get; } = new(-1, "Walk-in", null, null);

    public void Begin(Game game)
    {
        var stay = game.Settings.Duration > 0 ? game.Settings.Duration : UsualStay;
        var players = game.Players.OrderBy(_ => world.Chance.Next()).ToList();
        // The order is shuffled, and the stays rise evenly to the full one: four players with 180
        // seconds leave after 78.75, 112.5, 146.25 and 180.
        foreach (var (index, player) in players.Index())
            world.Participation.FinishAfter(game, player, stay * (0.25 + 0.75 * (index + 1) / players.Count));
        // Dividing by one more than the sessions leaves room for the pauses between turns: 180
        // seconds give turns of 45, or 135 for three.
        game.PlayTime.After(1, () => AdmitWalkIn(game, stay / (WalkInSessions + 1)));
    }

    private void AdmitWalkIn(Game game, double turn)
    {
        var gun = world.Arsenal.FreeGuns.LastOrDefault(gun => !gun.Outdated);
        if (gun is null || !world.Roster.EnterTeam(game, WalkIn, game.OpenTeams[0]))
            return;

        world.Roster.GiveGun(WalkIn.Id, gun);
        TakeTurn(game, game.Find(WalkIn.Id)!, turn);
    }

    /// <summary>
    /// The two seconds give PrepareLatecomer time for its one-second step to DeferredReady, without
    /// which LetIn refuses him.
    /// </summary>
    private void TakeTurn(Game game, GamePlayer player, double turn) => game.PlayTime.After(2, () =>
    {
        if (!world.Participation.LetIn(game, player))
            return;

        world.Participation.FinishAfter(game, player, turn);
        game.PlayTime.After(turn + 2, () =>
        {
            // Sessions starts with one entry, so the chain stops after his third turn, and also
            // when he has not ended or his id no longer leads to this same player.
            if (player.State != PlayerState.Ended || player.Sessions.Count >= WalkInSessions || game.Find(player.Id) != player)
                return;

            world.Participation.Reset(game, player);
            TakeTurn(game, player, turn);
        });
    });
}
