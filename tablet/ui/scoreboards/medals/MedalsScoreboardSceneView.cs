using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The winner between stars, the teams' scores, their best players, and the other medals.</summary>
public sealed class MedalsScoreboardSceneView : TrvComponent
{
    public Button BackButton { get; set; } = null!;
    public Text WinnerText { get; set; } = null!;
    public IReadOnlyList<Image> StarsImages { get; set; } = [];
    public IReadOnlyList<GameMedalTeamScoreComponent> ScoreComponents { get; set; } = [];

    /// <summary>Lying cards, for a game of few teams.</summary>
    public MedalsScoreboardSubview FewTeams { get; set; } = null!;

    /// <summary>Upright cards, for more teams than <see cref="FewTeams"/> holds.</summary>
    public MedalsScoreboardSubview ManyTeams { get; set; } = null!;
    public IReadOnlyList<GameMedalsItemComponent> OtherMedals { get; set; } = [];
    public SceneObject NoMedals { get; set; } = null!;
}
