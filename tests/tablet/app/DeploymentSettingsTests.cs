/*
 * Checks how deployment settings are read from a JSON file and from environment variables, and how
 * faults in them are worded. The example file in the repository is the common input: it is read as
 * it stands, filled in and then damaged in one place, or refused unedited. DeploymentSettings.Read
 * gives the values, while SettingsCheck.FindFaults returns one line per fault. Tests that set an
 * environment variable remove it in a finally block, because it holds for the whole process.
 */
using System;
using System.IO;
using System.Reflection;
using System.Runtime.CompilerServices;
using Vorbelkantis;
using Xunit;

namespace Tablet.Tests.App;

public sealed class DeploymentSettingsTests
{
    [Fact]
    public void The_example_file_names_every_setting_and_the_environment_wins()
    {
        // The double underscore separates the section from the member, and the upper-case name
        // still answers for the lower-case client asked for below.
        const string variable = "VORBELKANTIS_CLIENTSECRETS__CORRANTERMINALCLIENT";
        Environment.SetEnvironmentVariable(variable, "from the environment");
        try
        {
            var settings = DeploymentSettings.Read(ExampleFile());

            // Reflection covers later additions too: a new public property that comes back null
            // because the example file lacks it fails here.
            foreach (var property in typeof(DeploymentSettings).GetProperties(BindingFlags.Public | BindingFlags.Instance))
                Assert.NotNull(property.GetValue(settings));
            Assert.Equal(27012, settings.ArenaPort);
            // The leading slash of the argument must not produce a double slash in the address.
            Assert.Equal("https://files.example.com/tablet/endpoint/a.txt", settings.FileUrl("/endpoint/a.txt"));
            Assert.Equal("from the environment", settings.ClientSecret("corranterminalclient"));
            Assert.NotEmpty(settings.ClientSecret("velkanclient"));
            Assert.Contains("unknownclient",
                Assert.Throws<InvalidOperationException>(() => settings.ClientSecret("unknownclient")).Message);
        }
        finally
        {
            Environment.SetEnvironmentVariable(variable, null);
        }
    }

    /// <summary>
    /// A row gives a text of the filled-in example, its replacement and the start of each expected
    /// fault. Rows without a fault show what is allowed: an empty QrKey, an empty DataFolder, and
    /// plain http to the loopback address. The last row renames FileHost and FileFolder in one go
    /// and so expects two lines.
    /// </summary>
    [Theory]
    [InlineData("27012,", "27012", "line 4 is not valid JSON.")]
    [InlineData("27012", "\"27O12\"", "ArenaPort must be a number from 1 to 65535.")]
    [InlineData("192.168.0.10", "arena", "ArenaAddress must be an IPv4 address")]
    [InlineData("192.168.0.10", "fd00::10", "ArenaAddress must be an IPv4 address")]
    [InlineData("192.168.0.10", "192.168.10", "ArenaAddress must be an IPv4 address")]
    [InlineData("EighteenCharacters", "SixteenCharacter", "fill in OfflinePassPhrase, QrKey;")]
    [InlineData("\"QrKey\": \"EighteenCharacters", "\"QrKey\": \"")]
    [InlineData("\"velkanclient\"", "\"velkan\"", "ClientSecrets:velkanclient is missing.")]
    [InlineData("https://cloud.example.org", "http://cloud.example.org", "CloudAddress must be an https address")]
    [InlineData("https://cloud.example.org", "http://127.0.0.1:81")]
    [InlineData("LogRecipient\": \"", "DataFolder\": \"~/arena", "DataFolder must be the absolute path of a folder")]
    [InlineData("LogRecipient\": \"", "DataFolder\": \"/dev/null/arena", "DataFolder must be the absolute path of a folder")]
    [InlineData("LogRecipient\": \"", "DataFolder\": \"")]
    [InlineData("\"File", "\"Other", "FileHost is missing.", "FileFolder is missing.")]
    public void Each_fault_is_told_in_a_line_with_file_and_member(string right, string wrong, params string[] faults)
    {
        var path = Path.GetTempFileName();
        // Swaps the example's placeholders for other values, so that only the row's own change can
        // cause a fault. Rows therefore quote the text after this step, such as example.org;
        // putting SixteenCharacter back makes two members unfilled again.
        var filledIn = File.ReadAllText(ExampleFile()).Replace("example.com", "example.org").Replace("secret of", "Secret of")
            .Replace("SixteenCharacter", "EighteenCharacters").Replace("FourteenLetter", "Salt").Replace("of your own", "of mine");
        File.WriteAllText(path, filledIn.Replace(right, wrong));
        var lines = SettingsCheck.FindFaults(path);
        File.Delete(path);

        // The count is compared first, so an extra fault fails the test and the index below stays
        // within the expected ones.
        Assert.Equal(faults.Length, lines.Count);
        Assert.All(lines, (line, index) => Assert.StartsWith($"{path}: {faults[index]}", line));
    }

    /// <summary>
    /// Placeholders are collected into a single line that names the members, instead of one line
    /// for each.
    /// </summary>
    [Fact]
    public void The_unedited_example_is_refused_in_one_line() => Assert.Contains(
        "fill in CloudAddress, FileHost, ClientSecrets:corranterminalbyuserclient, ClientSecrets:corranterminalclient, "
        + "ClientSecrets:velkanclient, OfflinePassPhrase, CipherSalt, QrKey, ResetCodePassPhrase;",
        Assert.Single(SettingsCheck.FindFaults(ExampleFile())));

    [Fact]
    public void A_missing_file_is_told_in_one_line_unless_the_environment_has_settings_too()
    {
        Assert.EndsWith("settings.local.json is missing.", Assert.Single(SettingsCheck.FindFaults(path: null)));

        const string variable = "VORBELKANTIS_ARENAPORT";
        // The value has the letter O in place of a zero. One variable is enough to have the
        // members checked singly, so the missing file is then told through the members it leaves
        // out.
        Environment.SetEnvironmentVariable(variable, "27O12");
        try
        {
            var lines = SettingsCheck.FindFaults(path: null);
            Assert.Contains($"{variable}: ArenaPort must be a number from 1 to 65535.", lines);
            Assert.Contains(lines, line => line.EndsWith("settings.local.json (not found): CloudAddress is missing."));
        }
        finally
        {
            Environment.SetEnvironmentVariable(variable, null);
        }
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so the example is found three folders up
    /// whatever the working directory is.
    /// </summary>
    private static string ExampleFile([CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "../../../settings.example.json");
}
