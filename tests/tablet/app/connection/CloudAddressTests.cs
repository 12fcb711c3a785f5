/*
 * Checks which cloud address the application ends up with when the settings, the endpoint file on
 * the file host and the saved configuration disagree. One test goes through a whole start, the
 * other changes the settings under a saved configuration and loads it again.
 */
using System;
using System.IO;
using Xunit;
using Zorvex.CorranCustomer.GlobalServer;

namespace Vorbelkantis.Tests.App;

public sealed class CloudAddressTests : ScriptedTest
{
    /// <summary>Whatever the file host says, the tablet starts and keeps an address that works.</summary>
    [Theory]
    [InlineData("https://new.example.com", true, "https://new.example.com")]
    [InlineData("https://new.example.com", false, "https://new.example.com")]
    [InlineData("<html>Not found</html>", true, "https://cloud.example.com")]
    [InlineData("\uFEFFhttps://new.example.com", true, "https://new.example.com")]
    [InlineData("https://new.example.com/\u0001", true, "https://cloud.example.com")]
    [InlineData(null, true, "https://cloud.example.com")]
    public void The_start_goes_on_with_a_working_address(string? file, bool canSave, string expected)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Folder, "host/tablet/endpoint"));
        if (file is not null) File.WriteAllText(Path.Combine(folder.FullName, "corran-terminal_6.1.txt"), file);
        // A folder with the configuration's file name makes saving fail; the new address must
        // still count for the running application.
        if (!canSave) Directory.CreateDirectory(Path.Combine(Folder, GlobalServerConfig.FILE_NAME + ".xml"));
        Settings["CloudAddress"] = "https://cloud.example.com";
        // A file address lets a local folder play the file host. A null row leaves the endpoint
        // file out, so the address from the settings stays.
        Settings["FileHost"] = new Uri(Path.Combine(Folder, "host")).AbsoluteUri;

        StartApplication();
        Assert.Equal(expected, GlobalServerConfig.Instance.ServicesEndpoint);
    }

    /// <summary>
    /// An endpoint equal to the old setting is no choice of another cloud, so the second row
    /// follows the correction. Only the third row, with a different address, keeps its own.
    /// </summary>
    [Theory]
    [InlineData(null, "https://corrected.example.com")]
    [InlineData("https://wrong.example.com", "https://corrected.example.com")]
    [InlineData("https://new.example.com", "https://new.example.com")]
    public void Corrected_settings_count_unless_the_endpoint_file_chose_another_cloud(string? chosen, string expected)
    {
        Settings["CloudAddress"] = "https://wrong.example.com";
        // Read while the wrong address is still set, so that the configuration starts from it.
        var config = GlobalServerConfig.Instance;
        if (chosen is not null) config.UpdateServerEndpoint(chosen);

        Settings["CloudAddress"] = "https://corrected.example.com";

        // Loads from storage instead of using the instance above, as a later start would.
        Assert.Equal(expected, GlobalServerConfig.Load(GlobalServerConfig.STORAGE, GlobalServerConfig.FILE_NAME).ServicesEndpoint);
    }
}
