/*
 * Sends standard error to the Linux device /dev/full, where each write fails for want of space,
 * and passes if Log.ToConsole still returns normally. Console.Error is shared by the process, so
 * the finally block restores it.
 */
using System;
using System.IO;
using Xunit;

namespace Engine.Tests;

public sealed class LogTests
{
    [Fact]
    public void The_program_goes_on_when_its_log_can_not_be_written()
    {
        var usual = Console.Error;
        using var full = new FileStream("/dev/full", FileMode.Open, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
        Console.SetError(new StreamWriter(full) { AutoFlush = true });
        try
        {
            Log.ToConsole(new LogEntry(LogKind.Warning, "The disk is full", null, DateTime.UtcNow));
        }
        finally
        {
            Console.SetError(usual);
        }
    }
}
