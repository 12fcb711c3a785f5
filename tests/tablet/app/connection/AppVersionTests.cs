/*
 * Checks how application versions are compared, that the built version matches the project file,
 * and what the start of a visit does with the cloud's answer about the oldest version allowed.
 * VersionHost plays the file host and the cloud, replying with the status and text that a test has
 * set. The compatibility command then either finishes by itself or waits for its alert to be
 * confirmed.
 */
using System.IO;
using System.Linq;
using System.Net;
using System.Runtime.CompilerServices;
using System.Text;
using System.Threading.Tasks;
using System.Xml.Linq;
using Engine;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

public sealed class AppVersionTests : ScriptedTest
{
    private const string Unknown = "Application compatible version is unknown.";

    private readonly VersionHost _host;

    public AppVersionTests() => _host = Driver.Keep(new VersionHost());

    private sealed class VersionHost : LocalWebHost
    {
        public int Status { get; set; } = 200;
        public string Text { get; set; } = "";

        protected override Task Answer(HttpListenerContext call)
        {
            call.Response.StatusCode = Status;
            call.Response.Close(Encoding.UTF8.GetBytes(Text), willBlock: true);
            return Task.CompletedTask;
        }
    }

    [Theory]
    [InlineData("6.1.40", "6.1.9", 1)]
    [InlineData("6.1", "6.1.0", 0)]
    [InlineData("6.1", "6.1.1", -1)]
    [InlineData("6.1.0.0", "6.1", 0)]
    [InlineData("6.2 beta", "6.1.99", 1)]
    public void Versions_compare_by_their_numbers(string version, string other, int order)
    {
        Assert.Equal(order, AppVersionService.CompareAppVersions(version, other));
        // Swapping the arguments must turn the sign, so each row covers both directions.
        Assert.Equal(-order, AppVersionService.CompareAppVersions(other, version));
    }

    [Fact]
    public void The_own_version_stands_in_the_sources_and_needs_no_history()
    {
        var project = XElement.Load(ProjectFile()).Elements("PropertyGroup");
        // Single demands exactly one BuildVersion and one BuildNumber across the property groups.
        Assert.Equal($"{project.Elements("BuildVersion").Single().Value}.{project.Elements("BuildNumber").Single().Value}",
            AppConfig.AppFullVersion);

        // The base path includes the source file's name, so the first of the five steps up only
        // removes that name.
        static string ProjectFile([CallerFilePath] string here = "") => Path.GetFullPath("../../../../../tablet/Tablet.csproj", here);
    }

    /// <summary>Only an application that is known to be outdated is stopped; without an answer the next visitor asks again.</summary>
    [Theory]
    [InlineData(200, "{0}\n", true, true, false)]
    [InlineData(200, "1.0", true, true, false)]
    [InlineData(200, "{0}.1", false, false, false)]
    [InlineData(200, "\uFEFF{0}.1 beta\r\n", false, false, false)]
    [InlineData(200, "<html><h1>Welcome to hotspot 7</h1></html>", true, false, true)]
    [InlineData(200, "", true, false, true)]
    [InlineData(200, "none", true, false, true)]
    [InlineData(500, "", true, false, true)]
    [InlineData(504, "", true, false, false)]
    public void The_cloud_says_how_old_the_application_may_be(int status, string text, bool mayGoOn, bool isChecked, bool isAsked)
    {
        StartApplication();
        // Set after the start, so the application is already running when it first meets this
        // host. In the rows {0} becomes the application's own version: with ".1" added the
        // demanded version is newer, and the application is stopped.
        Settings["FileHost"] = Settings["CloudAddress"] = _host.Address;
        (_host.Status, _host.Text) = (status, string.Format(text, AppConfig.AppFullVersion));

        var check = Command.ExecuteOn<CheckAppVersionCompatibility>(SceneObject.OnStage("sign-in"));
        // An unreadable answer or status 500 brings up the alert, and the command stays unfinished
        // until OK. Status 504 passes without asking but leaves the version unchecked.
        Await(() => check.IsFinishing || Shows(Unknown));
        Assert.Equal(isAsked, !check.IsFinishing);
        if (isAsked) Tap("OK");

        // The middle value differs where the visitor may go on without a usable answer: the check
        // then remains open for the next one.
        Assert.Equal((mayGoOn, isChecked, mayGoOn),
            (check.FinishedWithSuccess, AppController.Instance.IsAppVersionWasChecked, AppController.Instance.IsReady));
    }
}
