namespace Engine.UI;

/// <summary>Remembers the newest event system of a stage until the tree changes, as it is asked for in every frame.</summary>
internal sealed class EventSystems(Stage stage)
{
    private EventSystem? _newest;
    private int _version = -1;

    public EventSystem? Newest
    {
        get
        {
            if (_version == stage.TreeVersion) return _newest;
            _version = stage.TreeVersion;
            _newest = null;
            foreach (var root in stage.RootList) Search(root);
            return _newest;
        }
    }

    private void Search(SceneObject item)
    {
        if (item.Get<EventSystem>() is { } found) _newest = found;
        foreach (var child in item.ChildList) Search(child);
    }
}
