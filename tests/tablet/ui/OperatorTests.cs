using System;
using Engine;
using Tablet.Tests.Arena;
using Vorbelkantis.Tests.App;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>Tests that begin with an operator at the menu of a tablet in the practice arena.</summary>
public abstract class OperatorTests : IDisposable
{
    private readonly PracticeTablet _tablet = new();

    protected OperatorTests()
    {
        AppCache.Instance.Admin = new AdminCache();
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Driver.AwaitButton("Create new game");
        Driver.Await(static () => GameController.Instance.State == GameControllerState.Activated);
    }

    protected StageDriver Driver => _tablet.Driver;
    protected PracticeArena Arena => _tablet.Arena;

    public void Dispose() => _tablet.Dispose();
}
