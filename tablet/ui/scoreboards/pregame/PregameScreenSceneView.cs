using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the game is about, and who plays against whom.</summary>
public sealed class PregameScreenSceneView : TrvComponent
{
    public Button BtnBack { get; set; } = null!;
    public SceneObject NoGame { get; set; } = null!;

    /// <summary>All that tells of the game.</summary>
    public SceneObject[] GameParts { get; set; } = [];
    public Text TitleText { get; set; } = null!;
    public Text DescriptionText { get; set; } = null!;

    /// <summary>The score to win with its caption.</summary>
    public SceneObject ScorePlate { get; set; } = null!;
    public Text ScoreText { get; set; } = null!;
    public Text TimerText { get; set; } = null!;
    public PregameScreenSubview OneAndTwoTeams { get; set; } = null!;
    public PregameScreenSubview ThreeAndMoreTeams { get; set; } = null!;
}
