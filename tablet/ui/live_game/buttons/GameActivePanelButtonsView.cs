/*
 * Holds the controls of the hand-scored game and keeps a growing stock of button and team views.
 * The running state hands in models through SetButtonsView and SetTeamViews, and Fill matches the
 * views to them. Clicks travel the other way: each view's signal is raised again on the panel's
 * own, so a state listens in one place however many views there are.
 */
using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Clock, team picker and buttons of a game that the operator scores by hand. It makes as many views as the game needs.</summary>
public sealed class GameActivePanelButtonsView : TrvComponentWithModel<GameActiveModel>, IHasSubject
{
    public Signal<ButtonModel> ButtonPressed { get; } = new();
    public Signal<TeamModel> TeamSelected { get; } = new();

    public GameClockView Clock { get; set; } = null!;
    public SceneObject TeamsHolder { get; set; } = null!;
    public TeamButtonsView SelectedTeam { get; set; } = null!;
    public ColumnsLayoutGroup OtherTeams { get; set; } = null!;
    public SceneObject ButtonsHolder { get; set; } = null!;
    public Button PlayersButton { get; set; } = null!;
    public Button PauseButton { get; set; } = null!;
    public Button EndButton { get; set; } = null!;

    private List<ButtonView> ButtonViews { get; } = [];
    private List<TeamButtonsView> TeamViews { get; } = [];

    public void SetButtonsView(IReadOnlyList<ButtonModel> buttons) => Fill(ButtonViews, buttons, () =>
    {
        var view = GameButtonsLayout.ButtonIn(ButtonsHolder);
        // Wired only when the view is made; doing it on each fill would raise one press several
        // times.
        Listen(view.OnScoreButtonClicked, ButtonPressed.Raise);
        return view;
    });

    public void SetTeamViews(TeamModel selected, IReadOnlyList<TeamModel> others)
    {
        SelectedTeam.Model = selected;
        Fill(TeamViews, others, () =>
        {
            var view = GameButtonsLayout.TeamIn(OtherTeams.Host);
            Listen(view.TeamSelected, TeamSelected.Raise);
            return view;
        });
        // Takes the number of others, not of views, since TeamViews may also hold hidden ones from
        // a larger game.
        GameButtonsLayout.Fit(OtherTeams, TeamViews, others.Count);
    }

    /// <summary>Points are meant for the team on show, through every pause of the game.</summary>
    object? IHasSubject.SubjectOf(SceneObject control) => (Model?.Subject, SelectedTeam.Model?.TeamId);

    protected override void OnModelChanged(GameActiveModel model) => Clock.Show(model, PauseButton);

    /// <summary>
    /// Views are added but never removed. With 8 views and 5 models, the first five are shown and
    /// the last three are hidden and lose their model, so they keep no team or button of an earlier
    /// game.
    /// </summary>
    private static void Fill<TView, T>(List<TView> views, IReadOnlyList<T> models, Func<TView> makeView)
        where TView : TrvComponentWithModel<T> where T : Observable
    {
        while (views.Count < models.Count) views.Add(makeView());
        for (var i = 0; i < views.Count; i++)
        {
            views[i].Host.Active = i < models.Count;
            views[i].Model = i < models.Count ? models[i] : null;
        }
    }
}
