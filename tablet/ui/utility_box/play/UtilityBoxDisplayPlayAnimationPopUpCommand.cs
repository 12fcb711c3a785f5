namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Keeps the descriptions at the sides of the moving picture.</summary>
public sealed class UtilityBoxDisplayPlayAnimationPopUpCommand : UtilityBoxDisplayPlayPopUpState
{
    protected override void HandleFrame()
    {
        var picture = MainSubView.AnimatorComponent;
        MainSubView.MainDescription.UpdatePosition(picture.MainDescriptionAnchor);
        MainSubView.SecondDescription.UpdatePosition(picture.SecondDescriptionAnchor);
    }
}
