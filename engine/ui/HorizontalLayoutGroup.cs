namespace Engine.UI;

/// <summary>Children side by side, the first one at the left.</summary>
public class HorizontalLayoutGroup : LineLayoutGroup
{
    protected override int Line => 0;
}
