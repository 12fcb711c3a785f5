/*
 * Holds the controls that the states of the starting screen write to, and rebuilds the display of
 * the teams whenever a game is shown.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>How far the game is, who plays it, and the button that starts it.</summary>
public sealed class GameStartingView : TrvComponent
{
    private SceneObject? _teams;

    public Text TxtGameName { get; set; } = null!;
    public Text TxtState { get; set; } = null!;
    public Text TxtHint { get; set; } = null!;
    public SceneObject ObjLoading { get; set; } = null!;
    public SceneObject ObjReady { get; set; } = null!;
    public SceneObject TeamsPlace { get; set; } = null!;
    public Button BtnStartGame { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;

    public void ShowGame(ActiveGameInfo game)
    {
        TxtGameName.Value = game.Name;
        // The teams are built anew on each call, so the previous object has to go or they would
        // pile up in TeamsPlace. On the first call there is none.
        _teams?.Hidden().Destroy();
        _teams = GameStartingLayout.Teams(game);
        _teams.SetParent(TeamsPlace);
    }
}
