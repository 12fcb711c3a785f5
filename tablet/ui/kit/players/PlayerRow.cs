using System.Numerics;
using Engine;
using Engine.UI;
using Velkan.UI.Profile.Components;
using Vorbelkantis.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The layout of a player in a list: who it is, the gun, and a button for each team.</summary>
public sealed class PlayerRow : PlayerColumns
{
    private static readonly TextStyle LevelStyle = new(34, 44, 700);
    private static readonly Color UpsellsAllowed = Color.FromBytes(255, 252, 0);

    private readonly SceneObject _card, _picture, _gun, _names, _firstLine, _secondLine, _thirdLine;
    private readonly Image _avatar;
    private readonly Text _level;
    private readonly Slider _experience;

    public PlayerRow(int teams = 0) : base(static () => TeamButton())
    {
        _avatar = Avatar(0, 0);
        var (typeBand, type) = (Plate(TeamColors.TeamTypeToColor(default)), Label("", new TextStyle(34, 44, 600), Color.White).Centered().Over());
        type.Host.SetParent(typeBand.Host);
        _picture = Layers(_avatar, typeBand.Hidden()).With(new Clip { Corner = Corner.Control });

        var (nickname, crown, package) = (Heading(""), Sign(Icon.Crown, 40, Theme.MutedText), Sign(Icon.Package, 40, UpsellsAllowed));
        var (fullName, experience, bar) = (Caption(""), Caption(""), Progress(12, Theme.Text));
        _experience = bar;
        _level = Label("", LevelStyle);
        _level.KeepsWidth = true;
        _firstLine = Row(Space.S, nickname, crown, package);
        _secondLine = Row(Space.S, fullName);
        _thirdLine = Row(Space.S, bar, experience);
        _names = Column(0, _firstLine, _secondLine, _thirdLine).FillWidth();

        var (number, plate, lamp) = (GunNumberText(""), GunPlate(Theme.Background), Lamp(Color.Black));
        // its longest word is a little wider than a gun
        var noGun = Caption("").Centered().Lines(2).Over(-20, 0, -20, 0);
        _gun = Layers(Column(0, number, Row(Space.Xs, plate, lamp)), noGun).Wide(112).High(120);
        _gun.Add(GunIdCanvas = new CanvasGroup());

        var (mark, selection, flash) = (Plate(CommonColors.kDescriptionDisabledColor, 5).Wide(10), Checkbox().Hidden(), IconButton(Icon.GunFlash));
        _card = ListRow(selection, _picture, mark, _names, _gun, flash, TeamsRow);
        _card.SetParent(Root.Padded(new Padding(0, 6)));

        var card = _card.Get<Image>()!;
        Item = Root.Add(new PlayerListItem
        {
            profileImage = _avatar.Host.Add(new ProfileImage()),
            txtNickname = nickname,
            txtName = fullName,
            gameObjectPlayerType = typeBand,
            imgPlayerType = typeBand,
            txtPlayerType = type,
            memberIco = crown,
            profileSceneLevelView = _names.Add(new ProfileSceneLevelView { TxtLevel = _level, TxtExperiance = experience, SldrXpProgess = bar }),
            txtGunId = number,
            noGunLabel = noGun,
            imgGun = plate,
            imgConnections = [lamp],
            goToggleSelect = selection,
            imgDescriptionBackground = mark,
            selectPlayerButton = _card.With(new ControlLook().Paint(Looks.Row, card)).Add(new Button { TargetGraphic = card }),
            canvasGroup = Root.Add(new CanvasGroup()),
            upsellPackageMarker = package,
            upsellPackageMarkerImage = package,
            flashGunButton = flash,
        });
        Fit(teams);
    }

    public PlayerListItem Item { get; }

    protected override void Arrange(Sizes sizes, bool isNarrow)
    {
        _avatar.Wide(sizes.Control).High(sizes.Control);
        _picture.Wide(sizes.Control).High(sizes.Control);
        Item.imgPlayerType.At(new Vector2(0.5f, 0), default, new Vector2(sizes.Control, isNarrow ? 40 : 48));
        Item.imgDescriptionBackground.High(sizes.Control - 16);

        Item.txtNickname.Style = isNarrow ? TextStyle.BodyStrong : TextStyle.Heading;
        _firstLine.Get<HorizontalLayoutGroup>()!.Spacing = isNarrow ? Space.Xs : Space.S;
        _level.Host.SetParent(isNarrow ? _secondLine : _thirdLine);
        _level.Host.SiblingIndex = isNarrow ? 1 : 0;
        _thirdLine.Active = !isNarrow;
        // four teams leave little room beside it
        _experience.Wide(sizes.Team > 160 ? 120 : 88);

        foreach (var button in BtnTeams) button.Host.Get<Button>()!.Narrow(isNarrow);
        PlaceFlashButton(isNarrow);
    }

    /// <summary>In a narrow row there is no place for its sign: the gun itself is pressed.</summary>
    private void PlaceFlashButton(bool isNarrow)
    {
        var flash = Item.flashGunButton.Host;
        foreach (var part in flash.Children) part.Active = !isNarrow;
        flash.Get<LayoutElement>()!.IgnoreLayout = isNarrow;
        if (isNarrow)
        {
            flash.SetParent(_gun);
            flash.Over();
            return;
        }
        flash.SetParent(_card);
        flash.SiblingIndex = _gun.SiblingIndex + 1;
        flash.Wide(104).High(Measure.IconButton);
    }
}
