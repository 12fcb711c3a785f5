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
        const string variable = "VORBELKANTIS_CLIENTSECRETS__ADMINCLIENT";
        Environment.SetEnvironmentVariable(variable, "from the environment");
        try
        {
            var settings = DeploymentSettings.Read(ExampleFile());

            foreach (var property in typeof(DeploymentSettings).GetProperties(BindingFlags.Public | BindingFlags.Instance))
                Assert.NotNull(property.GetValue(settings));
            Assert.Equal(27012, settings.ArenaPort);
            Assert.Equal("https://files.example.com/tablet/endpoint/a.txt", settings.FileUrl("/endpoint/a.txt"));
            Assert.Equal("from the environment", settings.ClientSecret("adminclient"));
            Assert.NotEmpty(settings.ClientSecret("velkanclient"));
            Assert.Contains("unknownclient", Assert.Throws<InvalidOperationException>(() => settings.ClientSecret("unknownclient")).Message);
        }
        finally
        {
            Environment.SetEnvironmentVariable(variable, null);
        }
    }

    private static string ExampleFile([CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "../../../settings.example.json");
}
