/*
 * Fills the options screen from AppModel and writes each change straight back, followed by
 * SetChanged. The toggles all go through Bind, while the default deck is translated between its id
 * and its place in OnDeckMap. The social account is left to a command of its own. When saving
 * fails the operator is only warned, and the new value stays in the model.
 */
using System;
using System.Linq;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator changes the settings; each change is saved at once.</summary>
public sealed class AdminOptionsSceneReadyState : AdminOptionSceneState
{
    private const string NotSaved = "Can not save the settings. The change will be lost when the application is restarted";

    private static AppModel Settings => AppModel.Instance;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Bind(View.TglManualScoring, Settings.ManualScoringEnabled, static isOn => Settings.ManualScoringEnabled = isOn);
        Bind(View.TglAutoLogin, Settings.IsAutoLoginEnabled, static isOn => Settings.IsAutoLoginEnabled = isOn);
        Bind(View.TglViewMode, Settings.IsViewModeEnabled, static isOn => Settings.IsViewModeEnabled = isOn);
        // Comes before the listener is added, so that showing the saved deck is not taken for a
        // choice.
        ShowDefaultDeck();
        Listen(View.DrpDefaultOnDeck.ValueChanged, OnDeckChosen);
        Listen(View.BtnEditPasswordCode.Clicked, Controller.LoadScene<PasswordResetSceneController>);
        Listen(View.BtnBack.Clicked, Controller.LoadPreviousScene);
        Listen(Settings.SaveFailed, () => Warn(NotSaved));
        // Executed beside this state and not applied in its place, since the settings must go on
        // working meanwhile.
        Controller.StateMachine.Execute<AdminOptionsGetFacebookAccount>();
    }

    /// <summary>
    /// Puts the saved value in before it listens, so that opening the screen does not count as a
    /// change.
    /// </summary>
    private void Bind(ToogleButton toggle, bool saved, Action<bool> change)
    {
        toggle.isOn = saved;
        Listen(toggle.onValueChanged, isOn =>
        {
            toggle.isOn = isOn;
            change(isOn);
            Settings.SetChanged();
        });
    }

    private void ShowDefaultDeck()
    {
        var decks = OnDeckExtensions.OnDeckMap.ToList();
        // Gives -1 when the saved id belongs to no known deck. An id that matches the third entry
        // gives 2, which is also its place in the dropdown.
        var saved = decks.FindIndex(static deck => (int)deck.Value == Settings.DefaultDeckId);
        if (saved >= 0) View.DrpDefaultOnDeck.Value = saved;
        // only its name, so that picking the first deck counts as a change too
        else View.DrpDefaultOnDeck.ChooseNone(decks[0].Key);
    }

    /// <summary>
    /// The index counts in OnDeckMap, from which the dropdown was filled: index 0 saves the id of
    /// the first deck.
    /// </summary>
    private static void OnDeckChosen(int index)
    {
        Settings.DefaultDeckId = (int)OnDeckExtensions.OnDeckMap[index].Value;
        Settings.SetChanged();
    }
}
