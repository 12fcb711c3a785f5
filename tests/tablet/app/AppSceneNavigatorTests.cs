/*
 * Checks how the navigator keeps its history and switches flows, without loading any screen. A
 * test row is a road of short screen names, which Walk turns into calls of Next, NextWithStrategy
 * and Previous; afterwards the flow, the index and the history are compared. Short and Screen
 * translate between names and controller types, so both directions must agree.
 */
using System;
using System.Linq;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.App;

public sealed class AppSceneNavigatorTests
{
    private readonly AppSceneNavigator _navigator = new(AppSceneFlow.MainFlow);

    /// <summary>
    /// Found by reflection, so a new concrete screen can be used in a road without being listed
    /// here.
    /// </summary>
    private static readonly Type[] Screens = typeof(AdminSceneController).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(UICorranCustomerSceneController)) && !type.IsAbstract).ToArray();

    /// <summary>
    /// The longer ending goes first: removing "Controller" alone would turn AdminSceneController
    /// into "AdminScene". A missing type reads "none".
    /// </summary>
    private static string Short(Type? type) =>
        type?.Name.Replace("SceneController", "").Replace("Controller", "").Replace("Staring", "Starting") ?? "none";

    /// <summary>
    /// Single throws on a misspelt or ambiguous name, so a bad road can't pass unnoticed.
    /// </summary>
    private static Type Screen(string name) => Screens.Single(type => Short(type) == name);

    /// <summary>"&lt;" is a step back.</summary>
    private void Walk(string road)
    {
        foreach (var step in road.Split(' '))
            if (step == "<") _navigator.Previous([]);
            else if (step == "OnDeckUsers") _navigator.NextWithStrategy(Screen(step), typeof(OnDeckPoolUsersSceneStrategy), []);
            else _navigator.Next(Screen(step), []);
    }

    /// <summary>
    /// Each row gives the road, then the flow, index and history it must end with. GameLobby after
    /// AdminUsers adds nothing to the history, and one step back from there leads to Admin.
    /// </summary>
    [Theory]
    [InlineData("Login Admin", "AdminFlow", 0, "Login Admin")]
    [InlineData("Login Admin <", "MainFlow", 0, "Login")]
    [InlineData("Login Admin GameCreation GameLobby AdminUsers GameStarting GameActive", "AdminGameFlow", 0,
        "Login Admin GameCreation GameLobby AdminUsers GameStarting GameActive")]
    [InlineData("Login Admin GameCreation GameLobby AdminUsers", "AdminUsersFlow", -1, "Login Admin GameCreation GameLobby AdminUsers")]
    [InlineData("Login Admin GameCreation GameLobby AdminUsers GameStarting <",
        "AdminUsersFlow", 0, "Login Admin GameCreation GameLobby AdminUsers")]
    [InlineData("Login Admin AdminUsers GameLobby", "AdminUsersFlow", -1, "Login Admin AdminUsers")]
    [InlineData("Login Admin AdminUsers GameLobby <", "AdminFlow", 0, "Login Admin")]
    [InlineData("Login ProfileRegistration Profile", "RegistrationFlow", -1, "Login ProfileRegistration")]
    [InlineData("Login ProfileRegistration Profile Login", "MainFlow", 0, "Login")]
    [InlineData("Login Admin OnDeckUsers", "AdminPoolUsersFlow", -1, "Login Admin OnDeckUsers")]
    [InlineData("Login Admin GameCreation GameCreation", "AdminCreateGameFlow", 0, "Login Admin GameCreation")]
    [InlineData("Login Admin TotalTeamScoreboard <", "MainFlow", 0, "Login")]
    public void The_history_follows_the_flows(string road, string flow, int index, string history)
    {
        Walk(road);
        Assert.Equal((flow, index), (_navigator.Flow.ToString(), _navigator.SceneIndex));
        // LoadedScenes yields the newest screen first, so it is reversed to read like the road.
        Assert.Equal(history, string.Join(" ", _navigator.LoadedScenes.Reverse().Select(scene => Short(scene?.Type))));
    }

    [Fact]
    public void Returning_to_a_screen_gives_it_the_new_arguments_and_a_step_back_gives_none()
    {
        _navigator.Next(typeof(LoginSceneController), ["first"]);
        _navigator.Next(typeof(AdminSceneController), []);
        // The arguments of the second visit replace "first" of the earlier one.
        Assert.Equal(["again"], _navigator.Next(typeof(LoginSceneController), ["again"])!.Args);
        _navigator.Next(typeof(AdminSceneController), []);
        Assert.Empty(_navigator.Previous([])!.Args);
        // Stepping back from the first screen gives a result without a type, and once more gives
        // no result at all.
        Assert.Null(_navigator.Previous([])!.Type);
        Assert.Null(_navigator.Previous([]));
    }
}
