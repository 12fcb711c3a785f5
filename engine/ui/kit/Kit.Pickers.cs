/*
 * Builds two ready-wired pickers, a month calendar and a colour palette. The calendar makes its
 * texts and day buttons first, hands them to a DatePicker, lays them out in a column that the
 * picker joins, and only then starts it. Each day button asks that picker whether its place is
 * chosen. The palettes share one sprite, made on first use.
 */
using System;
using System.Numerics;

namespace Engine.UI;

public static partial class Kit
{
    private static readonly Look Day = new(new Paint(Color.Clear, Theme.Text))
    {
        Chosen = new Paint(Theme.Chosen, Color.White),
        Pressed = new Paint(Theme.Pressed, Color.White),
    };

    /// <summary>A calendar of a month with arrows to the others.</summary>
    public static DatePicker Calendar()
    {
        var (earlier, title, later) = (IconButton(Icon.ChevronLeft), Heading("").Centered().FillWidth(), IconButton(Icon.ChevronRight));
        var weekDays = new Text[DatePicker.DaysInWeek];
        for (var i = 0; i < weekDays.Length; i++) weekDays[i] = Caption("").Centered();
        // Declared before the day buttons because their IsChosen lambdas capture the variable, not
        // its value: they see the picker assigned further down, so none may be called before that.
        DatePicker picker = null!;
        var days = new Button[DatePicker.Weeks * DatePicker.DaysInWeek];
        for (var i = 0; i < days.Length; i++) days[i] = DayButton(i);

        picker = new DatePicker { Title = title, WeekDays = weekDays, Days = days };
        earlier.Clicked.Add(() => picker.TurnBy(-1));
        later.Clicked.Add(() => picker.TurnBy(1));
        Column(Space.S,
            Row(0, earlier, title, later),
            Grid(DatePicker.DaysInWeek, Space.Xs, Array.ConvertAll(weekDays, static text => text.Host)),
            Grid(DatePicker.DaysInWeek, Space.Xs, Array.ConvertAll(days, static day => day.Host))).Named("calendar").Add(picker);
        // Runs last, once the picker holds its title, week days and day buttons and sits on the
        // calendar object.
        picker.Begin();
        return picker;

        Button DayButton(int place)
        {
            var text = Strong("").Centered();
            var plate = new Image { Color = Color.Clear, Corner = Corner.Tab };
            return new SceneObject("day", text)
                .With(plate)
                .With(Centered(default, 0))
                .With(new ControlLook { IsChosen = () => picker.IsChosen(place) }.Paint(Day, plate))
                .Add(new Button { TargetGraphic = plate })
                .High(104);
        }
    }

    private static Sprite? _palette;

    /// <summary>A palette to pick a colour from.</summary>
    public static ColorPicker ColorPalette()
    {
        var marker = new SceneObject("marker")
            .Add(new Image
            {
                Corner = Corner.Round,
                Outline = 8,
                OutlineColor = Color.White,
                Shadow = Theme.NotificationShadow,
                RaycastTarget = false
            })
            .At(Vector2.Zero, Vector2.Zero, new Vector2(112));
        // Has to follow At, which sets the pivot to its anchor, here (0, 0); now the 112 wide
        // marker reaches 56 to each side of its position.
        marker.Rect.Pivot = new Vector2(0.5f);
        var palette = new Image { Sprite = _palette ??= new Sprite(ColorPicker.MakePalette()), Corner = Corner.Control };
        return new SceneObject("palette", marker.Hidden())
            .With(palette)
            .Add(new ColorPicker { TargetGraphic = palette, Marker = marker })
            .High(800);
    }
}
