using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The controls of the options screen.</summary>
public sealed class AdminOptionsSceneView : TrvComponent
{
    public ToogleButton TglManualScoring { get; set; } = null!;
    public ToogleButton TglAutoLogin { get; set; } = null!;
    public ToogleButton TglViewMode { get; set; } = null!;

    /// <summary>In the order of <see cref="OnDeckExtensions.OnDeckMap"/>.</summary>
    public Dropdown DrpDefaultOnDeck { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
    public Button BtnEditPasswordCode { get; set; } = null!;
    public FacebookProfileComponent FacebookProfile { get; set; } = null!;

    /// <summary>Stands in the place of the profile while there is none, and says why.</summary>
    public Text TxtNoAccount { get; set; } = null!;
    public Button BtnLogin { get; set; } = null!;
    public Text TxtLogin => BtnLogin.Label!;
}
