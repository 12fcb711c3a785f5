/*
 * Puts the editor in place of the caller's page and writes each edit straight into EditingTeam, so
 * Save and Cancel differ here only in the result they finish with. Guests are added at once, while
 * registered players come from a nested AddVelkanCommand when it hands over its result.
 * ShowPlayers draws the title, the list and the add buttons from the team, so it has to run after
 * each change to Players.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Edits the working copy of a team, before or during the game. It succeeds with Save, and its caller takes the copy.</summary>
public sealed class EditTeamCommand : StateCommand
{
    private Params _params = null!;
    private AddVelkanCommand? _offer;

    /// <param name="Page">What the editor takes the place of meanwhile.</param>
    /// <param name="EditingTeam">Shares its players with the team, so a guest's new name counts at once.</param>
    public sealed record Params(
        ManualScoringGameEditTeamView View, SceneObject Page, ManualTeamItemModel EditingTeam, ManualScoringTeamSettings Rules,
        GuestPlayersNamesCreator NamesCreator);

    private ManualScoringGameEditTeamView View => _params.View;
    private ManualTeamItemModel Team => _params.EditingTeam;
    private ManualScoringTeamSettings Rules => _params.Rules;
    /// <summary>
    /// Zero or less when nobody may be added. With adding off, removing on and 5 starting players,
    /// a team cut down to 4 has 1 free place.
    /// </summary>
    private int FreePlaces => Team.GetMaxPlayers(Rules) - Team.Players.Count;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _params = (Params)args[0]!;
        (_params.Page.Active, View.Host.Active) = (false, true);
        // Undoes the switch above at release, so Save and Cancel need no clean-up of their own.
        AtRelease(() => (View.Host.Active, _params.Page.Active) = (false, true));

        View.TitleImage.Show(Team.TeamColor);
        View.TeamName.SetWithoutNotify(Team.EditingName);
        // Removing alone keeps the row, since a removed player may be replaced.
        View.AddButtons.Active = Rules.AddPLayerEnabled || Rules.RemovePlayerEnabled;
        ShowPlayers();
        View.EditTeamScroll.List.ScrollTo(0);

        Listen(View.TeamName.ValueChanged, OnTeamNameChanged);
        Listen(View.AddPlayerButton.Clicked, AddGuest);
        Listen(View.AddVelkanButton.Clicked, OfferVelkans);
        Listen(View.EditTeamScroll.DeletePlayerRequested, Delete);
        Listen(View.SaveButton.Clicked, () => FinishCommand(true));
        Listen(View.CancelButton.Clicked, () => FinishCommand(false));
    }

    private void OnTeamNameChanged(string name)
    {
        Team.EditingName = name;
        ShowTitle();
    }

    private void AddGuest()
    {
        // Leaves before a name is drawn, so a refused click uses up no guest number.
        if (FreePlaces <= 0) return;
        Team.AddGuest(_params.NamesCreator, Rules);
        ShowNewcomers();
    }

    private void OfferVelkans()
    {
        // A further click does nothing while an offer is open; null, before the first one, passes.
        if (_offer is { IsFinishing: false }) return;
        _offer = Run<AddVelkanCommand>(offer => AddVelkans(offer.Result), null, new AddVelkanCommand.Params(View, Team, Rules));
    }

    private void AddVelkans(List<ManualPlayerItemModel> players)
    {
        // Add also ends his time on offer: Selectable turns false, so his row shows a number
        // again.
        foreach (var player in players) Team.Add(player, Rules);
        ShowNewcomers();
    }

    private void Delete(ManualPlayerItemModel player)
    {
        Team.Players.Remove(player);
        ShowPlayers();
    }

    private void ShowNewcomers()
    {
        ShowPlayers();
        // The index counts from 0 and needs the list already filled with the new players: the 5th
        // player is at 4.
        View.EditTeamScroll.List.ScrollTo(Team.Players.Count - 1);
    }

    private void ShowPlayers()
    {
        ShowTitle();
        View.EditTeamScroll.UpdateList(Team.Players);
        View.AddPlayerButton.Interactable = FreePlaces > 0;
        View.AddVelkanButton.Interactable = FreePlaces > 0 && Rules.VelkanEnabled;
    }

    /// <summary>
    /// The limit shown is the team's full size, while FreePlaces may count up to the smaller
    /// starting size.
    /// </summary>
    private void ShowTitle() => View.TitleText.Value = $"{Team.Players.Count}/{Team.MaxPlayersCount}\n{Team.EditingName}";
}
