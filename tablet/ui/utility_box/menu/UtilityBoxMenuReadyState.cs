using System;
using System.Collections.Generic;
using Engine.UI;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Lists the arena's boxes and starts the display of the chosen one.</summary>
public sealed class UtilityBoxMenuReadyState : UtilityBoxMenuState
{
    private static readonly ConfirmPopUpController.Params RetryQuestion =
        new("Something went wrong..", "There was an error while loading the list. Would you like to try again?", "Retry", "Cancel");

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.BtnBack.Clicked, Controller.GotoBack);
        Listen(View.BtnStart.Clicked, StartDisplay);
        LoadIds();
    }

    private void LoadIds() =>
        Run<UtilityboxMenuGetUboxIds>(loaded => ShowIds(loaded.UboxIds), _ => Ask(RetryQuestion, LoadIds, Controller.GotoBack));

    private void ShowIds(List<int> ids)
    {
        View.BtnStart.Interactable = true;
        View.DrpUtilityBoxId.SetOptions(ids.ConvertAll(static id => new DropdownOption($"{id}")));
        View.DrpUtilityBoxId.Value = AppModel.Instance.UtilityBoxId is { } lastUsed ? Math.Max(0, ids.IndexOf(lastUsed)) : 0;
        if (ids.Count == 0) View.DrpUtilityBoxId.ChooseNone("No boxes");
    }

    private void StartDisplay()
    {
        if (!int.TryParse(View.DrpUtilityBoxId.Caption, out var id)) return;
        AppModel.Instance.UtilityBoxId = id;
        AppModel.Instance.SetChanged();
        Controller.LoadScene<UtilityBoxDisplaySceneController>([new UtilityBoxDisplaySceneController.InitParams(id)]);
    }
}
