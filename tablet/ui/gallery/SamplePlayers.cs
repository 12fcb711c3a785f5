/*
 * Fills player rows, headers and lists with made-up data that depends only on the row's index.
 * List creates recycled rows, and each binding makes a new model through Player. Holder joins a
 * row's layout to a SamplePlayerRow, which shows the model's profile, team and gun when it is
 * applied or changes. The nicknames serve other samples as well.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Made-up players in the rows that the screens use.</summary>
internal static class SamplePlayers
{
    /// <summary>
    /// Callers wrap around by the length. The long last name, at index 11, shows how a row copes
    /// with too little room.
    /// </summary>
    public static readonly string[] Nicknames =
        ["Nightjar", "Pixelfox", "Quillon", "Tofu Storm", "Vantablue", "ShadowWolf17", "ShadowWolf71",
            "MoonCommando", "ThunderMouse", "Dustbunny", "Mossback", "Wolfgang the Unreasonably Long-Named"];

    private static readonly ColorTypeDto[] Colors =
        [ColorTypeDto.Red, ColorTypeDto.Blue, ColorTypeDto.Yellow, ColorTypeDto.Green, ColorTypeDto.Purple, ColorTypeDto.Cyan];

    private static readonly SampleArmories Armories = new();

    /// <summary>
    /// The team's id is the name of its colour, and rows find their team by it. A count above six
    /// gives six teams.
    /// </summary>
    public static AdminUsersTeam[] Teams(int count) =>
        [.. Colors.Take(count).Select(static color => new AdminUsersTeam($"{color}", color, 8))];

    public static SceneObject Header(int teams)
    {
        var header = new PlayerHeader(teams);
        header.Players.Value = "Players: 12";
        foreach (var column in header.BtnTeams) column.Label!.Value = "4/8";
        return header.Root;
    }

    /// <summary>Everything that can happen to a row comes up within the first dozen.</summary>
    public static RecyclingList List(int teams, int count, bool isSelecting = false)
    {
        // The same array goes to the rows and to the models, so the team ids of both agree.
        var columns = Teams(teams);
        var list = Kit.List(PlayerColumns.HeightFor(teams));
        // Both callbacks are set before Reset gives the list its count, so they are there when
        // rows are needed.
        list.MakeRow = _ => new Holder(new PlayerRow(teams), columns);
        // Each binding makes a new model, so what was changed in a row is lost once it is bound
        // again.
        list.BindRow = holder => ((Holder)holder).Row.Model = Player(holder.ItemIndex, columns, isSelecting);
        list.Reset(count);
        return list;
    }

    private static PlayerProxyWithUpsells Player(int index, AdminUsersTeam[] teams, bool isSelecting)
    {
        // Rows 5, 11 and so on have no team. The check for an empty array comes first, as the
        // remainder by zero would throw.
        var team = teams.Length == 0 || index % 6 == 5 ? null : teams[index % teams.Length];
        // Ids count down from -1, so they stay unique even where nicknames repeat.
        var player = new PlayerProxyWithUpsells(new ArenaPlayerInfo(
            PlayerKind.Guest, -1 - index, Nicknames[index % Nicknames.Length], "Player", $"{index + 1}",
            index * 7 % 30 + 1, index * 737 % 4000, 4000, index % 4 == 0, null))
        {
            TeamId = team?.Id,
            PlayerTypeName = index % 3 == 0 ? "Commander" : null,
            Location = index % 2 == 0 ? PlayerProxy.PlayerLocation.InGame : PlayerProxy.PlayerLocation.InPool,
            IsSelected = isSelecting ? index % 2 == 0 : null,
        };
        if (index % 5 == 0) player.UpdateUpsellPackage(1);
        // Players without a team leave here and get no gun; they may still have the upsell package
        // set above.
        if (index % 6 == 5) return player;
        // Even rows are in the game and have a gun, whose state steps through 0, 1 and 2 in rows
        // 0, 2 and 4, then starts over. Odd rows are in the pool and have just the id of an
        // assigned gun.
        if (index % 2 == 0) player.Gun = new DeviceDto { Id = SampleRoster.GunOf(index), State = (DeviceStateDto)(index / 2 % 3) };
        else player.AssignedGunIdForPlayerInPool = SampleRoster.GunOf(index);
        return player;
    }

    private sealed class Holder : RowHolder
    {
        public Holder(PlayerRow layout, AdminUsersTeam[] teams) : base(layout.Root)
        {
            // The initializer runs before Add, so the row already has its columns, item and teams
            // when it joins the scene object.
            Row = layout.Root.Add(new SamplePlayerRow { Columns = layout, Item = layout.Item, Teams = teams });
            layout.Item.ArmoriesService = Armories;
        }

        public SamplePlayerRow Row { get; }
    }

    private sealed class SamplePlayerRow : ResizedAdminPlayerListItem<PlayerProxyWithUpsells>
    {
        /// <summary>
        /// Has to be set on creation, since applying a model uses it without a check.
        /// </summary>
        public PlayerListItem Item { get; set; } = null!;

        protected override void OnApplyModel(PlayerProxyWithUpsells? model)
        {
            base.OnApplyModel(model);
            Item.ShowProfile(model);
        }

        protected override void OnModelChanged(PlayerProxyWithUpsells model)
        {
            ShowTeamOf(model);
            // Stays null if the player has no team or its id matches none; the row is then drawn
            // with a clear colour.
            var color = Teams!.FirstOrDefault(team => team.Id == model.TeamId)?.Color;
            // The remainder is zero for negative multiples too, so id -4 counts as not added while
            // -1 to -3 do. The last argument needs both a team and a type name, so a commander
            // without a team does not get it.
            Item.UpdateView(model, isAddedAndApplied: model.Id % 4 != 0, color is { } team ? TeamColors.KnownOrWhite(team) : Color.Clear,
                color is not null && model.PlayerTypeName is not null);
        }

        protected override void ApplyTeamToButton(ExtendedButton button, AdminUsersTeam team) => ShowTeam(button, team);
    }
}
