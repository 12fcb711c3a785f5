/*
 * Builds the object tree of one selectable gun tile in its constructor and exposes the parts that
 * an owner fills in or listens to. Selection is a toggle on the root; its LookChanged leads to
 * Refresh, and so does setting Armory. Refresh derives the tick, the box and the frame from those
 * two values, so an owner sets only the choice and the colour.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

/// <summary>A gun to choose: its armory's colour and its state at the top, tick, number and flash button below.</summary>
public sealed class GunCell
{
    public const float Width = 330, Height = 236;
    private const float TopHeight = 80;

    private readonly Image _top, _sign, _box, _frame;

    public GunCell()
    {
        _sign = Sign(Icon.Gun, Measure.IconM, Color.White);
        Lamp = Lamp(Color.Black);
        var pill = Inset(new Padding(16, 8), Lamp.Host)
            .With(new Image { Color = Theme.Panel, Corner = Corner.Round, RaycastTarget = false }).Wide(72).High(56);
        // its lower corners are cut off square: a round clip around each cell would cost a grid of them a whole frame
        _top = Plate(Color.Clear, Corner.Control).Over(0, 0, 0, -Corner.Control);
        // The plate hangs over the row's lower edge by one corner size, and Clip removes that
        // part.
        var top = Row(0, _top, _sign, Spacer(), pill).Padded(new Padding(24, 0, 16, 0)).With(new Clip()).High(TopHeight);

        Tick = Sign(Icon.Check, 44, Color.White).Over(8, 8, 8, 8);
        _box = new SceneObject("box", Tick)
            .Add(new Image { Color = Theme.Background, Corner = 16, Outline = 5, OutlineColor = Theme.Outline, RaycastTarget = false })
            .Wide(68).High(68);
        Number = TabletKit.GunNumberText("").FillWidth();
        Flash = IconButton(Icon.GunFlash).Wide(88).High(120);
        var below = Row(Space.Xs, _box, Number, Flash).Padded(new Padding(20, 0, Space.Xs, 0)).FillHeight();

        _frame = Plate(Color.Clear, Corner.Control).Over();
        var plate = new Image { Color = Theme.Control, Corner = Corner.Control };
        var body = Column(0, top, below).With(plate);
        body.Add(new ControlLook().Paint(Looks.Tile with { Chosen = new Paint(Theme.Raised, Theme.Text) }, plate, Number));
        Root = Layers(body, _frame).With(new Image { Color = Color.Clear }).Wide(Width).High(Height).Named("gun");
        Selection = Root.Add(new Toggle());
        Selection.LookChanged += Refresh;
        // Has to come after the parts are built: the setter calls Refresh, which reads Selection
        // and paints Tick, _box and _frame. It also gives the cell its first look.
        Armory = Theme.Background;
    }

    public SceneObject Root { get; }
    public Toggle Selection { get; }
    public Image Lamp { get; }
    public Image Tick { get; }
    public Text Number { get; }
    public Button Flash { get; }

    public Color Armory
    {
        // The plate's own colour is the stored value; there is no separate field to keep in step.
        get => _top.Color;
        set
        {
            _top.Color = value;
            _sign.Color = TeamColors.InkOn(value);
            Refresh();
        }
    }

    private void Refresh()
    {
        var isOn = Selection.IsOn;
        Tick.Host.Active = isOn;
        // The box of a chosen cell is filled with the armory's colour, so the tick takes the ink
        // that belongs to it.
        Tick.Color = TeamColors.InkOn(Armory);
        (_box.Color, _box.OutlineColor) = isOn ? (Armory, Color.White) : (Theme.Background, Theme.Outline);
        (_frame.Outline, _frame.OutlineColor) = (isOn ? 6 : 0, Color.White);
    }
}
