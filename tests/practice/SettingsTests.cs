/*
 * Writes new settings to a temporary file, reads them back and checks that a second write to the
 * same path throws.
 */
using System.IO;
using Xunit;

namespace Practice.Tests;

public sealed class SettingsTests
{
    private readonly string _path = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());

    [Fact]
    public void A_fresh_file_reads_back_and_is_never_replaced()
    {
        try
        {
            var fresh = Settings.Fresh();
            fresh.Write(_path);

            var read = Settings.Read(_path);
            Assert.Equal(fresh.ClientSecrets, read.ClientSecrets);
            // The secrets are compared above by content and swapped in here, so this equality
            // covers the remaining members.
            Assert.Equal(fresh with { ClientSecrets = read.ClientSecrets }, read);
            Assert.All(read.ClientSecrets.Values, secret => Assert.Equal(60, secret.Length));
            Assert.Throws<IOException>(() => Settings.Fresh().Write(_path));
        }
        finally
        {
            // Delete accepts a missing file, so a failed Write keeps its own exception.
            File.Delete(_path);
        }
    }
}
