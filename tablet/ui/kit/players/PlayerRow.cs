using System;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The layout of a player in a list: who it is, the gun, and a button for each team.</summary>
public sealed class PlayerRow : PlayerColumns
{
    private readonly PlayerNames _names = new();
    private readonly SceneObject _card, _picture, _gun;
    private readonly Image _avatar;

    public PlayerRow(int teams = 0) : base(static () => TeamButton())
    {
        _avatar = Avatar(0, 0);
        Item.profileImage = _avatar.Host.Add(new ProfileImage());
        _picture = Layers(_avatar, TypeBand()).With(new Clip { Corner = Corner.Control });

        (Item.txtNickname, Item.txtName, Item.memberIco) = (_names.Nickname, _names.FullName, _names.MemberSign);
        Item.upsellPackageMarker = Item.upsellPackageMarkerImage = _names.PackageSign;
        Item.profileSceneLevelView = _names.Level;

        var lamp = Lamp(Color.Black);
        Item.imgConnections = [lamp];
        _gun = Layers(
            Item.gun = Column(0,
                Item.txtGunId = GunNumberText(""),
                Row(Space.Xs, Item.imgGun = GunPlate(Theme.Background), lamp).Aligned(TextAlignment.Center)),
            // its longest word is a little wider than a gun
            Item.noGunLabel = Caption("").Centered().Lines(2).At(new Vector2(0.5f), default, new Vector2(152, 120))).High(120);
        _gun.Add(GunIdCanvas = new CanvasGroup());

        _card = ListRow(
            Item.goToggleSelect = Checkbox().Hidden(),
            _picture,
            Item.imgDescriptionBackground = Plate(CommonColors.kDescriptionDisabledColor, 5).Wide(10),
            _names.Root,
            _gun,
            Item.flashGunButton = IconButton(Icon.GunFlash),
            TeamsRow);
        _card.SetParent(Root.Padded(new Padding(0, 6)));

        var card = _card.Get<Image>()!;
        Item.selectPlayerButton = _card.With(new ControlLook().Paint(Looks.Row, card)).Add(new Button { TargetGraphic = card });
        Root.With(Item.canvasGroup = new CanvasGroup()).Add(Item);
        Fit(teams);
    }

    public PlayerListItem Item { get; } = new();

    /// <summary>The buttons of other teams make room for the box to tick, so that the picture need not.</summary>
    public bool KeepsPicture { get; init; }

    /// <summary>For a list that has nothing to do with a game.</summary>
    public static PlayerRow WithoutTeams()
    {
        var row = new PlayerRow();
        row.Root.High(200);
        row.Arrange(new Sizes(Control: 148, Team: 0, Gap: 0), isNarrow: false);
        return row;
    }

    protected override void Arrange(Sizes sizes, bool isNarrow)
    {
        _avatar.Wide(sizes.Control).High(sizes.Control);
        _picture.Wide(sizes.Control).High(sizes.Control);
        Item.imgPlayerType.At(new Vector2(0.5f, 0), default, new Vector2(sizes.Control, isNarrow ? 40 : 48));
        Item.imgDescriptionBackground.High(sizes.Control - 16);

        _names.Arrange(isNarrow);
        _card.Get<HorizontalLayoutGroup>()!.Spacing = isNarrow ? 12 : 20;
        var hasRoom = KeepsPicture || Array.FindAll(BtnTeams, static team => team.Host.Active).Length < 2;
        Item.GivesWayToSelection = hasRoom ? null : _picture;
        _gun.Wide(isNarrow ? 144 : 128);

        foreach (var button in BtnTeams) button.Host.Get<Button>()!.Narrow(isNarrow);
        PlaceFlashButton(isNarrow);
    }

    private SceneObject TypeBand()
    {
        Item.imgPlayerType = Plate(TeamColors.TeamTypeToColor(default)).Hidden();
        // so small, "Commander" has room under the picture in a game of six teams
        Item.txtPlayerType = Label("", new TextStyle(34, 44, 600, -0.04f), Color.White)
            .Centered().ShrinkTo(TextStyle.Caption with { Size = 20 }).Over(left: 3, right: 3);
        Item.txtPlayerType.Host.SetParent(Item.imgPlayerType);
        return Item.gameObjectPlayerType = Item.imgPlayerType;
    }

    /// <summary>In a narrow row there is no place for its sign: the gun itself is pressed.</summary>
    private void PlaceFlashButton(bool isNarrow)
    {
        var flash = Item.flashGunButton.Host;
        Item.flashGunButton.Sign!.Host.Active = !isNarrow;
        flash.Get<LayoutElement>()!.IgnoreLayout = isNarrow;
        if (isNarrow)
        {
            flash.SetParent(Item.gun);
            flash.Over();
            return;
        }
        flash.SetParent(_card);
        flash.SiblingIndex = _gun.SiblingIndex + 1;
        flash.Wide(104).High(Measure.IconButton);
    }
}
