using System;
using System.Globalization;
using Engine.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator sets the rules and has the arena create the game.</summary>
public sealed partial class GameLobbyRunState : GameLobbyState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ConnectTime();
        ConnectScoreToWin();
        ConnectSwitches();
        Connect(View.LivesMenu, Model.Lives - 1, index => Model.Lives = index + 1);
        Connect(View.MaxHealthMenu, Model.MaxHealth - 1, index => Model.MaxHealth = index + 1);
        Connect(View.StartingArmorMenu, Model.StartArmor, index => Model.StartArmor = index);
        Connect(View.VolumeMenu, Model.Volume, index => Model.Volume = index);
        ConnectWeapons();
        foreach (var tab in new[] { View.GamePanelBtn, View.WeaponPanelBtn, View.PlayerPanelBtn, View.GunPanelBtn })
            Listen(tab.Clicked, () => ShowPanel(tab));
        Listen(View.BtnCreate.Clicked, OnCreateClick);
        View.BtnCreate.Interactable = true;
    }

    private void ConnectTime()
    {
        var readMinutes = Connect(View.MinutsInput, () => Model.Minuts, Model.SetMinutes, "0");
        var readSeconds = Connect(View.SecondsInput, () => Model.Seconds, Model.SetSeconds, "00");
        View.MinutsInput.Interactable = View.SecondsInput.Interactable = Model.GameTime;
        Connect(View.GameTimeTgl, Model.GameTime, isOn =>
        {
            Model.LimitTime(isOn);
            View.MinutsInput.Interactable = View.SecondsInput.Interactable = isOn;
            if (!isOn) return;
            // the time still stands in the fields
            readMinutes();
            readSeconds();
        });
    }

    private void ConnectScoreToWin()
    {
        Connect(View.ScoreToWinInput, () => Model.ScoreToWinValue, value => Model.ScoreToWinValue = value, "0");
        View.ScoreToWinInput.Interactable = Model.ScoreToWin;
        Connect(View.ScoreToWinTgl, Model.ScoreToWin, isOn => View.ScoreToWinInput.Interactable = Model.ScoreToWin = isOn);
    }

    private void ConnectSwitches()
    {
        Connect(View.NightModTgl, Model.NightMod, isOn => Model.NightMod = isOn);
        Connect(View.KidModTgl, Model.KidsMod, isOn => Model.KidsMod = isOn);
        Connect(View.FriendlyFireTgl, Model.FriendlyFire, isOn => Model.FriendlyFire = isOn);
        Connect(View.AutoRespawnTgl, Model.AutoRespawn, isOn => Model.AutoRespawn = isOn);
        Connect(View.RankedArmorTgl, Model.RankedWeapon, isOn => Model.RankedWeapon = isOn);
        Connect(View.UnlimitedAmmoTgl, Model.UnlimitedAmmo, isOn => Model.UnlimitedAmmo = isOn);
    }

    private void Connect(ToogleButton control, bool isOn, Action<bool> apply)
    {
        control.isOn = isOn;
        Listen(control.onValueChanged, OnChanged);

        void OnChanged(bool value)
        {
            control.isOn = value;
            apply(value);
            CashSettings();
        }
    }

    private void Connect(Dropdown control, int index, Action<int> apply)
    {
        control.Value = index;
        // the arena's own value may lie outside the list; what is shown is what will be sent
        apply(control.Value);
        Listen(control.ValueChanged, OnChanged);

        void OnChanged(int value)
        {
            apply(value);
            CashSettings();
        }
    }

    /// <summary>The number stays while the field is empty during an edit. Returns how to take over its text.</summary>
    private Action Connect(InputField field, Func<int> get, Action<int> set, string format)
    {
        Show();
        Listen(field.ValueChanged, Read);
        Listen(field.EndEdit, OnEndEdit);
        return () => Read(field.Value);

        void Show() => field.SetWithoutNotify(get().ToString(format, CultureInfo.InvariantCulture));

        void OnEndEdit(string text) => Show();

        void Read(string text)
        {
            if (!int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var value)) return;
            set(value);
            if (get() != value) Show();
            CashSettings();
        }
    }

    private void CashSettings() => AppCache.Instance.Admin!.CashedGameSettings = Model;

    private void OnCreateClick()
    {
        Model.JoinDuration();
        // a second game would take the place of the first
        View.BtnCreate.Interactable = false;
        var creation = CorranGateway.Instance.Games.CreateGame(
            Model.GameTypeId, Model.DeckId, Model.Duration, Model.ScoreToWin, Model.ScoreToWinValue, Model.NightMod, Model.KidsMod,
            Model.FriendlyFire, Model.Lives, Model.MaxHealth, Model.StartArmor, Model.AutoRespawn, Model.Volume, Model.RankedWeapon,
            Model.UnlimitedAmmo, Model.PrimaryWeapon, Model.SecondaryWeapon, Model.MeleeWeapon, Model.AbilityLeftWeapon,
            Model.AbilityRightWeapon, Model.AbilityModeWeapon, Model.AvailableWeapons, Model.ActivationButtonIndex);
        When(creation, OnCreateGameSuccess, OnUnanswered);
    }

    private void OnCreateGameSuccess(CreateGameResponse response)
    {
        if (response.Error is not null) OnRefused();
    }
}
