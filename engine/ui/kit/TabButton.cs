namespace Engine.UI;

/// <summary>The button of one of several views. A press does not choose it; its owner does.</summary>
public sealed class TabButton : Button
{
    public bool IsChosen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            StateChanged();
        }
    }
}
