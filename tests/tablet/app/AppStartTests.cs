/*
 * Starts the whole application against a settings file prepared by each test, then compares the
 * live AppModel with what is on disk. The usual order is to write the file or change Settings,
 * call StartApplication, change the model, and read it back through SavedModel or as raw JSON. The
 * tests cover which values are saved, which arena counts and is trusted, file rights, damaged
 * files and a disk that can't be written.
 */
using System;
using System.IO;
using System.Runtime.Versioning;
using System.Text.Json.Nodes;
using Engine;
using Trevano.Core;
using Trevano.Data;
using Trevano.UI.Diagnostics;
using Trevano.Utils;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;

namespace Vorbelkantis.Tests.App;

public sealed class AppStartTests : ScriptedTest
{
    private string ModelFile => Path.Combine(Folder, "model.json");

    /// <summary>
    /// Loads from disk at each use, so it shows what a next start would find and not the model in
    /// memory.
    /// </summary>
    private static AppModel SavedModel => AppModel.Load(StorageType.Documents, AppModel.FILE_NAME);

    [Fact]
    public void A_first_start_saves_exactly_the_settings_and_a_change_is_saved_at_once()
    {
        StartApplication();
        var saved = JsonNode.Parse(File.ReadAllText(ModelFile))!.AsObject();
        // The full list of names is compared, so any further property that gets saved fails here
        // until it is added on purpose.
        Assert.Equal(["ClienDataVersion", "Code", "CorranConnection", "DefaultDeckId", "IsAutoLoginEnabled", "IsViewModeEnabled",
            "ManualScoringEnabled", "UtilityBoxId"], Sorted(saved));
        Assert.Equal(["CorranIp", "CorranPort", "Id", "TrustedIps"], Sorted(saved["CorranConnection"]!.AsObject()));
        // The reset code may be on disk only in encrypted form; decrypting Code with the
        // configured pass phrase must give it back.
        Assert.DoesNotContain(AppModel.Instance.ResetCode, File.ReadAllText(ModelFile));
        Assert.Equal(AppModel.Instance.ResetCode,
            CryptUtils.DecryptStringAES(AppModel.Instance.Code, DeploymentSettings.Current.ResetCodePassPhrase));

        Settle();
        AppModel.Instance.UtilityBoxId = 12;
        AppModel.Instance.SetChangedAndCommit();
        // Read without another Settle, which proves that the commit itself writes the file.
        Assert.Equal(12, JsonNode.Parse(File.ReadAllText(ModelFile))!["UtilityBoxId"]!.GetValue<int>());
    }

    [Fact]
    public void The_arena_of_one_run_is_not_saved_and_takes_nothing_from_the_saved_one()
    {
        File.WriteAllText(ModelFile, """{"ClienDataVersion":5,"CorranConnection":{"CorranIp":"10.0.0.7","TrustedIps":["10.0.0.7"]}}""");
        // Has to be set before the start, where the arena of this run takes precedence over the
        // saved 10.0.0.7.
        Settings["FileHost"] = "http://127.0.0.1:9"; Settings["ArenaOfThisRun"] = "127.0.0.7";
        StartApplication();
        var model = AppModel.Instance;

        model.CorranConnection.Trust();
        model.CorranConnection.Choose("127.0.0.7");
        model.SetChangedAndCommit();
        var saved = SavedModel.CorranConnection;
        Assert.Equal(("127.0.0.7", "10.0.0.7", true), (model.CorranConnection.CorranIp, saved.CorranIp, saved.IsTrusted));

        // A different address is a choice by the operator and does replace the saved one.
        model.CorranConnection.Choose("127.0.0.8");
        model.SetChangedAndCommit();
        Assert.Equal(("127.0.0.8", "127.0.0.8"), (model.CorranConnection.CorranIp, SavedModel.CorranConnection.CorranIp));
    }

    [Theory]
    [InlineData(null, "192.168.0.11")]
    [InlineData("192.168.0.10", "192.168.0.11")] // connecting once more is no choice
    [InlineData("10.0.0.7", "10.0.0.7")]
    public void Corrected_settings_count_unless_the_operator_chose_another_arena(string? connectedTo, string expected)
    {
        StartApplication();
        if (connectedTo is not null) AppModel.Instance.CorranConnection.Choose(connectedTo);
        AppModel.Instance.Save();

        (Settings["ArenaAddress"], Settings["ArenaPort"]) = ("192.168.0.11", "27500");

        Assert.Equal((expected, 27500), (SavedModel.CorranConnection.CorranIp, SavedModel.CorranConnection.CorranPort));
    }

    [Theory]
    [InlineData("")]
    [InlineData(""","TrustedIps":["10.0.0.9","10.0.0.7"]""")]
    public void An_arena_that_was_chosen_before_a_sign_in_counted_for_one_stays_trusted(string trusted)
    {
        // With three dollar signs only triple braces insert a value, so the braces of the JSON can
        // stand as they are. The empty row gives a file without any list of trusted addresses.
        File.WriteAllText(ModelFile, $$$"""{"ClienDataVersion":5,"CorranConnection":{"CorranIp":"10.0.0.7"{{{trusted}}}}}""");
        StartApplication();
        var arena = AppModel.Instance.CorranConnection;
        foreach (var (ip, isTrusted) in new[] { ("10.0.0.7", true), ("10.0.0.66", false), ("192.168.0.10", true), ("10.0.0.7", true) })
        {
            arena.Choose(ip);
            AppModel.Instance.Save();
            Assert.Equal((ip, isTrusted, isTrusted), (arena.CorranIp, arena.IsTrusted, SavedModel.CorranConnection.IsTrusted));
        }
    }

    [Fact, UnsupportedOSPlatform("windows")]
    public void The_data_folder_and_its_files_are_the_owners_alone()
    {
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        // Opened to others first, so that the start has something to take away.
        File.SetUnixFileMode(Folder, owner | UnixFileMode.OtherRead | UnixFileMode.OtherExecute);
        Folders.PersistentData = Folder;

        StartApplication();

        // Masking out the owner's bits leaves those of group and others, which must all be zero:
        // 705 in octal would leave 005 and fail.
        Assert.All([Folder, ModelFile], path => Assert.Equal(UnixFileMode.None, File.GetUnixFileMode(path) & ~owner));
    }

    /// <summary>
    /// Ordinal order makes the comparison independent of the order in the file and of the machine's
    /// culture.
    /// </summary>
    private static string[] Sorted(JsonObject record)
    {
        var names = new string[record.Count];
        var i = 0;
        foreach (var (name, _) in record) names[i++] = name;
        Array.Sort(names, StringComparer.Ordinal);
        return names;
    }

    /// <summary>
    /// The files ask for deck 3, so deck 1 shows that the file was dropped for the defaults. That
    /// happens to version 4 too, although it is valid JSON, while an undecipherable Code costs only
    /// the code.
    /// </summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("not JSON", 1)]
    [InlineData("{\"ClienDataVersion\":4,\"DefaultDeckId\":3}", 1)]
    [InlineData("{\"ClienDataVersion\":5,\"DefaultDeckId\":3,\"IsChanged\":true}", 3)]
    [InlineData("{\"ClienDataVersion\":5,\"DefaultDeckId\":3,\"Code\":\"no cipher\"}", 3)]
    public void Any_settings_file_leads_to_a_working_model(string file, int deck)
    {
        if (deck == 1) Log.Expect("The saved settings can not be read");
        File.WriteAllText(ModelFile, file);
        StartApplication();
        Assert.Equal(deck, AppModel.Instance.DefaultDeckId);
        Assert.Equal(27012, AppModel.Instance.CorranConnection.CorranPort);
        Assert.Matches("^[0-9]{4}$", AppModel.Instance.ResetCode);
        // A code that had to be made anew must also be saved, or the next start would have
        // another.
        Assert.Equal(AppModel.Instance.ResetCode, SavedModel.ResetCode);
        var kept = Directory.GetFiles(Folder, "*.unreadable");
        // A dropped file is kept unchanged under another name; one that could be read leaves no
        // such copy.
        Assert.Equal(deck == 1 ? [file] : [], Array.ConvertAll(kept, File.ReadAllText));
    }

    [Fact]
    public void A_tablet_starts_without_its_shipped_files_and_on_a_full_disk()
    {
        Log.Expect("The settings can not be saved");
        Log.Expect("The shipped configuration");
        var shipped = Folders.Assets;
        Folders.Assets = Path.Combine(Folder, "assets");
        // The medals file is broken and the weapon file is missing; both must lead to an empty
        // configuration.
        File.WriteAllText(
            Path.Combine(Directory.CreateDirectory(Path.Combine(Folders.Assets, "Configs")).FullName, "game-medals-config.json"), "{");
        // A folder in the place of the model file makes each attempt to save fail, which stands in
        // for the full disk.
        Directory.CreateDirectory(ModelFile);
        try
        {
            StartApplication();
            Assert.Empty(AppConfig.GameMedalsConfig!.MedalTypeIdToSpecification);
            Assert.Empty(AppConfig.WeaponCategories!.Gun.Categories);
            Settle();
            AppModel.Instance.SetChangedAndCommit();
        }
        finally
        {
            // Assets is static, so without this the tests that follow would look for shipped files
            // in a temporary folder.
            Folders.Assets = shipped;
        }
    }

    /// <summary>
    /// Has no content because the command needs only an object that bears these attributes.
    /// </summary>
    [ShowAppFlow, ShowGlobalServerAddress]
    private sealed class Watched;

    [Fact]
    public void Labels_for_developers_tell_the_flow_and_the_cloud()
    {
        StartApplication();
        GlobalServerConfig.Instance.UpdateServerEndpoint("http://127.0.0.1:81/api/");
        Command.Execute<DiagnosticCommand>(new Watched());
        Settle();
        Assert.True(Shows("MainFlow - 0") && Shows("127.0.0.1:81/api"));
    }
}
