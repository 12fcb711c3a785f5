/*
 * Checks the calendar and the colour palette through taps and drags on a running stage. Handlers
 * are attached before the widget is shown, and what they collect is compared with the value the
 * widget holds. Show puts the widget on a canvas with an event system and runs frames, after which
 * texts and buttons can be found.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class PickerTests : StageTest
{
    /// <summary>
    /// The culture is saved when the test object is made and put back in Dispose, so that a culture
    /// set by one case does not reach other tests.
    /// </summary>
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;

    public override void Dispose()
    {
        CultureInfo.CurrentCulture = _culture;
        base.Dispose();
    }

    private void Show(SceneObject widget)
    {
        Driver.Stage.Add(new SceneObject("screen", widget).With(new Canvas())
            .With(new EventSystem()).With(new VerticalLayoutGroup { ExpandWidth = true }));
        Driver.Frames(2);
    }

    /// <summary>
    /// The month is that of the Gregorian calendar in all cases, also for ar-SA, whose default
    /// calendar is another one.
    /// </summary>
    [Theory]
    [InlineData("", "Sun", "March 2026", "April 2026")]
    [InlineData("en-US", "Sun", "March 2026", "April 2026")]
    [InlineData("de-DE", "Mo", "März 2026", "April 2026")]
    [InlineData("ar-SA", "الأحد", "مارس 2026", "أبريل 2026")]
    public void A_day_is_chosen_in_the_language_of_the_country(string culture, string firstDay, string month, string nextMonth)
    {
        CultureInfo.CurrentCulture = new CultureInfo(culture);
        var picker = Kit.Calendar();
        var told = new List<DateTime>();
        // The handler is attached before Date is set, so the date set by code is the first one
        // told.
        picker.DateChanged.Add(told.Add);
        picker.Date = new DateTime(2026, 3, 31);
        Show(picker!);
        Assert.StartsWith(month, Driver.Texts()[0]);
        Assert.Equal(firstDay, Driver.Texts()[1]);

        Driver.Tap(Driver.Stage.FindAll<Button>()[1]);
        Assert.StartsWith(nextMonth, Driver.Texts()[0]);
        Driver.Tap("15");
        Assert.Equal([new DateTime(2026, 3, 31), new DateTime(2026, 4, 15)], told);
        Assert.Equal(told[1], picker.Date);

        // a day of the next month turns the page, and another day comes under the finger
        Driver.DoubleTapAt(Driver.MiddleOf(Driver.Stage.FindAll<Button>()[^1].Host));
        Assert.Equal((3, 5), (told.Count, picker.Date.Month));
    }

    [Fact]
    public void A_colour_follows_the_finger_and_is_told_when_it_lets_go()
    {
        var picker = Kit.ColorPalette();
        // This handler stays on the signal that is replaced next. It would throw if the picker
        // still raised the old one.
        picker.Changed.Add(() => throw new InvalidOperationException("replaced"));
        picker.Changed = new Signal();
        var told = new List<Color>();
        picker.Changed.Add(() => told.Add(picker.Result));
        Show(picker!);

        var area = picker.Rect.WorldRect;
        // The finger ends 50 outside the lower right corner. The result already follows it, but
        // nothing is told until the release.
        Driver.Drag(area.Center, new Vector2(area.Right + 50, area.Y - 50), release: false);
        Assert.Equal(Color.Black, picker.Result);
        Assert.Empty(told);
        Driver.Release(new Vector2(area.X, area.Y));
        Assert.Equal([Color.Black], told);
    }
}
