/*
 * Checks that configs, domain objects, property lists and the build version survive being written
 * to files and read back. The constructor points the persistent and asset folders into a temporary
 * directory, and Dispose removes it again. Settings is a generic config whose sealed subclasses
 * differ in their serialization policy, so Keeps can put JSON, XML and encrypted JSON through the
 * same save, load and compare steps. Further tests damage, lock or withhold the file and then look
 * at what is left on disk.
 */
using System;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.Json;
using Engine;
using Trevano.Core;
using Trevano.Data;
using Trevano.Data.Serialization;
using Trevano.Utils;
using Trevano.Version;
using Xunit;

namespace Data;

public class ConfigTests : FrameworkTest
{
    /// <summary>
    /// xUnit makes a new instance per test case, so the file name settings.json can be reused
    /// without one case finding the file of another.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>
    /// Neither folder is created here. Keeps relies on that when it asserts that the assets folder
    /// does not exist, and tests that write a file by hand must create its directory first.
    /// </summary>
    public ConfigTests()
    {
        Folders.PersistentData = Path.Combine(_folder, "documents");
        Folders.Assets = Path.Combine(_folder, "assets");
    }

    public override void Dispose()
    {
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    /// <summary>
    /// The type parameter refers back to the subclass so that the inherited static Load can return
    /// the concrete class. The name given to the base becomes the file name, and the policy decides
    /// the extension.
    /// </summary>
    public class Settings<TConfig, TPolicy>() : Config<TConfig, TPolicy>("settings")
        where TConfig : Settings<TConfig, TPolicy>, new()
        where TPolicy : SerializationPolicy, new()
    {
        public string Address = "default";
        public SerializableDictionary<DayOfWeek, int> Games = [];
        /// <summary>
        /// Set by OnRestored alone, so a true value on a loaded object proves that Load ran the
        /// callback.
        /// </summary>
        internal bool IsRestored;

        protected override void OnRestored() => IsRestored = true;
    }

    public sealed class JsonSettings : Settings<JsonSettings, JSonSerializationPolicy>;

    public sealed class XmlSettings : Settings<XmlSettings, XmlSerializationPolicy>;

    public sealed class SecretSettings : Settings<SecretSettings, EncryptedJSonSerializationPolicy>;

    [Fact]
    public void Json_settings_are_kept() => Keeps<JsonSettings, JSonSerializationPolicy>("settings.json");

    [Fact]
    public void Xml_settings_are_kept() => Keeps<XmlSettings, XmlSerializationPolicy>("settings.xml");

    [Fact]
    public void Secret_settings_are_kept_and_not_readable_by_eye()
    {
        // The key is static, so the missing key has to be tested before one is assigned; after
        // that assignment Save no longer throws.
        CryptUtils.Salt = "abcdefghij1234";
        Assert.Throws<ArgumentNullException>("sharedSecret", () => new SecretSettings().Save(StorageType.Documents));
        EncryptedJSonSerializationPolicy.Key = "key";
        Keeps<SecretSettings, EncryptedJSonSerializationPolicy>("settings.json");
        // Plain JSON would begin with a brace, so this prefix shows that the text on disk was
        // transformed.
        Assert.StartsWith("EAAAA", File.ReadAllText(PathOf("settings.json")));
    }

    private void Keeps<TConfig, TPolicy>(string file)
        where TConfig : Settings<TConfig, TPolicy>, new()
        where TPolicy : SerializationPolicy, new()
    {
        // The accented letter makes the round trip depend on encoding and escaping, and the enum
        // key makes it depend on how dictionaries are stored.
        var settings = new TConfig { Address = "10.0.0.é", Games = { [DayOfWeek.Friday] = 2 } };
        settings.Save(StorageType.Documents);
        // A save to streaming assets is expected to write nothing here: the assertions below find
        // one file in the persistent folder and no assets folder.
        settings.Save(StorageType.StreamingAssets, "other");

        Assert.Equal([PathOf(file)], Directory.GetFiles(Folders.PersistentData));
        Assert.False(Directory.Exists(Folders.Assets));
        Assert.True(Config<TConfig, TPolicy>.IsExists(StorageType.Documents, "settings"));
        var loaded = Config<TConfig, TPolicy>.Load(StorageType.Documents, "settings");
        Assert.Equal(("10.0.0.é", 2, true), (loaded.Address, loaded.Games[DayOfWeek.Friday], loaded.IsRestored));
        Assert.Contains(Records, record => record.Record == "[Configs]: Saving config " + PathOf(file));
    }

    [Fact]
    public void Settings_from_a_stream_belong_to_the_path_they_stand_for()
    {
        // Saving does not create this folder, as Keeps shows, so it has to exist beforehand.
        Directory.CreateDirectory(Path.Combine(Folders.Assets, "Configs"));
        var bytes = new MemoryStream(Encoding.UTF8.GetBytes("""{"Address":"a"}"""));
        var settings = JsonSettings.Load(StorageType.StreamingAssets, "medals", bytes);
        // The object remembers the place given to Load, so the file appears as medals.json under
        // the assets although Documents is passed here.
        settings.Save(StorageType.Documents);
        Assert.True(File.Exists(Path.Combine(Folders.Assets, "Configs", "medals.json")));
    }

    /// <summary>
    /// The contents are an empty file, a bare null, JSON cut off inside a string, and markup of
    /// another format. In each case loading must throw, and the old bytes must remain in a file
    /// ending in .unreadable after a new save takes the name.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{\"Address\":\"a")]
    [InlineData("<settings/>")]
    public void An_unreadable_file_fails_and_outlives_its_replacement(string content)
    {
        Directory.CreateDirectory(Folders.PersistentData);
        File.WriteAllText(PathOf("settings.json"), content);

        Assert.ThrowsAny<Exception>(() => JsonSettings.Load(StorageType.Documents, "settings"));
        new JsonSettings().Save(StorageType.Documents);

        Assert.Equal("default", JsonSettings.Load(StorageType.Documents, "settings").Address);
        var kept = Assert.Single(Directory.GetFiles(Folders.PersistentData, "*.unreadable"));
        Assert.Equal(content, File.ReadAllText(kept));
        // Exactly one line is printed over the failed load, the save and the second load, and it
        // names the kept file.
        Assert.Contains(kept, Assert.Single(Printed).Text);
    }

    [Fact]
    public void A_file_that_can_not_be_opened_outlives_its_replacement()
    {
        new JsonSettings { Address = "old" }.Save(StorageType.Documents);
        // FileShare.None makes the second open fail. The stream is closed before the next save,
        // which can then replace the file; the old text is still kept because it was never read.
        using (new FileStream(PathOf("settings.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.Throws<IOException>(() => JsonSettings.Load(StorageType.Documents, "settings"));
        new JsonSettings().Save(StorageType.Documents);
        Assert.Contains("old", File.ReadAllText(Assert.Single(Directory.GetFiles(Folders.PersistentData, "*.unreadable"))));
    }

    [Fact]
    public void A_missing_file_is_reported_as_missing() =>
        Assert.Throws<FileNotFoundException>(() => JsonSettings.Load(StorageType.Documents, "settings"));

    /// <summary>
    /// NaN has no JSON number form, so saving throws. The name equals that of JsonSettings, which
    /// aims both classes at the same file.
    /// </summary>
    private sealed class Unwritable() : Config<Unwritable, JSonSerializationPolicy>("settings")
    {
        public double Share = double.NaN;
    }

    [Fact]
    public void A_failed_save_leaves_the_old_file()
    {
        new JsonSettings { Address = "old" }.Save(StorageType.Documents);
        Assert.Throws<JsonException>(() => new Unwritable().Save(StorageType.Documents));
        Assert.Equal("old", JsonSettings.Load(StorageType.Documents, "settings").Address);
        // A single file means that the failed save left no partial or temporary one beside the
        // old.
        Assert.Single(Directory.GetFiles(Folders.PersistentData));
    }

    private sealed class Player : DomainObject
    {
        public int Score;
    }

    private sealed class Players(string folder) : DataMapper<Player, JSonSerializationPolicy>
    {
        protected override string BuildFolderPath(string objectId) => folder;
    }

    [Fact]
    public void Domain_objects_have_a_file_each()
    {
        var players = new Players(Path.Combine(_folder, "players"));
        // The id a.b is stored in a.json, so the part after the dot does not reach the file name,
        // yet loading by the full id finds it.
        players.Save(new Player { Id = "a.b", Score = 5 });
        Assert.Equal(5, players.LoadById("a.b")!.Score);
        Assert.True(File.Exists(Path.Combine(_folder, "players", "a.json")));
        Assert.Throws<ArgumentException>(() => players.LoadById("../settings"));
    }

    [Fact]
    public void Properties_are_lines_of_key_and_value()
    {
        var path = Path.Combine(_folder, "app.txt");
        // Keys and values are trimmed, the first equals sign splits, and a matching pair of quotes
        // is removed: a=b=c gives b=c, while "x' stays whole. The first of two equal keys wins, #
        // starts an ordinary key, and a line without an equals sign gives null.
        File.WriteAllText(path, "title = 'a b' \r\na=b=c\n#k=v\n  #k=v\nsame=1\nsame=2\nodd=\"x'\nquote='\n=v\n\nnone\nempty=");
        var properties = new Properties(path);
        Assert.Equal(
            ["a b", "b=c", "v", "1", "\"x'", "'", "v", null],
            new[] { "title", "a", "#k", "same", "odd", "quote", "", "none" }.Select(properties.get));

        // Setting null removes the key, so a is missing from the saved lines.
        properties.set("a", null);
        properties.set("n", 5);
        // A line break in a value would be read back as a second property, m, so it is refused and
        // n keeps 5.
        Assert.Throws<ArgumentException>(() => properties.set("n", "5\nm=6"));
        properties.Save();
        Assert.Equal(["title=a b", "#k=v", "same=1", "odd=\"x'", "quote='", "=v", "n=5"], File.ReadAllLines(path));
    }

    [Fact]
    public void A_build_tells_its_version()
    {
        var version = new AppVersion();
        Assert.Equal(("0.0", "Unknown"), (version.VersionNumber, version.BuildDate));

        File.WriteAllText(AppVersion.FilePath, "version.prefix=2.1\nbuild.number=57\nbuild.date=today");
        version.reload();
        Assert.Equal(("2.1.57", "today"), (version.VersionNumber, version.BuildDate));
        // The defaults asserted at the start need this file to be absent, so it must not outlast
        // the test.
        File.Delete(AppVersion.FilePath);
    }

    private string PathOf(string file) => Path.Combine(Folders.PersistentData, file);
}
