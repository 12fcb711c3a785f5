/*
 * Gathers digits in _pinNum and copies them to Pin when the fourth is in; buttons and markers
 * follow that list as digits come and go. Keyboard input is turned into clicks on the same
 * buttons, so touch and keys take one path. ProceedClicked carries no value: the PIN is to be read
 * from Pin. The buttons have to be set before OnStart, which subscribes to them.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Takes a PIN of four digits by touch or keyboard, and tells when the user goes on with it.</summary>
public sealed class PinPanelComponent : TrvComponent, IFocusInput
{
    /// <summary>
    /// DigitViews needs at least this many entries, since each digit lights the marker at its own
    /// index.
    /// </summary>
    private const int PINSIZE = 4;

    /// <summary>
    /// One key's label per entry; the count is also the index of the next marker.
    /// </summary>
    private readonly List<string> _pinNum = [];

    public Signal ProceedClicked { get; } = new();

    public IReadOnlyList<PinPanelBtnComponent> DigitButtons { get; set; } = [];

    /// <summary>One for each digit, shown when it is entered.</summary>
    public IReadOnlyList<SceneObject> DigitViews { get; set; } = [];
    public Button Delete { get; set; } = null!;
    public Button Proceed { get; set; } = null!;

    /// <summary>The last complete PIN.</summary>
    public string Pin { get; private set; } = "";

    /// <summary>Begins anew; <see cref="Pin"/> stays until the next one is complete.</summary>
    public void ClearPinView()
    {
        for (var i = 0; i < DigitViews.Count; i++) TogglePinView(i, false);
        ToggleToBaseView();
        _pinNum.Clear();
        EventSystem.Current?.Select(Host);
    }

    /// <summary>Keeps no digit of the person who has left.</summary>
    public void Forget()
    {
        // Markers and buttons stay as they are; ClearPinView resets those.
        _pinNum.Clear();
        Pin = "";
    }

    public void ToggleToBaseView()
    {
        ToggleProceedButton(false);
        ToggleDeleteButton(false);
        ToggleDigitButtons(true);
    }

    public void ToggleAll(bool value)
    {
        ToggleProceedButton(value);
        ToggleDeleteButton(value);
        ToggleDigitButtons(value);
    }

    public void ToggleDeleteButton(bool value) => Delete.Interactable = value;

    public void ToggleProceedButton(bool value) => Proceed.Interactable = value;

    public void ToggleDigitButtons(bool value)
    {
        foreach (var button in DigitButtons) button.Interactable = value;
    }

    public void TogglePinView(int index, bool value) => DigitViews[index].Active = value;

    public bool OnInput(InputEvent input)
    {
        if (input is not KeyPress press) return false;
        var button = press.Key switch
        {
            Key.Enter => Proceed,
            Key.Backspace => Delete,
            _ => DigitButtons.FirstOrDefault(digit => digit.Value.Value == press.Character.ToString())?.Button,
        };
        // A held key enters one digit: repeats are not clicked, yet still return true as the
        // panel's own.
        if (!press.IsRepeat) button?.Click();
        return button is not null;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Delete.Clicked, OnDeleteClicked);
        Listen(Proceed.Clicked, OnProceedClicked);
        foreach (var button in DigitButtons) Listen(button.DigitBtnClicked, OnDigitBtnClicked);
        ToggleDeleteButton(false);
        ToggleProceedButton(false);
    }

    /// <summary>Whoever touched one key may type the next.</summary>
    private void KeepFocus()
    {
        if (EventSystem.Current is { ShowsFocus: false } system) system.Select(Host);
    }

    private void OnDigitBtnClicked(string digit)
    {
        KeepFocus();
        // ToggleAll(true) can leave the keys on with four digits in; a fifth is dropped here.
        if (_pinNum.Count == PINSIZE) return;
        // The count before adding is the new digit's marker: the first digit lights 0, the fourth
        // 3.
        TogglePinView(_pinNum.Count, true);
        _pinNum.Add(digit);
        ToggleDeleteButton(true);
        if (_pinNum.Count < PINSIZE) return;
        // The labels "1", "2", "3", "4" become "1234"; a shorter entry leaves Pin as it was.
        Pin = string.Concat(_pinNum);
        ToggleProceedButton(true);
        ToggleDigitButtons(false);
    }

    private void OnDeleteClicked()
    {
        KeepFocus();
        if (_pinNum.Count == 0) return;
        ToggleProceedButton(false);
        ToggleDigitButtons(true);
        _pinNum.RemoveAt(_pinNum.Count - 1);
        // After the removal the count is the index of the digit just taken: from four digits to
        // three, marker 3 goes dark.
        TogglePinView(_pinNum.Count, false);
        ToggleDeleteButton(_pinNum.Count > 0);
    }

    private void OnProceedClicked() => ProceedClicked.Raise();
}
