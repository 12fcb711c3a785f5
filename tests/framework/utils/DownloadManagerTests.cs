/*
 * Runs the download manager against a temporary folder that plays the server through file URLs,
 * with the cache placed in a subfolder of it. A picture type and its command are registered with
 * the manager, and the handlers of its events and of the file's own write to one list, which shows
 * how often and in which order a file was reported. Loads advance with the frames, so the Load
 * helper runs frames until the list holds an outcome for the name.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Threading;
using Engine;
using Trevano.Utils;
using Xunit;

namespace Utils;

public sealed class DownloadManagerTests : StageTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly List<string> _calls = [];

    private class Picture : DynamicImage
    {
        public override void Load(WebFetch request)
        {
            // Stands for a file that arrives but cannot be read, a different failure from one that
            // is missing.
            if (FileName == "odd")
                throw new InvalidDataException("odd content");
            base.Load(request);
        }
    }

    private class PictureCommand : DownloadManagerCommand
    {
        /// <summary>
        /// Static because the manager creates the command from its registered type, leaving the
        /// test no instance to configure. The query in the address below is there to check that it
        /// does not reach the log.
        /// </summary>
        public static string Folder = "";
        protected override void Download() => StartRoutine(LoadURL($"file://{Folder}/{File.FileName}?key=secret"));
    }

    public DownloadManagerTests()
    {
        Folders.PersistentData = Path.Combine(_folder, "data");
        PictureCommand.Folder = _folder;
        DownloadManager.Instance.RegisterType<Picture, PictureCommand>();
        DownloadManager.Complete += file => _calls.Add($"{file.FileName} complete");
        DownloadManager.Fault += file => _calls.Add($"{file.FileName} fault");
    }

    public override void Dispose()
    {
        // The stage is taken down first, and the folder it may still use is deleted after that.
        base.Dispose();
        Directory.Delete(_folder, true);
    }

    private Picture Load(string name)
    {
        var file = new Picture { FileName = name };
        file.Updated += f => _calls.Add($"{name} {f.IsLoaded}");
        var known = (Picture)DownloadManager.Instance.Download(file);
        // Gives up silently after 1000 rounds, leaving the failure to the caller's assertions. For
        // a name already in the list the loop does not run at all, so a second load of it advances
        // no frame.
        for (var i = 0; i < 1000 && !_calls.Exists(call => call == $"{name} complete" || call == $"{name} fault"); i++)
        {
            Driver.Frames();
            Thread.Sleep(1);
        }

        // This is the manager's instance, which for a known name is the earlier file and not the
        // one just created.
        return known;
    }

    [Fact]
    public void A_file_is_fetched_once_and_kept()
    {
        File.WriteAllBytes(Path.Combine(_folder, "a.png"), new Texture(3, 2).EncodePng());
        var file = Load("a.png");
        Assert.Equal((3, true), (file.Texture!.Width, file.IsSupported));
        Assert.True(File.Exists(Path.Combine(_folder, "data", "DownloadCache", "a.png")));
        Assert.Same(file, Load("a.png"));
        // The second load adds nothing, not even an Updated call for its own new object.
        Assert.Equal(["a.png True", "a.png complete"], _calls);

        // b.png is written to the cache alone, so a width of 5 can only come from there. The cache
        // folder exists by now because the first download created it.
        File.WriteAllBytes(Path.Combine(_folder, "data", "DownloadCache", "b.png"), new Texture(5, 5).EncodePng());
        Assert.Equal(5, Load("b.png").Texture!.Width);
    }

    [Fact]
    public void A_failure_is_told_and_not_tried_again()
    {
        var file = Load("missing");
        Assert.Same(file, Load("missing"));
        // Two loads, one report: the failure is remembered and the same file is handed back.
        Assert.Equal(["missing False", "missing fault"], _calls);
        Assert.True(HasRecord("Unable to load url file://"));
        Assert.False(HasRecord("secret"));

        File.WriteAllText(Path.Combine(_folder, "odd"), "");
        Load("odd");
        // The first two entries belong to "missing".
        Assert.Equal(["odd False", "odd fault"], _calls[2..]);
    }

    /// <summary>
    /// A name becomes part of a path in the cache, so one that climbs out, is rooted or is a bare
    /// ".." is refused by the Download call itself.
    /// </summary>
    [Theory]
    [InlineData("../model")]
    [InlineData("/etc/passwd")]
    [InlineData("..")]
    public void Only_plain_names_are_taken(string name) =>
        Assert.Throws<ArgumentException>(() => DownloadManager.Instance.Download(new Picture { FileName = name }));
}
