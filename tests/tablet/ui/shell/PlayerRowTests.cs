/*
 * Tests the rows of the player lists: gun colours and lamps, taps, row heights and team buttons,
 * together with the list header and the gun card. PlayerRow supplies the layout and its
 * PlayerListItem, and the constructor gives that item a red armory and records its signals in
 * _events. Show puts the layout on the stage and fills the item through UpdateView. The tests of
 * team columns add a small Row component to the same layout instead and set its Teams or Model.
 */
using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

public sealed class PlayerRowTests : ScriptedTest
{
    private static readonly Color Red = Zorvex.CorranCustomer.UI.TeamColors.TeamTypeToColor(ColorTypeDto.Red);

    private readonly PlayerRow _layout = new();
    private readonly List<string> _events = [];

    public PlayerRowTests()
    {
        Item.ArmoriesService = new RedArmory();
        Item.PlayerChoosed.Add(() => _events.Add("chosen"));
        Item.OnPlayerInfo.Add(() => _events.Add("info"));
    }

    private PlayerListItem Item => _layout.Item;

    /// <summary>Guns 11 to 19 of a red armory, of which 17 is connected.</summary>
    private sealed class RedArmory : IArmoriesService
    {
        /// <summary>
        /// 18 is listed without being connected. An id such as 99 finds no gun, so GetArmoryByGunId
        /// returns null and the gun is drawn black.
        /// </summary>
        private readonly ArmoryInfo _red = new(new ArmoryInfoDto { GunInfos = [new() { Id = 17, Connected = true }, new() { Id = 18 }] });

        public Signal Reloaded { get; } = new();
        public Signal<IArmoryInfo> ArmoryAdded { get; } = new();
        public Signal<IArmoryInfo> ArmoryRemoved { get; } = new();
        public Signal<IArmoryInfo, List<IGunInfo>> ItemsAddedToArmory { get; } = new();
        public Signal<IGunInfo> GunConnectionChanged { get; } = new();
        public Signal<IGunInfo> GunAssignmentChanged { get; } = new();
        public IEnumerable<IArmoryInfo> Armories => [_red];
        public IArmoryInfo? GetArmoryByGunId(int gunId) => GetGunById(gunId) is null ? null : _red;
        public IGunInfo? GetGunById(int gunId) => _red.FindGun(gunId);
    }

    /// <summary>
    /// The location follows from the gun: with a device the player is in a game, without one he is
    /// in the pool, where only assignedGun counts.
    /// </summary>
    private static PlayerProxyWithUpsells Player(int? assignedGun = null, DeviceDto? gun = null, string name = "Kimberly") =>
        new(new ArenaPlayerInfo(PlayerKind.Guest, -1, "Kim", name, "", 3, 500, 1000, true, null))
        {
            AssignedGunIdForPlayerInPool = assignedGun,
            Gun = gun,
            Location = gun is null ? PlayerProxy.PlayerLocation.InPool : PlayerProxy.PlayerLocation.InGame,
        };

    /// <summary>
    /// The layout joins the stage just once, so a test may call this repeatedly to show one player
    /// after another in the same row. The frames before UpdateView let the components start, and
    /// the one after it lets the layout follow.
    /// </summary>
    private void Show(PlayerProxyWithUpsells player, bool isApplied = true)
    {
        if (_layout.Root.Stage is null) Driver.Stage.Add(Kit.Screen(_layout.Root));
        Driver.Frames(2);
        Item.UpdateView(player, isApplied, Color.Clear, showPlayerType: false);
        Driver.Frames();
    }

    private static Color Lamp(string name) => name switch { "white" => Color.White, "red" => Red, _ => Color.Black };

    /// <summary>
    /// In the pool the armory decides the lamp: 17 is connected and white, 18 is not and stays
    /// black. In a game the device's own state decides: a broken 17 is red although the armory has
    /// it connected, and a connected 99 is white although no armory knows it.
    /// </summary>
    [Theory]
    [InlineData(17, null, true, "white")]
    [InlineData(18, null, true, "black")]
    [InlineData(99, null, false, "black")]
    [InlineData(17, DeviceStateDto.Broken, true, "red")]
    [InlineData(17, DeviceStateDto.Disconnected, true, "black")]
    [InlineData(99, DeviceStateDto.Connected, false, "white")]
    public void A_gun_has_the_colours_of_its_armory_and_its_state(int id, DeviceStateDto? inGame, bool isRed, string lamp)
    {
        Show(inGame is { } state ? Player(gun: new DeviceDto { Id = id, State = state }) : Player(assignedGun: id));

        Assert.Equal(
            ($"{id}", isRed ? Red : Color.Black, Lamp(lamp)), (Item.txtGunId.Value, Item.imgGun.Color, Item.imgConnections[0].Color));
        Assert.True(Item.imgGun.IsActiveAndEnabled && Item.flashGunButton.Interactable && !Item.noGunLabel.Host.Active);
    }

    [Theory]
    [InlineData(2, true, "No Gun")]
    [InlineData(4, true, "No Gun")]
    [InlineData(4, false, "Not Available")]
    public void A_row_is_pressed_also_where_its_player_lacks_a_gun(int teams, bool isApplied, string text)
    {
        _layout.Fit(teams);
        // Shows a gun first, so that the next call has something to clear: the number, the picture
        // and the flash button must not linger from the previous player.
        Show(Player(assignedGun: 17));
        Show(Player(), isApplied);

        // The tap lands on the label that replaces the gun, and the row must still receive it.
        Driver.Tap(text);
        Assert.Equal(["info"], _events);
        Assert.Equal(("", false, false), (Item.txtGunId.Value, Item.imgGun.IsActiveAndEnabled, Item.flashGunButton.Interactable));
    }

    [Fact]
    public void The_level_moves_up_to_the_nickname_of_a_guest_without_a_full_name()
    {
        Show(Player());
        Assert.False(IsLevelBelowNickname());
        Show(Player(name: ""));
        Assert.True(IsLevelBelowNickname());

        // Measures the gap between the top of the level and the nickname. Below 1 the two touch; a
        // full name between them makes the gap larger.
        bool IsLevelBelowNickname() =>
            Item.txtNickname.Rect.WorldRect.Y - Item.profileSceneLevelView.TxtLevel.Rect.WorldRect.Top < 1;
    }

    [Fact]
    public void Only_what_the_operator_does_is_told()
    {
        var player = Player();
        Show(player);
        Assert.False(Item.goToggleSelect.Active);
        // The selection is changed by code here, so showing it again may not raise an event. Only
        // the taps below may.
        player.IsSelected = true;
        Show(player);
        Assert.Empty(_events);

        Driver.Tap(Item.goToggleSelect);
        Driver.Tap("Kim");

        Assert.Equal(["chosen", "info"], _events);
    }

    [Fact]
    public void A_gun_card_follows_its_gun()
    {
        var card = TabletKit.GunCard();
        card.ArmoriesService = new RedArmory();
        Driver.Stage.Add(Kit.Screen(card));
        (card.GunId, card.GunId) = (17, null);
        // The id went to 17 and back to null before a frame ran. The last value must win, without
        // a late update for 17.
        Driver.Frames(2);
        Assert.Equal((true, false), (card.NoGunLabel.Active, card.GunInfoContainer.Active));

        card.GunId = 18;
        Driver.Frames(2);
        // Gun 18 is not connected. The card paints its contacts pure red, whereas a row in the
        // pool leaves them black.
        Assert.Equal(("18", Red, new Color(1, 0, 0)), (card.GunIdText.Value, card.GunImage.Color, card.ConnectionContacts[0].Color));
    }

    /// <summary>
    /// Adds nothing of its own: both overrides hand over to the base class, so the tests see the
    /// base's behaviour.
    /// </summary>
    private sealed class Row : ResizedAdminPlayerListItem<PlayerProxyWithUpsells>
    {
        protected override void OnModelChanged(PlayerProxyWithUpsells model) => ShowTeamOf(model);
        protected override void ApplyTeamToButton(ExtendedButton button, AdminUsersTeam team) => ShowTeam(button, team);
    }

    /// <summary>
    /// From the third team on, each one takes 25 off the height of 250, down to 150 at six. A
    /// seventh changes nothing more, and only six buttons are shown. No teams at all leave the full
    /// height.
    /// </summary>
    [Theory]
    [InlineData(null, 250)]
    [InlineData(0, 250)]
    [InlineData(2, 250)]
    [InlineData(3, 225)]
    [InlineData(4, 200)]
    [InlineData(5, 175)]
    [InlineData(6, 150)]
    [InlineData(7, 150)]
    public void More_teams_make_lower_rows(int? teams, float height)
    {
        // Starts with one team, so that the later assignment has to replace buttons that are
        // already there, also with null or an empty array.
        var row = _layout.Root.Add(new Row { Columns = _layout, Teams = [new AdminUsersTeam("x", (ColorTypeDto)9, 1)] });
        Driver.Stage.Add(Kit.Screen(_layout.Root));

        // The int array only supplies the length; its values are ignored.
        row.Teams = teams is { } count ? Array.ConvertAll(new int[count], static _ => new AdminUsersTeam("a", ColorTypeDto.Blue, 4)) : null;
        Driver.Frames(2);

        Assert.Equal((height, Math.Min(teams ?? 0, 6)),
            (_layout.Root.Rect.Height, Array.FindAll(row.BtnTeams, static button => button.Host.Active).Length));
        // Null and an empty array differ here: only null makes the gun column transparent.
        Assert.Equal(teams is null ? 0 : 1, _layout.GunIdCanvas!.Alpha);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(6)]
    public void The_counts_of_all_teams_stand_level_with_the_number_of_players(int teams)
    {
        var header = new PlayerHeader(teams);
        Driver.Stage.Add(Kit.Screen(header.Root));
        Driver.Frames(2);

        // Compares the centres without tolerance, for a small and a large number of teams.
        Assert.Equal(header.Players.Rect.WorldRect.Center.Y, header.BtnTeams[0].Label!.Rect.WorldRect.Center.Y);
    }

    /// <summary>
    /// The player is in "a", and only "b" has room. His own team stays fully visible and usable
    /// although it is full, "b" is faint but can be pressed, and "c" is invisible and locked.
    /// </summary>
    [Fact]
    public void A_full_team_takes_nobody_else()
    {
        var teams = Array.ConvertAll(
            ["a", "b", "c"], static id => new AdminUsersTeam(id, ColorTypeDto.Blue, 4) { IsAvailable = id == "b" });
        var row = _layout.Root.Add(new Row { Columns = _layout, Teams = teams });
        Driver.Stage.Add(Kit.Screen(_layout.Root));
        Driver.Frames(2);

        var player = Player();
        player.TeamId = "a";
        row.Model = player;
        Assert.Equal([1, 0.3f, 0], Groups(static group => group.Alpha));
        Assert.Equal([true, true, false], Groups(static group => group.Interactable));
        player.IsSelected = false;
        // Tells the row to read the player again. Once he is not selected, even his own team and
        // the one with room are locked.
        player.SetChanged();
        Assert.Equal([false, false, false], Groups(static group => group.Interactable));

        // Reads only the first three buttons, because the row has more of them than the three
        // teams need.
        T[] Groups<T>(Converter<CanvasGroup, T> read) =>
            Array.ConvertAll(row.BtnTeams[..3], button => read(button.Host.Get<CanvasGroup>()!));
    }
}
