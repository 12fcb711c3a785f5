/*
 * Writes the player's arena figures into the texts when a model is set. The layout assigns the
 * texts, which has to happen before that.
 */
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer;
using static System.FormattableString;

namespace Velkan.UI.Profile.Components;

/// <summary>What a player has achieved in the arena.</summary>
public sealed class ProfileSceneStatsView : TrvComponentWithModel<PlayerArenaProfile>
{
    public Text TxtWins { get; set; } = null!;
    public Text TxtLosses { get; set; } = null!;
    public Text TxtKills { get; set; } = null!;
    public Text TxtDeaths { get; set; } = null!;
    public Text TxtKillsToDeath { get; set; } = null!;
    public Text TxtAccuracy { get; set; } = null!;

    protected override void OnModelChanged(PlayerArenaProfile model)
    {
        TxtWins.Value = $"WINS: {model.Wins}";
        TxtLosses.Value = $"LOSSES: {model.Loses}";
        TxtKills.Value = $"KILLS: {model.Kills}";
        TxtDeaths.Value = $"DEATHS: {model.Deaths}";
        // Invariant keeps the decimal point whatever the culture: a ratio of 1.456 reads 1.46,
        // where a German culture would give 1,46.
        TxtKillsToDeath.Value = Invariant($"K/D: {PlayerService.CalculateKillsToDeath(model.Kills, model.Deaths):0.00}");
        TxtAccuracy.Value = $"ACC: {model.Accuracy}%";
    }
}
