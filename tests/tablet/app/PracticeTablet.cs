/*
 * Starts the application against a practice arena by writing the arena's address into the saved
 * model, then waits until the application is ready and connected. Disposal stops the tablet before
 * the arena it is connected to.
 */
using System;
using System.IO;
using Engine;
using Tablet.Tests.Arena;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Vorbelkantis.Tests.App;

/// <summary>A started application that is connected to the practice arena.</summary>
internal sealed class PracticeTablet : IDisposable
{
    private readonly TabletDriver _tablet = new();

    public PracticeTablet()
    {
        // Both initialisers have run by now, so the arena's port is known. The space between the
        // last braces is needed: two together would end an interpolation.
        File.WriteAllText(Path.Combine(_tablet.Folder, "model.json"),
            $$"""{"ClienDataVersion":5,"CorranConnection":{"CorranPort":{{Arena.Address.Port}},"CorranIp":"127.0.0.1"} }""");
        Driver.Await(() => AppController.Instance.IsReady);
        Driver.Await(() => CorranClientAdapter.Instance.State == CorranClientState.Connected);
    }

    public PracticeArena Arena { get; } = new();
    public StageDriver Driver => _tablet.Driver;

    public void Dispose()
    {
        _tablet.Dispose();
        Arena.Dispose();
    }
}
