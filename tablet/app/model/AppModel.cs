using System;
using System.Globalization;
using System.Security.Cryptography;
using Engine;
using Trevano;
using Trevano.Data;
using Trevano.Data.Serialization;
using Trevano.Utils;
using Vorbelkantis;

namespace Zorvex.CorranCustomer;

/// <summary>The settings of this tablet that survive a restart.</summary>
[JsonIgnore(nameof(IsChanged))]
public sealed class AppModel() : Config<AppModel, JSonSerializationPolicy>(FILE_NAME)
{
    public const string FILE_NAME = "model";

    /// <summary>Null until the application has read its settings.</summary>
    public static AppModel Instance => AppController.Instance.Model!;

    public int ClienDataVersion { get; set; }
    public CorranConnectionModel CorranConnection { get; set; } = null!;
    public bool ManualScoringEnabled { get; set; }
    public bool IsAutoLoginEnabled { get; set; }
    public bool IsViewModeEnabled { get; set; }
    public int DefaultDeckId { get; set; }
    public int? UtilityBoxId { get; set; }
    public string Code { get; set; } = null!;

    /// <summary>The arena that the connected server runs.</summary>
    [JsonIgnore]
    public CorranArena? Arena { get; set; }

    /// <summary>The four digits that let staff reset a player's PIN.</summary>
    [JsonIgnore]
    public string ResetCode
    {
        get => CryptUtils.DecryptStringAES(Code, DeploymentSettings.Current.ResetCodePassPhrase);
        set => Code = CryptUtils.EncryptStringAES(value, DeploymentSettings.Current.ResetCodePassPhrase);
    }

    [JsonIgnore]
    public bool IsConnectedToCorran => CorranConnection.IsOnline && Arena is not null;

    [JsonIgnore]
    public float ServerTime => (float)Clock.RealTime;

    /// <summary>Something that the file lacked was made anew as it was read.</summary>
    [JsonIgnore]
    public bool WasRepaired { get; private set; }

    /// <summary>A change counts for this run, but could not be written down.</summary>
    [JsonIgnore]
    public Signal SaveFailed { get; } = new();

    public void Init()
    {
        ClienDataVersion = AppConfig.AppModelVersion;
        CorranConnection = new CorranConnectionModel();
        ResetCode = NewResetCode();
        DefaultDeckId = 1;
        IsAutoLoginEnabled = true;
        IsViewModeEnabled = false;
    }

    public void Save() => Save(StorageType.Documents);

    /// <summary>A full disk is logged; it must not hurt the screen that changed a setting.</summary>
    public void TrySave()
    {
        try
        {
            Save();
        }
        catch (Exception exception)
        {
            Logger.LogException(AppLogChannel.Configs, exception, "The settings can not be saved");
            SaveFailed.Raise();
        }
    }

    /// <summary>A file without a connection or a readable code would leave staff no screen to mend it on.</summary>
    protected override void OnRestored()
    {
        base.OnRestored();
        if (ClienDataVersion != AppConfig.AppModelVersion)
            throw new FormatException($"The settings are of version {ClienDataVersion} instead of {AppConfig.AppModelVersion}");
        WasRepaired = CorranConnection is null;
        CorranConnection ??= new CorranConnectionModel();
        try
        {
            _ = ResetCode;
        }
        catch (Exception exception)
        {
            Logger.LogWarning(
                AppLogChannel.Configs, $"The saved reset code can not be read, a new one was made ({exception.GetType().Name})");
            ResetCode = NewResetCode();
            WasRepaired = true;
        }
    }

    private static string NewResetCode() => RandomNumberGenerator.GetInt32(10000).ToString("0000", CultureInfo.InvariantCulture);
}
