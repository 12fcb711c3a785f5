using System.Globalization;

namespace Engine;

public static class DateFormat
{
    /// <summary>
    /// How the machine's language writes dates of the Gregorian calendar. The program counts days, weeks and months by that one, also
    /// where the country's own is another.
    /// </summary>
    public static DateTimeFormatInfo Local
    {
        get
        {
            var format = (DateTimeFormatInfo)CultureInfo.CurrentCulture.DateTimeFormat.Clone();
            if (format.Calendar is not GregorianCalendar) format.Calendar = new GregorianCalendar();
            return format;
        }
    }
}
