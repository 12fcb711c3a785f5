/*
 * Fills the medals scoreboard from the last finished game. On start it gives the controller the
 * model, listens for the back button and game changes, fills the view and then lets the cards
 * rise. UpdateView sets the winner, the stars and the scores, and leaves the choice of medals to
 * ScoreboardMedalsBuilder through ShowMedals.
 */
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the winner, the scores and the medals of the last game.</summary>
public sealed class MedalsScoreboardReadyState : ScoreboardSceneCommand<MedalsScoreboardSceneController>
{
    /// <summary>
    /// The stars' colour when no team won alone, as after a draw, a shared win or a single player's
    /// win.
    /// </summary>
    private static readonly Color kStarDrowColor = Color.FromBytes(189, 189, 189);

    private readonly MedalsScoreboardSceneModel _model = new(Scoreboard);

    private MedalsScoreboardSceneView View => Controller.View;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Model = _model;
        ListenToBack(View.BackButton);
        Listen(GameController.ChangedGameState, OnChangedGameState);
        UpdateView();
        var cards = View.Host.GetAllInChildren<GameMedalsItemComponent>();
        // Each card starts 0.06 seconds after the one before, so the fifth waits 0.24. Later
        // updates go only through UpdateView and do not move the cards again.
        for (var i = 0; i < cards.Count; i++) cards[i].Rise(cardsBefore: i);
        WatchLink();
    }

    private void OnChangedGameState(GameStateDto state)
    {
        // Other states are passed over, so the result stays up while a new game gets going.
        if (state.IsFinished()) UpdateView();
    }

    private void UpdateView()
    {
        View.WinnerText.Value = _model.WinnerLine;
        var starColor = _model.WinningTeam is { } winner ? TeamColors.KnownOrWhite(winner.Color) : kStarDrowColor;
        foreach (var star in View.StarsImages) (star.Color, star.Host.Active) = (starColor, View.WinnerText.Value.Length > 0);
        View.NoMedals.Active = _model.Game is null;
        if (_model.Game is not { } game) return;
        ShowMedals(game);
        // When single players win, the slots get a model that is not active, because team scores
        // would say nothing.
        View.ScoreComponents.ShowEach(game.Teams, (slot, team) => slot.Model = game.SingleWinnerEnabled
            ? new GameMedalTeamScoreModel()
            : new GameMedalTeamScoreModel { TeamColor = TeamColors.KnownOrWhite(team.Color), Score = team.Score, IsActive = true });
    }

    private void ShowMedals(ActiveGameInfo game)
    {
        var medals = new ScoreboardMedalsBuilder(game);
        medals.Build();
        // With two lying cards, two teams use them and three go to the upright ones. The row not
        // in use gets an empty list, which hides it.
        var areMany = game.Teams.Count > View.FewTeams.TopPlayersInTeamMedals.Count;
        View.FewTeams.Show(areMany ? [] : medals.TopPlayersMedals);
        View.ManyTeams.Show(areMany ? medals.TopPlayersMedals : []);
        View.OtherMedals.ShowEach(medals.OthersMedals, static (card, medal) => card.Model = medal);
        View.NoMedals.Active = medals.TopPlayersMedals.Count + medals.OthersMedals.Count == 0;
    }
}
