using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Asks what the box is in this game, and ends when it takes part.</summary>
public sealed class UtilityBoxDisplayCheckConnectionCommand : UtilityBoxDisplayState
{
    private RepeatedRequest? _request;
    private bool _isRegistered;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(AnimationController.UtilityBoxChangedStatus, OnChangedStatus);
        AtRelease(() => _request?.Dispose());
        AskForDisplayData();
    }

    private void AskForDisplayData()
    {
        _isRegistered = false;
        _request?.Dispose();
        _request = RepeatedRequest.Send(
            () => CorranGateway.Instance.UBoxDisplay.GetUBoxDisplayData(Model.UtilityBoxDeviceId),
            OnDisplayData,
            () => Logger.LogWarning(AppLogChannel.General, $"Unable to get the data of utility box {Model.UtilityBoxDeviceId}"));
    }

    private void OnDisplayData(UBoxDisplayData? data)
    {
        if (data?.Accessory?.Dynamics is not { } dynamics || CurrentGame is not { } game) return;
        Model.Update(data, game.GameId);
        EventController.Register();
        _isRegistered = true;
        AnimationController.UpdateUtilityBoxState(dynamics);
        TryFinish();
    }

    private void OnChangedStatus()
    {
        // a new binding has ended the registration
        if (_isRegistered && EventController.Dynamics is not null) TryFinish();
        else AskForDisplayData();
    }

    private void TryFinish()
    {
        if (IsBoxActive) FinishCommand(true);
    }
}
