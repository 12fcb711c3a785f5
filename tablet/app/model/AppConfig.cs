/*
 * Gathers constants, values of the deployment settings and two replaceable configurations in one
 * static place. Addresses are looked up in the current settings at each access, while version and
 * build date are read once, by the static constructor.
 */
using System;
using Trevano;
using Trevano.Core;
using Vorbelkantis;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer;

/// <summary>Constants of the application and its shipped configurations.</summary>
public static class AppConfig
{
    public const string ProjectName = "Vorbelkantis";
    public const int AppModelVersion = 5;
    public const int CorranProtocolVersion = CorranClientAdapter.ProtocolVersion;
    public const int CountSecondsToRedirectWhenInactive = 8;

    static AppConfig()
    {
        // An exception that left a static constructor would make the properties unusable for the
        // rest of the run. If only the build date fails, the version is already set and the date
        // stays null.
        try
        {
            AppFullVersion = AppVersionService.GetFullVersion();
            AppBuildDate = AppVersionService.GetBuildDate();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
        // A reset empties only the two configurations, so their readers must expect null.
        Statics.OnReset(() => (GameMedalsConfig, WeaponCategories) = (null, null));
    }

    public static string CorranIp => DeploymentSettings.Current.ArenaAddress;
    public static int CorranPort => DeploymentSettings.Current.ArenaPort;
    public static string GlobalServerAddressFileUrl => DeploymentSettings.Current.FileUrl("/endpoint/corran-terminal_6.1.txt");
    public static string CompatibleVersionFileUrl =>
        DeploymentSettings.Current.FileUrl("/resources/static/corran-terminal/corran-terminal-version.txt");
    public static string? AppFullVersion { get; }
    public static string? AppBuildDate { get; }
    public static GameMedalsConfig? GameMedalsConfig { get; set; }
    public static WeaponCategoriesConfig? WeaponCategories { get; set; }
}
