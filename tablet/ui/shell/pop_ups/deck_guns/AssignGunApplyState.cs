using System.Linq;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>Asks the arena for the guns of the ticked armories, and closes the pop-up whatever it answers.</summary>
public sealed class AssignGunApplyState : AssignGunState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var armoryIds = Model.Armories.Where(static armory => armory.IsSelected).Select(static armory => armory.Id).ToList();
        if (armoryIds.Count == 0)
        {
            Controller.Close();
            return;
        }
        View.ShowWaiting();
        var order = CorranGateway.Instance.PlayersPool.DistributeGunsInDeck((int)Model.SelectedDeck, armoryIds);
        When(order, Controller.Close, Controller.Close);
        order.TellOfFault("Unable to assign guns");
    }
}
