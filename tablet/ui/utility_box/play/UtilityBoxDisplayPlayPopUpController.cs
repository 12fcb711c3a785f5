using System;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What a player sees of a box in play. It puts the box together; the commands of its ready state keep it current.</summary>
public sealed class UtilityBoxDisplayPlayPopUpController : UtilityBoxPopUpController, IStateMachineContainer
{
    private const string _kRandomWeapon = "random";

    private readonly UBoxConfig _boxConfig = new();

    public UtilityBoxDisplayPlayPopUpController() => StateMachine = new StateMachine(this);

    public sealed record InputParams(UBoxDisplayData? UBoxDisplayData);

    /// <summary>Tells whether the box's button and the screen are to be followed from now on.</summary>
    public Signal<bool> OnReceiveInputEvents { get; } = new();
    public Signal<string> OnError { get; } = new();
    public Signal<bool> OnPause { get; } = new();

    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;
    public UtilityBoxDisplayPlayPopUpView View { get; set; } = null!;
    public UtilityBoxDisplayPlayPopUpMainSubView MainSubView { get; private set; } = null!;
    public UtilityBoxDisplayPlayPopUpModel Model { get; private set; } = null!;

    public bool Pause { get; private set; }
    public bool CanActivateByTouch => _boxConfig.IsActivableByTouchScreen;

    /// <summary>The alert stands where a weapon's bars and a flag's note do.</summary>
    public bool IsHoldAlertShown { get; set; }

    /// <summary>The box also takes damage; a touch then stands for its button instead of using it.</summary>
    public bool IsDamageActivation { get => _boxConfig.IsDamageActivation; set => _boxConfig.IsDamageActivation = value; }

    /// <summary>False while the box is busy with something of its own, which neither a hold nor the delay's clock may cover.</summary>
    public bool CanShowClockAndHoldPopUp
    {
        get => _boxConfig.CanShowClock;
        set
        {
            _boxConfig.CanShowClock = value;
            AllowButtonEventsReceiving(value);
        }
    }

    public void AllowButtonEventsReceiving(bool allow) => OnReceiveInputEvents.Raise(allow);

    public void ShowError(string text) => OnError.Raise(text);

    public void Next(StateCommand previousState) { }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [InputParams input])
        {
            Close();
            return;
        }

        View.ViewStack.SelectedView = MainSubView = View.ViewStack.GetView<UtilityBoxDisplayPlayPopUpMainSubView>()!;
        if (input.UBoxDisplayData is { } data && GameController.Instance.CurrentGame is { } game) ConverData(data, game);
    }

    private void ConverData(UBoxDisplayData data, ActiveGameInfo game)
    {
        var (configuration, dynamics, now) = (data.Accessory.Configuration, data.Accessory.Dynamics, game.PlayedSeconds());
        var type = configuration.Type;
        var settings = UtilityBoxSettingsBuilder.Build(
            type.Specification, data.WeaponType, game.KingOfHill, game.BombDefusal, game.BattleRoyale, dynamics.Team);
        settings.Context = ReadContext(type.Specification, dynamics, now);
        settings.ShowDetailedInfo = configuration.ShowDetailedInfo;
        _boxConfig.IsActivableByTouchScreen = configuration.IsActivableByTouchScreen;

        var activation = ActivationSettingsBuilder.Build(
            type.ActivationMethod, type.HoldButton, Left(type.HoldButton, dynamics.UsageActivationStartedAt), dynamics.RemainingUses,
            type.UsageDelay, Left(type.UsageDelay, dynamics.LastUsedAt), dynamics.Health,
            type.PingSpeed, Left(type.PingSpeed, dynamics.LastUsedAt));
        OnGetSettingsSuccessful(UtilityBoxModeExtensions.ParseFromDto(type.Specification.Mode), activation, settings);

        int? Left(int seconds, GameTimeMomentDto? since) => seconds - (int?)(now - since?.ElapsedPlayingTime);
    }

    private static BaseUtilityBoxContext? ReadContext(AccessorySpecificationDto specification, AccessoryDynamicsDto dynamics, double now)
    {
        try
        {
            return UtilityBoxContextBuilder.Build(specification, dynamics.Context, now, dynamics.LastUsedAt, dynamics.Team);
        }
        catch (InvalidCastException exception)
        {
            // its next event puts the box right, which is better than a blank screen for the whole game
            Logger.LogException(AppLogChannel.General, exception, "The utility box is shown as idle");
            return null;
        }
    }

    private void OnGetSettingsSuccessful(UtilityBoxMode mode, IActivationSettings? activationSettings, BaseUtilityBoxSettings settings)
    {
        var events = (IUtilityBoxDisplayEventController)Host.AddChildComponent(
            UtilityBoxDisplayRegister.GetUtilityBoxDisplayEventControllerType(mode));
        Model = new UtilityBoxDisplayPlayPopUpModel(activationSettings, events);
        Listen(events.Error, ShowError);
        Listen(events.GamePaused, OnGamePaused);

        var picture = UtilityBoxSpriteAnimatorFactory.BuildComponent(mode, settings, MainSubView.BoxViewContainer);
        MainSubView.AnimatorComponent = picture;
        MainSubView.MainDescription.Init(picture.MainDescriptionAnchor);
        MainSubView.SecondDescription.Init(picture.SecondDescriptionAnchor);
        View.Header.Value = GetUtilityBoxTitle(mode, settings);

        // what happens to the box from here on is not in the settings, and no command listens yet
        var box = UtilityBoxDisplaySceneController.EventController;
        box.HoldEvents();
        AtRelease(box.PassHeldEvents);
        StateMachine.ApplyState<UtilityBoxDisplayPlayPopUpReadyState>(new UtilityBoxDisplayPlayPopUpReadyState.InputParams(
            mode, UtilityBoxDisplayRegister.GetUtilityBoxDisplayPlayCommandType(mode), settings));
    }

    private void OnGamePaused(bool isPaused)
    {
        Pause = isPaused;
        OnPause.Raise(isPaused);
    }

    private static string GetUtilityBoxTitle(UtilityBoxMode mode, BaseUtilityBoxSettings settings) => settings switch
    {
        UtilityBoxWeaponSettings { WeaponName.Length: > 0 } weapon => weapon.WeaponName,
        UtilityBoxWeaponSettings => _kRandomWeapon,
        _ => mode.GetDescription() ?? "",
    };

    private sealed class UBoxConfig
    {
        public bool IsActivableByTouchScreen { get; set; }
        public bool CanShowClock { get; set; } = true;
        public bool IsDamageActivation { get; set; }
    }
}
