using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;

namespace Vorbelkantis.Tests;

/// <summary>Starts the practice servers as programs of their own.</summary>
internal static class PracticeProgram
{
    private static readonly Dictionary<string, Process> Spares = [];

    /// <summary>The secrets that servers and tablets of this run share.</summary>
    public static string SettingsFile { get; } = WriteSettings();

    /// <summary>A fresh server on a free port. The next one starts already; if nobody takes it, it ends with this process.</summary>
    public static Process StartServer(string arguments)
    {
        string[] all = [.. arguments.Split(' '), "--port", "0", "--settings", SettingsFile, "--until-stdin-closes"];
        var server = Spares.GetValueOrDefault(arguments) ?? Start(all);
        Spares[arguments] = Start(all);
        return server;
    }

    /// <summary>Fills a folder with the codes and cards that the practice cloud knows.</summary>
    public static void WritePictures(string folder)
    {
        using var writing = Start("pictures", folder, SettingsFile);
        writing.WaitForExit();
    }

    private static string WriteSettings()
    {
        var file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        using var writing = Start("settings", file);
        writing.WaitForExit();
        AppDomain.CurrentDomain.ProcessExit += (_, _) => File.Delete(file);
        return file;
    }

    private static Process Start(params string[] arguments)
    {
        // this test's own folder is tests/tablet/bin/CONFIGURATION/FRAMEWORK
        var here = AppContext.BaseDirectory.TrimEnd(Path.DirectorySeparatorChar);
        var build = Path.GetRelativePath(Path.Combine(here, "../.."), here);
        var program = Path.GetFullPath(Path.Combine(here, "../../../../../practice/bin", build, "practice.dll"));
        var process = Process.Start(new ProcessStartInfo("dotnet", [program, .. arguments])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // its log would drown that of the tests
        process.BeginErrorReadLine();
        return process;
    }
}
