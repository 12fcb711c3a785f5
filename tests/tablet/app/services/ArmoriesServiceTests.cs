/*
 * Checks the admin part's view of the arena's equipment: armories with their guns, and the lists
 * of weapons. The constructor activates the admin part; a test then plays the arena's answer with
 * Load or Reply, and sends news with Notify. State and Describe turn the armories into one line of
 * text, and Listen collects the service's events in _heard, so that a case can compare both as
 * strings. One test follows the link going down and up, which makes the service ask again.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.Network.ArenaClient.Corran;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Vorbelkantis.Tests.App;

public sealed class ArmoriesServiceTests : ServiceTest
{
    /// <summary>
    /// Gun 12 is in both armories, connected in one and not in the other; several tests need this
    /// to see which entry counts.
    /// </summary>
    private const string Armories =
        "[{'Id':'a','Name':'North','Color':'Red','GunInfos':[{'Id':11,'Connected':true},{'Id':12}]},"
        + "{'Id':'b','Name':'South','Color':'Blue','GunInfos':[{'Id':12,'Connected':true,'Assigned':true}]}]";

    /// <summary>
    /// The form that State gives: + for a connected gun, - for one that is not, and ! for an
    /// assigned one.
    /// </summary>
    private const string Loaded = "a North Red 11+ 12- | b South Blue 12+!";

    private readonly List<string> _heard = [];

    public ArmoriesServiceTests() => Admin.Activate();

    private static AdminController Admin => AppController.Instance.Admin;
    private static IArmoriesService Service => Admin.ArmoriesService;

    private static string State =>
        string.Join(" | ", Service.Armories.Select(armory => $"{armory.Id} {armory.Name} {armory.Color} {Describe(armory.Guns)}"));

    private static string Describe(IEnumerable<IGunInfo> guns) =>
        string.Join(" ", guns.Select(gun => $"{gun.Id}{(gun.Connected ? "+" : "-")}{(gun.Assigned ? "!" : "")}"));

    private void Load() => Reply(GET_ARMORIES_INFO, $"'ArmoryInfos':{Armories}");

    /// <summary>
    /// Called after Load, so that what loading raises is not heard. The first listener for
    /// connections throws on purpose: "connection 12" is heard only if the fault of one listener
    /// does not keep the news from the next.
    /// </summary>
    private void Listen()
    {
        Log.Allow("a listener's fault");
        Service.GunConnectionChanged.Add(_ => throw new InvalidOperationException("a listener's fault"));
        Service.Reloaded.Add(() => _heard.Add("reloaded"));
        Service.ArmoryAdded.Add(armory => _heard.Add($"added {armory.Id}"));
        Service.ArmoryRemoved.Add(armory => _heard.Add($"removed {armory.Id}"));
        Service.ItemsAddedToArmory.Add((armory, guns) => _heard.Add($"{armory.Id} got {Describe(guns)}"));
        Service.GunConnectionChanged.Add(gun => _heard.Add($"connection {gun.Id}"));
        Service.GunAssignmentChanged.Add(gun => _heard.Add($"assignment {gun.Id}"));
        Log.Clear();
    }

    /// <summary>
    /// News that changes nothing raises nothing: gun 11 is already connected. Gun 12 changes in
    /// armory a only, and is announced once. Guns added to an armory replace those with the same
    /// id, so 11 loses its connection. An unknown armory gives a warning, but not when no guns come
    /// with it. Ids are compared by case, so 'A' is not 'a'. An armory without guns leaves a space
    /// at its end.
    /// </summary>
    [Theory]
    [InlineData("EQPT_DEVICE_CONNECTION_CHANGED", "'DeviceId':12,'DeviceType':'Gun','Connected':true",
        "connection 12", "a North Red 11+ 12+ | b South Blue 12+!")]
    [InlineData("EQPT_DEVICE_CONNECTION_CHANGED", "'DeviceId':11,'DeviceType':'Gun','Connected':true", "", Loaded)]
    [InlineData("EQPT_DEVICE_CONNECTION_CHANGED", "'DeviceId':11,'DeviceType':'UBox','Connected':false", "", Loaded)]
    [InlineData("EQPT_DEVICE_CONNECTION_CHANGED", "'DeviceId':13,'DeviceType':'Gun','Connected':true", "Gun with id '13 not found", Loaded)]
    [InlineData("EQPT_DEVICE_ASSIGNMENT_CHANGED", "'DeviceId':11,'DeviceType':'Gun','Assigned':true",
        "assignment 11", "a North Red 11+! 12- | b South Blue 12+!")]
    [InlineData("EQPT_DEVICE_ASSIGNMENT_CHANGED", "'DeviceId':11,'DeviceType':'Gun','Assigned':false", "", Loaded)]
    [InlineData("ITEMS_ADDED_TO_ARMORY", "'ArmoryId':'a','Guns':[{'Id':13},{'Id':11}]",
        "a got 13- 11-", "a North Red 11- 12- 13- | b South Blue 12+!")]
    [InlineData("ITEMS_ADDED_TO_ARMORY", "'ArmoryId':'none','Guns':[]", "", Loaded)]
    [InlineData("ITEMS_ADDED_TO_ARMORY", "'ArmoryId':'none','Guns':[{'Id':13}]", "Armory with id 'none not found", Loaded)]
    [InlineData("ARMORY_CHANGED", "'ArmoryId':'b','ArmoryName':'West','ArmoryColor':'Cyan'", "", "a North Red 11+ 12- | b West Cyan 12+!")]
    [InlineData("ARMORY_ADDED", "'Armory':{'Id':'c','Name':'East','Color':'Green'}", "added c", Loaded + " | c East Green ")]
    [InlineData("ARMORY_REMOVED", "'ArmoryId':'a'", "removed a", "b South Blue 12+!")]
    [InlineData("ARMORY_REMOVED", "'ArmoryId':'A'", "Armory with id 'A not found", Loaded)]
    [InlineData("ARMORIES_RELOAD", "'Armories':[{'Id':'c','Name':'East','Color':'Green'}]", "reloaded", "c East Green ")]
    public void The_armories_follow_the_arenas_news(string news, string payload, string expected, string state)
    {
        Load();
        Listen();
        Notify(news, payload);

        // Warnings are cut down to the text behind "]: " and put after the events, so one string
        // shows that a case gave the one, the other or neither.
        var warnings = Log.Records.Where(record => record.Contains("not found")).Select(record => record.Split("]: ")[1]);
        Assert.Equal(expected, string.Join(", ", _heard.Concat(warnings)));
        Assert.Equal(state, State);
    }

    [Fact]
    public void What_the_arena_has_is_loaded_again_once_the_link_is_back()
    {
        Load();
        Listen();
        // The first connection is only the starting point, and its requests are thrown away. Of
        // the steps that follow, just the return from Disconnected to Connected may ask the arena
        // again.
        SetLink(CorranClientState.Connected);
        Arena.TakeRequests();

        SetLink(CorranClientState.Connected);
        SetLink(CorranClientState.Connecting);
        SetLink(CorranClientState.Disconnected);
        Assert.Equal("", Arena.TakeRequests());
        SetLink(CorranClientState.Connected);
        Fail(GET_ARMORIES_INFO);
        // A failed reload leaves the armories as they were. Fail has answered the request for
        // them, so the other three are what is left to take, in the order they were sent.
        Assert.Equal(Loaded, State);
        Assert.Contains(Log.Records, record => record.EndsWith("Unable to load armories info", StringComparison.Ordinal));
        Assert.Equal("GET_ALL_WEAPONS GET_UPSELL_ASSIGNING_INFO GET_BATTLE_COINS_BALANCE", Arena.TakeRequests());

        // Once deactivated, the service neither asks when the link returns nor listens to news,
        // and reading Armories throws instead of giving an old list.
        Admin.Deactivate();
        SetLink(CorranClientState.Disconnected);
        SetLink(CorranClientState.Connected);
        Notify("ARMORIES_RELOAD", "'Armories':[]");
        Assert.Equal("", Arena.TakeRequests());
        Assert.Empty(_heard);
        Assert.Throws<InvalidOperationException>(() => Service.Armories);
    }

    /// <summary>
    /// The connection belongs to the shared model. Its state is set before the commit, so that
    /// whoever is told of the change reads the new one.
    /// </summary>
    private static void SetLink(CorranClientState state)
    {
        var connection = AppModel.Instance.CorranConnection;
        connection.State = state;
        connection.SetChangedAndCommit();
    }

    /// <summary>
    /// Gun 12 is in a and b, and the first one decides both colours: the red of a, and red for its
    /// connection although b has it connected. Gun 13 is in neither; it gets grey or the colour
    /// passed in, and counts as not connected.
    /// </summary>
    [Fact]
    public void Guns_are_coloured_by_their_first_armory_and_their_connection()
    {
        Load();
        Assert.Equal("a", Service.GetArmoryByGunId(12)!.Id);
        Assert.Equal(Color.FromBytes(176, 53, 27), Service.GetArmoryColorByGunId(12));
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f), Service.GetArmoryColorByGunId(13));
        Assert.Equal(Color.Black, Service.GetArmoryColorByGunId(13, Color.Black));
        Assert.Equal(Color.White, Service.GetConnectionColorByGunId(11));
        Assert.Equal(new Color(1, 0, 0), Service.GetConnectionColorByGunId(12));
        Assert.Equal(new Color(1, 0, 0), Service.GetConnectionColorByGunId(13));
    }

    /// <summary>
    /// Before the answer comes, the list and a search in it are null and nothing throws. Afterwards
    /// the first of two equal ids wins, case matters, and a search stays within its own kind: "w"
    /// is a regular weapon and so no ability.
    /// </summary>
    [Fact]
    public void Weapons_are_found_in_the_list_of_their_kind()
    {
        var weapons = Admin.WeaponsService;
        Assert.Null(weapons.GetAllRegularWeapons());
        Assert.Null(weapons.GetRegularWeaponById("w"));

        Reply(GET_ALL_WEAPONS,
            "'RegularWeaponTypes':[{'Id':'w','Name':'first'},{'Id':'w','Name':'second'}],'"
            + "MeleeWeaponTypes':[{'Id':'m'}],'AbilityWeaponTypes':[{'Id':'a'}]");
        Assert.Equal("first", weapons.GetRegularWeaponById("w")!.Name);
        Assert.Equal("m", weapons.GetMeleeWeaponById("m")!.Id);
        Assert.Equal("a", weapons.GetAbilityWeaponById("a")!.Id);
        Assert.Null(weapons.GetAbilityWeaponById("w"));
        Assert.Null(weapons.GetRegularWeaponById("W"));
    }
}
