namespace Trevano.Data;

/// <summary>Where a configuration file lies: among the user's data or among the shipped files.</summary>
public enum StorageType
{
    Documents,
    StreamingAssets,
}
