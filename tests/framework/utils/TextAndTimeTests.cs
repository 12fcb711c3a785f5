/*
 * Pins down how texts with numbers compare, how texts are cut, and how times, weeks and date
 * differences are computed and written. Every check is a direct call with literal values.
 * Formatting and parsing depend on the culture, so the constructor fixes it before each test.
 */
using System;
using System.Globalization;
using Trevano.Utils;
using Xunit;

namespace Utils;

public class TextAndTimeTests
{
    /// <summary>
    /// Without a fixed culture the "AM" below and the separators would follow the settings of the
    /// machine.
    /// </summary>
    public TextAndTimeTests() => CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");

    /// <summary>
    /// Digits compare as one number, so 2 comes before 10 and 007 equals 7. Blanks do not count, a
    /// text with an extra number comes before the one without, and letters after equal numbers are
    /// not compared: a007b equals a7c. Null on either side gives 0.
    /// </summary>
    [Theory]
    [InlineData("Gun 2", "Gun 10", -1)]
    [InlineData("Gun10", "Gun 10", 0)]
    [InlineData("abc1", "abc", -1)]
    [InlineData("1", "", -1)]
    [InlineData("a007b", "a7c", 0)]
    [InlineData("a9", "A10", -1)]
    [InlineData(null, "x", 0)]
    [InlineData("x", null, 0)]
    public void Numbers_in_texts_compare_by_value(string? left, string? right, int order)
    {
        Assert.Equal(order, Math.Sign(left.ComareWithNumbersTo(right)));
        // Swapping the sides must turn the sign, or sorting with this comparison would be
        // inconsistent.
        if (left is not null && right is not null)
            Assert.Equal(-order, Math.Sign(StringUtils.ComareWithNumbers(right, left)));
    }

    [Fact]
    public void Texts_are_cut_and_shortened()
    {
        Assert.Equal(["a", "", "b"], StringUtil.Split("a,,b", ","));
        // The dots come on top of the limit: three characters are kept and the result has six. A
        // text exactly at the limit stays as it is.
        Assert.Equal(("abc...", "abc"), (StringUtil.SplitStringByMaxChars("abcdef", 3), StringUtil.SplitStringByMaxChars("abc", 3)));
        // Of the two start marks the last one counts, then the first end mark after it, which
        // leaves "c". Without marks the text comes back whole.
        Assert.Equal("c", StringUtil.SplitStringByStartEnd("<a><c>d>", "<", ">"));
        Assert.Equal("abc", StringUtil.SplitStringByStartEnd("abc", "<", ">"));
        Assert.Equal(("Xy", "", null),
            (StringUtil.UppercaseFirstLetter("xy"), StringUtil.UppercaseFirstLetter(""), StringUtil.UppercaseFirstLetter(null)));
    }

    [Fact]
    public void Times_are_written_by_their_patterns()
    {
        // One day, 6:05:07. Most patterns drop the day, but ToAHAHmmss counts it into the hours:
        // 24 + 6 = 30. The plain 65 is in seconds, giving 01:05, and ToTimeString leaves out the
        // hours when they are zero, even with a full day present.
        var time = new TimeSpan(1, 6, 5, 7);
        Assert.Equal(
            ["06:05:07", "05:07", "01:05", "06:05", "06:05 AM", "30:05:07", "12:30:45.5", "06:05:07", "00:09"],
            [
                DateUtils.ToHHmmss(time), DateUtils.Tommss(time), DateUtils.Tommss(65), DateUtils.ToHHmm(time),
                DateUtils.Tohhmmtt(time), DateUtils.ToAHAHmmss(new DateTime(time.Ticks)),
                DateUtils.ToHHmmssFFF(new DateTime(2026, 1, 1, 12, 30, 45, 500)), time.ToTimeString(),
                new TimeSpan(1, 0, 0, 9).ToTimeString(),
            ]);
    }

    /// <summary>
    /// 2026-03-02 is a Monday. The Saturday is strictly a later one: from Saturday the 7th it is
    /// the 14th, just as from Sunday the 8th. In the first row the hour is cleared but the quarter
    /// second stays.
    /// </summary>
    [Theory]
    [InlineData("2026-03-04T15:30:00.25", "2026-03-02", "2026-03-09", "2026-03-07T00:00:00.25")]
    [InlineData("2026-03-02", "2026-03-02", "2026-03-09", "2026-03-07")]
    [InlineData("2026-03-07T09:00:00", "2026-03-02", "2026-03-09", "2026-03-14")]
    [InlineData("2026-03-08T09:00:00", "2026-03-02", "2026-03-09", "2026-03-14")]
    public void Weeks_have_their_bounds(string date, string monday, string nextMonday, string saturday)
    {
        var day = DateTime.Parse(date);
        Assert.Equal(DateTime.Parse(monday), day.StartOfWeek(DayOfWeek.Monday));
        Assert.Equal(DateTime.Parse(monday), DateUtils.FirstDateOfWeek(day, DayOfWeek.Monday));
        // This end is exclusive, the start of the next week, while LastDateOfWeek stops one
        // millisecond before it.
        Assert.Equal(DateTime.Parse(nextMonday), day.EndOfWeek(DayOfWeek.Monday));
        Assert.Equal(DateTime.Parse(nextMonday).AddMilliseconds(-1), DateUtils.LastDateOfWeek(day, DayOfWeek.Monday));
        Assert.Equal(DateTime.Parse(saturday), DateUtils.GetTimeForEndWeek(day));
    }

    [Fact]
    public void Differences_of_dates_are_never_negative()
    {
        DateTime early = new(5), late = new(7);
        // The difference is 7 - 5 = 2 ticks one way, and 0 instead of -2 the other way.
        Assert.Equal((2, 0), (DateUtils.SubstractPositive(late, early).Ticks, DateUtils.SubstractPositive(early, late).Ticks));
        Assert.Equal((early, late), (DateUtils.Min(late, early), DateUtils.Max(late, early)));
    }
}
