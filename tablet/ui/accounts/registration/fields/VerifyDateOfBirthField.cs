/*
 * Keeps raw digits in the input field and a slashed copy in DisplayText, which is the text that
 * gets checked. Date changes when a check succeeds, so after a failed one it still holds the
 * former day.
 */
using System;
using System.Globalization;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A day of the calendar, typed as eight digits and shown as MM/DD/YYYY.</summary>
public sealed class VerifyDateOfBirthField : VerifyInputField
{
    private const int Digits = 8;

    public Text DisplayText { get; set; } = null!;

    /// <summary>As of the last check that held.</summary>
    public DateTime Date { get; private set; }

    public override string Text => DisplayText.Value;

    protected override ContentKind? Kind => ContentKind.WholeNumber;

    protected override bool AditionalVerifyCheck()
    {
        // Refuses half-typed dates and days that do not exist, such as 02/30/2000.
        if (!DateTime.TryParseExact(Text, "MM/dd/yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)) return false;
        Date = date;
        return true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        InputField.CharacterLimit = Digits;
        Listen(InputField.ValueChanged, Show);
    }

    private void Show(string digits)
    {
        // The later slash goes in first, so that the earlier one does not shift its place:
        // 12311999 becomes 1231/1999, then 12/31/1999.
        if (digits.Length >= 4) digits = digits.Insert(4, "/");
        DisplayText.Value = digits.Length >= 2 ? digits.Insert(2, "/") : digits;
    }
}
