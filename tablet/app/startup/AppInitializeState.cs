/*
 * Prepares what the later states rely on. OnStart sets up logging and device options, loads or
 * creates the settings model, hands it to the controller together with a new cache, and starts a
 * routine that reads two shipped configurations. The state finishes only when that routine has
 * stored both in AppConfig.
 */
using System;
using System.Collections;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Data;
using Trevano.Data.Serialization;
using Trevano.UI.Diagnostics;
using Trevano.Utils;
using Vorbelkantis;

namespace Zorvex.CorranCustomer;

/// <summary>Brings up logging, the saved settings, the caches and the shipped configurations.</summary>
public sealed class AppInitializeState : AppState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Comes first because the steps after it write to the log, such as LoadModel when reading
        // fails.
        InitLog();
        Controller.StateMachine.Execute<DiagnosticCommand>(this);
        Host.Stage!.Input.MultiTouch = false;
        Device.ScreenSleep.Allowed = false;
        Logger.LogFormat(AppLogChannel.General, "ZVX {0} version: '{1}' at {2}",
            AppConfig.ProjectName, AppConfig.AppFullVersion, AppConfig.AppBuildDate);
        CryptUtils.Salt = DeploymentSettings.Current.CipherSalt;
        InitModel();
        InitCache();
        StartRoutine(LoadStreamedConfig());
    }

    private static void InitLog()
    {
        Logger.Header = AppConfig.ProjectName + " ";
        Logger.IsUseTimeFormat = true;
        Logger.RegisterChannel(AppLogChannel.Exceptions);
        Logger.RegisterChannel(AppLogChannel.General);
    }

    private static void InitModel()
    {
        // Null stands for a missing file as well as an unreadable one. Either way a fresh model is
        // initialised and saved, which replaces an unreadable file.
        var model = LoadModel();
        if (model is null)
        {
            model = new AppModel();
            model.Init();
            model.TrySave();
        }
        // Saved before the arena of this run is applied, so that override is not part of this
        // save.
        if (model.WasRepaired) model.TrySave();
        if (DeploymentSettings.Current.ArenaOfThisRun is { Length: > 0 } arena) model.CorranConnection.UseForThisRun(arena);
        Controller.ApplyModel(model);
    }

    private static void InitCache() => Controller.SetCache(new AppCache());

    private static AppModel? LoadModel()
    {
        // A first start without a file is normal and is not logged.
        if (!AppModel.IsExists(StorageType.Documents, AppModel.FILE_NAME)) return null;
        try
        {
            return AppModel.Load(StorageType.Documents, AppModel.FILE_NAME);
        }
        catch (Exception exception)
        {
            Logger.LogException(AppLogChannel.Configs, exception, "The saved settings can not be read");
            return null;
        }
    }

    private IEnumerator LoadStreamedConfig()
    {
        var medals = ReadStreamedConfig<GameMedalsConfig>(GameMedalsConfig.FILE_NAME);
        var weapons = ReadStreamedConfig<WeaponCategoriesConfig>(WeaponCategoriesConfig.FILE_NAME);
        // Both files are read at the same time off the main thread. Waiting for them here keeps
        // Result from blocking.
        yield return Task.WhenAll(medals, weapons);
        AppConfig.GameMedalsConfig = medals.Result;
        AppConfig.WeaponCategories = weapons.Result;
        // Must follow the assignments, since the next state may start as soon as this one
        // finishes.
        FinishCommand(true);
    }

    /// <summary>A shipped file that is missing or damaged must not keep the tablet from starting.</summary>
    private static Task<T> ReadStreamedConfig<T>(string name) where T : Config<T, JSonSerializationPolicy>, new() => Task.Run(() =>
    {
        // Each file has its own catch, so a damaged one falls back to a default object while the
        // other is still used.
        try
        {
            return Config<T, JSonSerializationPolicy>.Load(StorageType.StreamingAssets, name);
        }
        catch (Exception exception)
        {
            Logger.LogException(AppLogChannel.Configs, exception, "The shipped configuration '{0}' can not be read", name);
            return new T();
        }
    });
}
