using System;
using System.Globalization;
using System.IO;
using System.Text;
using System.Threading.Tasks;
using Trevano;
using Trevano.Data;

namespace Zorvex.CorranCustomer;

/// <summary>The file that keeps the log of one run. It is written off the main thread, and never again once that has failed.</summary>
internal sealed class SessionLogFile(DateTime start)
{
    private readonly string _name = string.Create(CultureInfo.InvariantCulture, $"log{start:MM_dd_yyyy}__({start:HH_mm}).txt");
    private Task<bool> _lastSave = Task.FromResult(true);

    /// <summary>Tells whether the file holds this log now.</summary>
    public Task<bool> Save(string log) => _lastSave = _lastSave.ContinueWith(last => last.Result && Write(log), TaskScheduler.Default);

    private bool Write(string log)
    {
        try
        {
            var path = Path.Combine(ConfigHelper.GetPath(StorageType.Documents), _name);
            SafeFile.Write(path, file => file.Write(Encoding.UTF8.GetBytes(log)));
            Logger.Log(AppLogChannel.Configs, "Saving log " + path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogWarning(AppLogChannel.Configs, $"The log file can not be written: {exception.Message}");
            return false;
        }
    }
}
