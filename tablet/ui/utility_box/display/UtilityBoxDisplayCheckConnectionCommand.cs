using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>
/// Asks what the box is in this game, and ends when it takes part. It asks once more when the subscription stands: what happened to
/// the box in between was not reported.
/// </summary>
public sealed class UtilityBoxDisplayCheckConnectionCommand : UtilityBoxDisplayState
{
    private RepeatedRequest? _request;
    private bool _isRegistered, _isUpToDate;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(AnimationController.UtilityBoxChangedStatus, OnChangedStatus);
        AtRelease(() => _request?.Dispose());
        BeginAnew();
    }

    private void BeginAnew()
    {
        _isRegistered = _isUpToDate = false;
        AskForDisplayData();
    }

    private void AskForDisplayData()
    {
        _request?.Dispose();
        _request = RepeatedRequest.Send(
            () => CorranGateway.Instance.UBoxDisplay.GetUBoxDisplayData(Model.UtilityBoxDeviceId),
            OnDisplayData,
            () => Logger.LogWarning(AppLogChannel.General, $"Unable to get the data of utility box {Model.UtilityBoxDeviceId}"));
    }

    private void OnDisplayData(UBoxDisplayData? data)
    {
        if (data?.Accessory?.Dynamics is not { } dynamics || CurrentGame is not { } game) return;
        _isUpToDate = _isRegistered && data.Accessory.Id == EventController.AccessoryId;
        _isRegistered = true;
        Model.Update(data, game.GameId);
        if (_isUpToDate) EventController.TakeDynamics();
        else EventController.Register(Lifetime.Guard(AskForDisplayData));
        AnimationController.UpdateUtilityBoxState(dynamics);
        TryFinish();
    }

    private void OnChangedStatus()
    {
        // a new binding has ended the registration
        if (_isRegistered && EventController.Dynamics is not null) TryFinish();
        else BeginAnew();
    }

    private void TryFinish()
    {
        if (_isUpToDate && IsBoxActive) FinishCommand(true);
    }
}
