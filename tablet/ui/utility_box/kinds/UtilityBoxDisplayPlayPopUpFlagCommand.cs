namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows whose flag it is and how many may carry it.</summary>
public sealed class UtilityBoxDisplayPlayPopUpFlagCommand : UtilityBoxDisplayPlayPopUpBoxCommand<UtilityBoxFlagSettings>
{
    protected override void ShowBox()
    {
        Picture.SetColor(Settings.Color);
        OpenBesidePicture<UtilityBoxDisplayFlagInfoPopUpController>(
            new UtilityBoxDisplayFlagInfoPopUpController.InputParams(Settings.IsSingleCarrier));
    }
}
