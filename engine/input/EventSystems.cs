namespace Engine.UI;

/// <summary>Remembers the newest event systems of a stage until the tree changes, as they are asked for in every frame.</summary>
internal sealed class EventSystems(Stage stage)
{
    private EventSystem? _ofScreen, _modal;
    private int _version = -1;

    /// <summary>The one that gets the input: a dialog's, even when a screen was loaded below it since.</summary>
    public EventSystem? Current
    {
        get
        {
            Update();
            return _modal ?? _ofScreen;
        }
    }

    public EventSystem? OfScreen
    {
        get
        {
            Update();
            return _ofScreen;
        }
    }

    private void Update()
    {
        if (_version == stage.TreeVersion) return;
        _version = stage.TreeVersion;
        _ofScreen = _modal = null;
        foreach (var root in stage.RootList) Search(root);
    }

    private void Search(SceneObject item)
    {
        if (item.Get<EventSystem>() is { } found)
        {
            if (found.IsModal) _modal = found;
            else _ofScreen = found;
        }
        foreach (var child in item.ChildList) Search(child);
    }
}
