using System;
using System.Diagnostics;
using System.IO;

namespace Tablet.Tests;

/// <summary>Starts the practice servers as programs of their own.</summary>
internal static class PracticeProgram
{
    public static Process Start(params string[] arguments)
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
