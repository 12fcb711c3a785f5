namespace Engine.UI;

/// <summary>A component that the back key is meant for while it is on top: an open list, a pop-up, a Back button, a screen.</summary>
public interface IBackHandler
{
    /// <summary>Lies over everything else of its canvas, wherever it stands in the tree.</summary>
    bool IsOverlay => false;

    void OnBack();
}
