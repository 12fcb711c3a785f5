using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The controls of the waivers screen.</summary>
public sealed class WaiversPopUpView : TrvComponent
{
    public Text ArenaName { get; set; } = null!;
    public Text WaiverHeaderText { get; set; } = null!;

    /// <summary>Whoever finds a waiver left open must see that it is not his.</summary>
    public Text Signer { get; set; } = null!;
    public WaiversScrollAdapter ScrollAdapter { get; set; } = null!;
    public Button SignWaiversButton { get; set; } = null!;
    public Button CancelButton { get; set; } = null!;
    public SceneObject LoadingFader { get; set; } = null!;

    /// <summary>While the answers are on their way nothing can be changed, sent again or skipped.</summary>
    public bool IsSending
    {
        get => LoadingFader.Active;
        set
        {
            LoadingFader.Active = value;
            SignWaiversButton.Interactable = CancelButton.Interactable = !value;
            AreAnswersLocked = value;
        }
    }

    public bool AreAnswersLocked { set => ScrollAdapter.Host.Get<CanvasGroup>()!.Interactable = !value; }
}
