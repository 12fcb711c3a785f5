namespace Engine.UI;

/// <summary>Gives the controls on and below its object their meaning: the item of a row, the word on a button.</summary>
public interface IHasSubject
{
    /// <summary>Once this is no longer equal to what it was, the control stands for something else.</summary>
    object? SubjectOf(SceneObject control);
}
