/*
 * Ties the lobby's rule controls to Model and sends Model to the arena as a new game. OnStart
 * connects the controls, the weapons tab and the buttons. Each Connect overload shows the current
 * value, then on every edit passes the new one to its handler and raises CashSettings, on which
 * OnSettingsCashed stores Model in AppCache. Create runs through OnCreateClick, which may ask
 * first, to CreateGame, and the answer ends in OnCreateGameSuccess or OnUnanswered.
 */
using System;
using System.Globalization;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator sets the rules and has the arena create the game.</summary>
public sealed partial class GameLobbyRunState : GameLobbyState
{
    /// <summary>
    /// Number formats for the input fields: 5 is shown as 5 with AsTyped and as 05 with TwoDigits.
    /// </summary>
    private const string AsTyped = "0", TwoDigits = "00";
    private const string CreateFault = "The game has not been created. Please try again";

    private Signal CashSettings { get; } = new();

    /// <summary>
    /// The controls take their values from Model before SetInteractible opens them to the operator.
    /// </summary>
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ConnectGameRules();
        ConnectPlayersAndGuns();
        ConnectWeapons();
        Listen(View.GamePanelBtn.Clicked, OnGamePanelInvoke);
        Listen(View.WeaponPanelBtn.Clicked, OnWeaponPanelInvoke);
        Listen(View.PlayerPanelBtn.Clicked, OnPlayerPanelInvoke);
        Listen(View.GunPanelBtn.Clicked, OnGunPanelInvoke);
        Listen(View.BtnCreate.Clicked, OnCreateClick);
        Listen(CashSettings, OnSettingsCashed);
        SetInteractible(true);
    }

    private void ConnectGameRules()
    {
        Connect(View.MinutsInput, () => Model.Minuts, OnMinutsValueChanged, AsTyped);
        Connect(View.SecondsInput, () => Model.Seconds, OnSecondsValueChanged, TwoDigits);
        Connect(View.GameTimeTgl, Model.GameTime, OnGameTimeStateChanged);
        // Connecting a toggle doesn't call its handler, so the fields that depend on it get their
        // first state here; the same holds for the score below.
        View.MinutsInput.Interactable = View.SecondsInput.Interactable = Model.GameTime;
        Connect(View.ScoreToWinInput, () => Model.ScoreToWinValue, OnScoreToWinValueChanged, AsTyped);
        Connect(View.ScoreToWinTgl, Model.ScoreToWin, OnScoreToWinStateChanged);
        View.ScoreToWinInput.Interactable = Model.ScoreToWin;
        Connect(View.NightModTgl, Model.NightMod, OnNightModStateChanged);
        Connect(View.KidModTgl, Model.KidsMod, OnKidsModStateChanged);
        Connect(View.FriendlyFireTgl, Model.FriendlyFire, OnFriendlyFireStateChanged);
    }

    /// <summary>
    /// Lives and health count from 1 but menu entries from 0, so 3 lives select index 2, and the
    /// handlers add the 1 again. Armor and volume are the index itself.
    /// </summary>
    private void ConnectPlayersAndGuns()
    {
        Connect(View.LivesMenu, Model.Lives - 1, OnLivesValueChanged);
        Connect(View.MaxHealthMenu, Model.MaxHealth - 1, OnMaxHelthValueChanged);
        Connect(View.StartingArmorMenu, Model.StartArmor, OnStartArmorValueChanged);
        Connect(View.AutoRespawnTgl, Model.AutoRespawn, OnAutoRespawnStateChanged);
        Connect(View.VolumeMenu, Model.Volume, OnVolumeValueChanged);
        Connect(View.RankedArmorTgl, Model.RankedWeapon, OnRankedWeaponStateChanged);
        Connect(View.UnlimitedAmmoTgl, Model.UnlimitedAmmo, OnUnlimitedAmmoStateChanged);
    }

    /// <summary>
    /// One chain sets the rule and both time fields, so the fields can be edited only while the
    /// game has a time limit.
    /// </summary>
    private void OnGameTimeStateChanged(bool isOn) =>
        View.MinutsInput.Interactable = View.SecondsInput.Interactable = Model.GameTime = isOn;

    private void OnScoreToWinStateChanged(bool isOn) => View.ScoreToWinInput.Interactable = Model.ScoreToWin = isOn;
    private void OnNightModStateChanged(bool isOn) => Model.NightMod = isOn;
    private void OnKidsModStateChanged(bool isOn) => Model.KidsMod = isOn;
    private void OnFriendlyFireStateChanged(bool isOn) => Model.FriendlyFire = isOn;
    private void OnAutoRespawnStateChanged(bool isOn) => Model.AutoRespawn = isOn;
    private void OnRankedWeaponStateChanged(bool isOn) => Model.RankedWeapon = isOn;
    private void OnUnlimitedAmmoStateChanged(bool isOn) => Model.UnlimitedAmmo = isOn;

    private void OnMinutsValueChanged(int value) => Model.Minuts = value;
    /// <summary>
    /// Goes through a method of Model that may keep another number than the typed one; the field's
    /// Connect compares the two and shows what was kept.
    /// </summary>
    private void OnSecondsValueChanged(int value) => Model.SetSeconds(value);
    private void OnScoreToWinValueChanged(int value) => Model.ScoreToWinValue = value;

    private void OnLivesValueChanged(int index) => Model.Lives = index + 1;
    private void OnMaxHelthValueChanged(int index) => Model.MaxHealth = index + 1;
    private void OnStartArmorValueChanged(int index) => Model.StartArmor = index;
    private void OnVolumeValueChanged(int index) => Model.Volume = index;

    private void OnGamePanelInvoke() => ShowRules(View.GamePanelBtn);
    private void OnPlayerPanelInvoke() => ShowRules(View.PlayerPanelBtn);
    private void OnGunPanelInvoke() => ShowRules(View.GunPanelBtn);

    /// <summary>
    /// A load that failed is tried again each time the tab is pressed. The panel state is left
    /// alone, so a picker that is open stays open, unlike in ShowRules.
    /// </summary>
    private void OnWeaponPanelInvoke()
    {
        Weapons.RetryFailedLoad();
        ShowPanel(View.WeaponPanelBtn);
    }

    private void ShowRules(TabButton tab)
    {
        // an open picker has its buttons in the place of Create
        InitCorrespondingPanels(ActiveWeaponPanels.MainScrollActive);
        ShowPanel(tab);
    }

    /// <summary>
    /// The first value is set before Listen, so it is neither applied nor cached as if the operator
    /// had changed it.
    /// </summary>
    private void Connect(ToogleButton control, bool isOn, Action<bool> apply)
    {
        control.isOn = isOn;
        Listen(control.onValueChanged, OnChanged);

        void OnChanged(bool value)
        {
            control.isOn = value;
            apply(value);
            CashSettings.Raise();
        }
    }

    /// <summary>
    /// Set before Listen, so that showing the first value doesn't count as an edit; apply still
    /// runs once, without caching.
    /// </summary>
    private void Connect(Dropdown control, int index, Action<int> apply)
    {
        control.Value = index;
        // the arena's own value may lie outside the list; what is shown is what will be sent
        apply(control.Value);
        Listen(control.ValueChanged, OnChanged);

        void OnChanged(int value)
        {
            apply(value);
            CashSettings.Raise();
        }
    }

    /// <summary>An emptied field keeps the number from before the edit.</summary>
    private void Connect(InputField field, Func<int> get, Action<int> apply, string format)
    {
        // The number to fall back on, renewed only when an edit ends. With 12 in the field, typing
        // 3 applies 3, and emptying the field then applies 12 again.
        var before = get();
        Show();
        Listen(field.ValueChanged, OnChanged);
        Listen(field.EndEdit, OnEnded);

        void Show() => field.SetWithoutNotify(get().ToString(format, CultureInfo.InvariantCulture));

        void OnChanged()
        {
            var typed = NumberIn(field);
            apply(typed ?? before);
            // The field is rewritten only if Model kept another number, so typing isn't disturbed:
            // a 7 in the seconds stays 7 until the edit ends and then becomes 07. An emptied field
            // is left empty for the next digit.
            if (typed is not null && get() != typed) Show();
            CashSettings.Raise();
        }

        // Takes the accepted number as the new fallback and shows it in its format, which also
        // refills a field that was left empty.
        void OnEnded()
        {
            before = get();
            Show();
        }
    }

    /// <summary>
    /// Only plain digits count: -5, 1.5, a blank before the number or a value beyond the range of
    /// int all give null, which the caller treats like an empty field.
    /// </summary>
    private static int? NumberIn(InputField field) =>
        int.TryParse(field.Value, NumberStyles.None, CultureInfo.InvariantCulture, out var value) ? value : null;

    /// <summary>
    /// JoinDuration comes before the storing, as it does in CreateGame before Duration is read.
    /// </summary>
    private void OnSettingsCashed()
    {
        Model.JoinDuration();
        AppCache.Instance.Admin!.CashedGameSettings = Model;
    }

    /// <summary>
    /// The question is asked only if an active game has at least one player. Without a controller,
    /// a current game or players the pattern fails and the game is created at once.
    /// </summary>
    private void OnCreateClick()
    {
        // the teams would be gone with the game that they stand in
        if (GameController is { HasActiveGame: true, CurrentGame.Players.Count: > 0 })
            Ask(AdminSceneReadyState.kCreateNewGameParams, CreateGame);
        else CreateGame();
    }

    private void CreateGame()
    {
        Model.JoinDuration();
        // a second game would take the place of the first, and a rule changed now would not be in it
        View.BtnCreate.Interactable = View.Rules.Interactable = false;
        // Many neighbouring arguments share a type, and the abilities go left, right, mode; the
        // names keep two of them from being swapped unnoticed.
        var creation = CorranGateway.Instance.Games.CreateGame(
            gameTypeId: Model.GameTypeId,
            selectedDeckId: Model.DeckId,
            duration: Model.Duration,
            scoreToWinEnabled: Model.ScoreToWin,
            scoreToWin: Model.ScoreToWinValue,
            nightMode: Model.NightMod,
            kidsMode: Model.KidsMod,
            friendlyFire: Model.FriendlyFire,
            lives: Model.Lives,
            maxHealth: Model.MaxHealth,
            startingArmor: Model.StartArmor,
            autoRespawn: Model.AutoRespawn,
            volume: Model.Volume,
            rankedWeapon: Model.RankedWeapon,
            unlimitedAmmo: Model.UnlimitedAmmo,
            primaryWeaponTypeId: Model.PrimaryWeapon,
            secondaryWeaponTypeId: Model.SecondaryWeapon,
            meleeWeaponTypeId: Model.MeleeWeapon,
            abilityLeftButtonWeaponTypeId: Model.AbilityLeftWeapon,
            abilityRightButtonWeaponTypeId: Model.AbilityRightWeapon,
            abilityModeButtonWeaponTypeId: Model.AbilityModeWeapon,
            availableWeaponTypeIds: Model.AvailableWeapons,
            activationButton: Model.ActivationButtonIndex);
        // The same pending creation goes to the browser manager and to When, which calls one
        // handler for an answer and the other for none.
        GameBrowserUIManager.Instance.AwaitOwnGame(creation);
        When(creation, OnCreateGameSuccess, OnUnanswered);
    }

    /// <summary>
    /// An answer may still be a refusal, so Error is checked first; only without one does the state
    /// go on to wait for the game.
    /// </summary>
    private void OnCreateGameSuccess(CreateGameResponse response)
    {
        if (response.Error is null) AwaitGame(CreateFault);
        else OnRefused();
    }
}
