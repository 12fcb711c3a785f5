using System;
using System.Linq;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Withdraws a pending gun that the arena has given to another, whom Apply would disarm, and tells the operator.</summary>
public sealed class GunPromiseWatcher : ScheduledBehaviour
{
    /// <summary>One deed of the arena comes as several notifications, and only all of them tell who has which gun.</summary>
    private const double SecondsForTheRestOfTheNews = 0.1;

    private Func<IEquipmentModel?> _model = static () => null;
    private bool _isWaiting;

    /// <summary>While changes are applied, the guns that are handed out are the promised ones.</summary>
    private IEquipmentModel? ModelAtRest => _model() is { Progress: null } model ? model : null;

    /// <param name="model">The screen's present one.</param>
    public void Watch(Func<IEquipmentModel?> model)
    {
        _model = model;
        Lifetime.ListenToGunsHandedOut(gunId => model()?.Equipment.ForgetFreedGun(gunId));
    }

    // a promise breaks by news of guns, of players, by a reload, or as it is made in a pop-up that was open meanwhile
    protected override void HandleLateFrame()
    {
        base.HandleLateFrame();
        if (_isWaiting || ModelAtRest is not { Equipment.HasBrokenPromise: true }) return;
        _isWaiting = true;
        ScheduleUpdate(SecondsForTheRestOfTheNews, repeat: false);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        _isWaiting = false;
        if (ModelAtRest is not { } model || model.Equipment.WithdrawBrokenPromises() is not [_, ..] withdrawn) return;
        model.SetChangedAndCommit();
        Warn(string.Join("\n", withdrawn.Select(static promise => PendingChanges.ExplainLostGun(promise.Player, promise.GunId))));
    }
}
