using System.Globalization;
using System.Linq;
using System.Text;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Writes JSON so that names in any alphabet pass a link that carries only ASCII.</summary>
public static class AsciiJson
{
    public static string Escape(string json)
    {
        if (json.All(char.IsAscii)) return json;
        var escaped = new StringBuilder(json.Length + 32);
        foreach (var character in json)
        {
            if (char.IsAscii(character)) escaped.Append(character);
            else escaped.Append(CultureInfo.InvariantCulture, $"\\u{(int)character:x4}");
        }
        return escaped.ToString();
    }
}
