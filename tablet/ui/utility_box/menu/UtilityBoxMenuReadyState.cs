/*
 * Loads the ids into the dropdown, and on Start saves the chosen one and opens its display.
 * LoadIds runs at the start, when the link comes up and on a retry; an answer goes to ShowIds, a
 * failure to the retry question. The request, its listener and the question belong to _load, so
 * clearing it drops them together.
 */
using System;
using System.Collections.Generic;
using Engine.UI;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Lists the arena's boxes and starts the display of the chosen one.</summary>
public sealed class UtilityBoxMenuReadyState : UtilityBoxMenuState
{
    private static readonly ConfirmPopUpController.Params RetryQuestion =
        new("Something went wrong..", "There was an error while loading the list. Would you like to try again?", "Retry", "Cancel");

    /// <summary>Holds the question too, which an answer makes needless.</summary>
    private readonly Lifetime _load = new();

    /// <summary>
    /// Null when the caption is not a number, as with "No boxes"; StartDisplay then does nothing.
    /// </summary>
    private int? ChosenId => int.TryParse(View.DrpUtilityBoxId.Caption, out var id) ? id : null;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.BtnBack.Clicked, Controller.GotoBack);
        Listen(View.BtnStart.Clicked, StartDisplay);
        AtRelease(_load.End);
        ListenToLink(isUp =>
        {
            if (isUp) LoadIds();
        });
        LoadIds();
    }

    private void LoadIds()
    {
        _load.Clear();
        var (load, hasAsked) = (ExecuteOn<UtilityboxMenuGetUboxIds>(Host), false);
        _load.Own(load, loaded => ShowIds(loaded.UboxIds));
        _load.Listen(load.Unanswered, () =>
        {
            if (!hasAsked) _load.Ask(RetryQuestion, LoadIds, Controller.GotoBack);
            // The request goes on trying after a failure, so later failures of the same load must
            // not stack up more questions.
            hasAsked = true;
        });
    }

    private void ShowIds(List<int> ids)
    {
        _load.Clear();
        // Read before SetOptions replaces the options, so that a reload keeps the choice already
        // made.
        var wanted = ChosenId ?? AppModel.Instance.UtilityBoxId;
        View.BtnStart.Interactable = true;
        View.DrpUtilityBoxId.SetOptions(ids.ConvertAll(static id => new DropdownOption($"{id}")));
        // IndexOf gives -1 for a missing id, which Math.Max turns into the first entry: in 3, 7, 9
        // a wanted 7 gives 1 and a wanted 8 gives 0.
        View.DrpUtilityBoxId.Value = wanted is { } chosen ? Math.Max(0, ids.IndexOf(chosen)) : 0;
        if (ids.Count == 0) View.DrpUtilityBoxId.ChooseNone("No boxes");
    }

    private void StartDisplay()
    {
        if (ChosenId is not { } id) return;
        AppModel.Instance.UtilityBoxId = id;
        AppModel.Instance.SetChanged();
        Controller.LoadScene<UtilityBoxDisplaySceneController>([new UtilityBoxDisplaySceneController.InitParams(id)]);
    }
}
