using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using Engine;
using Engine.UI;
using Tablet.Tests.Arena;
using Trevano.UI;
using Vorbelkantis.Tests.App;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator fills the teams of a game of the practice arena.</summary>
public sealed class TeamAssignmentTests : IDisposable
{
    private readonly PracticeTablet _tablet = new();

    public TeamAssignmentTests()
    {
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        AppCache.Instance.Admin = new AdminCache();
        CorranCustomerUIManager.LoadScene(typeof(AdminSceneController));
        Arena.Tell("state Initiated");
        Driver.Await(() => GameController.Instance.HasActiveGame);
        Driver.Tap("Manage active games");
        AwaitRoster();
    }

    private StageDriver Driver => _tablet.Driver;
    private PracticeArena Arena => _tablet.Arena;
    private AdminUsersSceneController Screen => (AdminUsersSceneController)UIManager.CurrentSceneController!;
    private AdminUsersProxy Players => Screen.Model!.CurrentUsersProxy!;

    public void Dispose() => _tablet.Dispose();

    [Theory]
    [InlineData("Order")]
    [InlineData("Balanced")]
    [InlineData("Random")]
    public void Everybody_gets_a_team_by_a_rule(string rule)
    {
        Choose("Distribute", rule);
        Driver.Await(() => Driver.Shows("12/12"));
        var planned = Teams();
        Assert.All(planned.Values, team => Assert.Equal(12, team.Count));
        Assert.False(IsUsable(Row(Players.Values.First(player => player.TeamId is null)).BtnTeams[0]));

        Driver.Tap("Apply");
        AwaitRoster();
        Assert.Equal(planned, TeamsOfArena());
        Assert.Equal(planned, Teams());
        Driver.Tap("Ready");
        Driver.Await(() => UIManager.CurrentSceneController is GameStaringSceneController);
        Assert.Equal("[]", Arena.Tell("breaches"));
    }

    private Dictionary<string, List<int>> Teams() => Players.Teams.ToDictionary(
        team => team.Id, team => Players.PlayersInTeam(team.Id).Select(player => player.Id).Order().ToList());

    private Dictionary<string, List<int>> TeamsOfArena() => JsonNode.Parse(Arena.Tell("game"))!["Teams"]!.AsArray().ToDictionary(
        team => team!["Id"]!.GetValue<string>(),
        team => team!["Players"]!.AsArray().Select(player => player!["Profile"]!["Id"]!.GetValue<int>()).Order().ToList());

    private AdminPlayerListItem Row(PlayerProxy player) => Driver.Find<AdminPlayerListItem>(player.Nickname);

    private static bool IsUsable(ExtendedButton button) => button.Host.Get<Button>()!.IsInteractable;

    private void Choose(string shown, string wanted)
    {
        Driver.Tap(shown);
        Driver.Frames(3);
        Driver.Tap(wanted);
        Driver.Frames(3);
    }

    private void AwaitRoster()
    {
        Driver.Await(() => UIManager.CurrentSceneController is AdminUsersSceneController { StateMachine.State: AdminUsersSceneReadyState { IsRunning: true } });
        Driver.Frames(3);
    }
}
