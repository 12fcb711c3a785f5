using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The controls for the rules of a new game, on four panels.</summary>
public sealed class GameLobbyView : TrvComponent
{
    public required Button BtnBack { get; init; }
    public required Button BtnCreate { get; init; }

    public required Button GamePanelBtn { get; init; }
    public required Button WeaponPanelBtn { get; init; }
    public required Button PlayerPanelBtn { get; init; }
    public required Button GunPanelBtn { get; init; }
    public required SceneObject GamePanel { get; init; }
    public required SceneObject WeaponPanel { get; init; }
    public required SceneObject PlayerPanel { get; init; }
    public required SceneObject GunPanel { get; init; }

    public required ToogleButton GameTimeTgl { get; init; }
    public required ToogleButton ScoreToWinTgl { get; init; }
    public required ToogleButton NightModTgl { get; init; }
    public required ToogleButton KidModTgl { get; init; }
    public required ToogleButton FriendlyFireTgl { get; init; }
    public required ToogleButton AutoRespawnTgl { get; init; }
    public required ToogleButton RankedArmorTgl { get; init; }
    public required ToogleButton UnlimitedAmmoTgl { get; init; }

    public required InputField MinutsInput { get; init; }
    public required InputField SecondsInput { get; init; }
    public required InputField ScoreToWinInput { get; init; }

    public required Dropdown LivesMenu { get; init; }
    public required Dropdown MaxHealthMenu { get; init; }
    public required Dropdown StartingArmorMenu { get; init; }
    public required Dropdown VolumeMenu { get; init; }
}
