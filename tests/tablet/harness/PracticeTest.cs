using System.Linq;
using System.Net.Sockets;
using Engine;
using Microsoft.Extensions.Configuration;
using Practice;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests;

/// <summary>A tablet with practice servers of its own, reached by the real link and the real HTTP client.</summary>
public abstract class PracticeTest : TabletTest
{
    private const int MostRounds = 20;
    private const double SecondsBetweenSignsOfLife = 3;

    private double _nextSignOfLife = SecondsBetweenSignsOfLife;

    protected PracticeTest()
    {
        // whether a link that the arena drops ends in an exception depends on who is sending at that moment
        Log.Allow(nameof(SocketException));
        Arena = Driver.Keep(new PracticeArena());
        var (noCloud, fileHost) = (Settings["CloudAddress"], Settings["FileHost"]);
        Settings.AddJsonFile(PracticeProgram.SettingsFile);
        (Settings["CloudAddress"], Settings["FileHost"]) = (noCloud, fileHost);
        (Settings["ArenaAddress"], Settings["ArenaPort"]) = ($"{Arena.Address.Address}", $"{Arena.Address.Port}");
    }

    protected PracticeArena Arena { get; }

    /// <summary>Runs from its first use on, which must come before the application starts; until then the tablet finds no cloud.</summary>
    protected PracticeCloud Cloud => field ??= StartCloud();

    /// <summary>Where the operator signs in to the social network of the <see cref="Cloud"/>, once that runs.</summary>
    protected PracticeBrowser Browser { get; private set; } = null!;

    /// <summary>Starts the application and waits until it knows its arena.</summary>
    protected override void StartApplication()
    {
        base.StartApplication();
        Await(static () => AppModel.Instance.Arena is not null);
    }

    /// <summary>Starts as the program does, with arena and cloud, up to the sign-in.</summary>
    protected void SwitchOn()
    {
        _ = Cloud;
        Driver.Stage.Scenes.Load("Splash");
        AwaitButton("Login as Admin");
        Await(static () => AppModel.Instance.Arena is not null);
    }

    /// <summary>Fills in the operator's sign-in, which must be open, and sends it.</summary>
    protected void SignIn(string login = "operator", string password = "practice")
    {
        Retype("operator field", login);
        Retype("password field", password);
        Tap("Log In");
    }

    /// <summary>Steers the arena and waits until the tablet has taken in what came of it.</summary>
    protected void Tell(string command)
    {
        Arena.Tell(command);
        AwaitArena();
    }

    /// <summary>Waits until the tablet has taken in all that the arena has said, and the answers to what that made it ask.</summary>
    protected void AwaitArena()
    {
        for (var round = 0; round < MostRounds; round++)
            if (IsQuietForARoundTrip()) return;
        Assert.Fail($"The tablet does not stop asking. {Driver.Describe()}");
    }

    /// <summary>Settling lets the tablet's clock outrun the arena's pings, so the arena sends a sign of life in between.</summary>
    protected override void Settle()
    {
        if (Clock.RealTime >= _nextSignOfLife)
        {
            _nextSignOfLife = Clock.RealTime + SecondsBetweenSignsOfLife;
            Arena.Tell("""send {"Id":"to nobody","Type":"CLEAR_PLAYERS_SESSION","GroupType":"Response"}""");
        }
        base.Settle();
    }

    protected void LinkGoesDown()
    {
        Arena.Tell("down");
        Await(static () => AppModel.Instance.Arena is null);
    }

    protected void LinkComesBack()
    {
        Arena.Tell("up");
        // the tablet tries again only after a second
        Driver.Seconds(1);
        Await(static () => AppModel.Instance.Arena is not null);
        AwaitArena();
    }

    protected void UseSocialNetwork(string address)
    {
        Settings["Facebook:GraphAddress"] = Settings["Facebook:PagesAddress"] = address;
        (Settings["Facebook:AppId"], Settings["Facebook:ReturnPort"]) = ("practice", $"{Driver.Keep(new ReservedPort()).Number}");
        Device.Links = Browser = Driver.Keep(new PracticeBrowser());
    }

    protected void AssertNoBreaches()
    {
        if (Arena.Tell("breaches") is not "[]" and var breaches) Assert.Fail($"The arena reports breaches: {breaches}");
    }

    /// <summary>The link keeps its order, so the answer to one more request comes after all that was under way.</summary>
    private bool IsQuietForARoundTrip()
    {
        var hasEnded = false;
        var request = new EmptyOutRequest(CorranCustomerRequestType.GET_ARENA_INFO);
        CorranClientAdapter.Instance.SendRequest(request, new(_ => hasEnded = true, null) { Unanswered = () => hasEnded = true });
        var known = Driver.Stage.FindAll<SendRequestCommand>().ToHashSet();
        Await(() => hasEnded);
        return known.IsSupersetOf(Driver.Stage.FindAll<SendRequestCommand>());
    }

    private PracticeCloud StartCloud()
    {
        var cloud = Driver.Keep(new PracticeCloud());
        (Settings["CloudAddress"], Settings["FileHost"]) = (cloud.Address, cloud.Address);
        UseSocialNetwork($"{cloud.Address}/social");
        return cloud;
    }
}
