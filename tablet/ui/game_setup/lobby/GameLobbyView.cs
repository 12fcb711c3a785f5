/*
 * Holds the lobby's controls without any logic of its own. The layout code creates them and
 * assigns them here, the weapons part in LobbyWeaponsLayout, and GameLobbyRunState fills them,
 * listens to them and switches them. Most start as null despite their types, so the layout has to
 * be built before a state uses them.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The controls for the rules of a new game, on four panels.</summary>
public sealed class GameLobbyView : TrvComponent
{
    public Button BtnBack { get; set; } = null!;
    public Button BtnCreate { get; set; } = null!;

    public TabButton GamePanelBtn { get; set; } = null!;
    public TabButton WeaponPanelBtn { get; set; } = null!;
    public TabButton PlayerPanelBtn { get; set; } = null!;
    public TabButton GunPanelBtn { get; set; } = null!;

    /// <summary>Around the four panels.</summary>
    public CanvasGroup Rules { get; } = new();
    /// <summary>
    /// Each panel is paired with its tab button in GameLobbyState.ShowPanel; a further panel needs
    /// a pair there too.
    /// </summary>
    public SceneObject GamePanel { get; set; } = null!;
    public SceneObject WeaponPanel { get; set; } = null!;
    public SceneObject PlayerPanel { get; set; } = null!;
    public SceneObject GunPanel { get; set; } = null!;

    public ToogleButton GameTimeTgl { get; set; } = null!;
    public ToogleButton ScoreToWinTgl { get; set; } = null!;
    public ToogleButton NightModTgl { get; set; } = null!;
    public ToogleButton KidModTgl { get; set; } = null!;
    public ToogleButton FriendlyFireTgl { get; set; } = null!;
    public ToogleButton AutoRespawnTgl { get; set; } = null!;
    public ToogleButton RankedArmorTgl { get; set; } = null!;
    public ToogleButton UnlimitedAmmoTgl { get; set; } = null!;

    /// <summary>
    /// Open to input only while GameTimeTgl is on, as are the seconds; the score depends on
    /// ScoreToWinTgl in the same way.
    /// </summary>
    public InputField MinutsInput { get; set; } = null!;
    public InputField SecondsInput { get; set; } = null!;
    public InputField ScoreToWinInput { get; set; } = null!;

    public Dropdown LivesMenu { get; set; } = null!;
    public Dropdown MaxHealthMenu { get; set; } = null!;
    public Dropdown StartingArmorMenu { get; set; } = null!;
    public Dropdown VolumeMenu { get; set; } = null!;

    /// <summary>
    /// Of this, WeaponsFailed and FirstWeaponPanel at most one is active at a time.
    /// </summary>
    public SceneObject WeaponsLoading { get; set; } = null!;
    public SceneObject WeaponsFailed { get; set; } = null!;
    public SceneObject FirstWeaponPanel { get; set; } = null!;
    public WeaponScrollRectAdapter ScrollAdapter { get; set; } = null!;

    public SceneObject SecondWeaponPanel { get; set; } = null!;
    public SecondWeaponScrollAdapter SecondScrollAdapter { get; set; } = null!;
    public InputField SearchInput { get; set; } = null!;
    public Dropdown SearchParamsDropDown { get; set; } = null!;
    /// <summary>
    /// At most one of the three title rows is active, matching the kind of weapon listed, and none
    /// while the picker is closed.
    /// </summary>
    public SceneObject NotMeleeLabelsPanel { get; set; } = null!;
    public SceneObject MeleelabelsPanel { get; set; } = null!;
    public SceneObject AvailableWeaponsLabelsPanel { get; set; } = null!;
    public SceneObject NothingFound { get; set; } = null!;
    public Button CancelBtn { get; set; } = null!;
    public Button DoneSelectionBtn { get; set; } = null!;
}
