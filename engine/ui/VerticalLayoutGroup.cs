namespace Engine.UI;

/// <summary>Children below each other, the first one on top.</summary>
public class VerticalLayoutGroup : LineLayoutGroup
{
    protected override int Line => 1;
}
