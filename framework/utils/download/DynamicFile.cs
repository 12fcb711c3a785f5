using Engine;

namespace Trevano.Utils;

/// <summary>A file that arrives later.</summary>
public abstract class DynamicFile
{
    private bool _loaded;

    public delegate void UpdatedEventDelegate(DynamicFile file);

    /// <summary>The file has arrived or failed, see <see cref="IsLoaded"/>.</summary>
    public event UpdatedEventDelegate? Updated;

    /// <summary>Its plain name in the cache folder.</summary>
    public string FileName { get; set; } = "";

    public string Path { get; internal set; } = "";

    public bool IsLoaded
    {
        get => _loaded;
        set
        {
            _loaded = value;
            Updated?.Invoke(this);
        }
    }

    /// <summary>Takes in what a finished request has brought.</summary>
    public abstract void Load(WebFetch request);
}
