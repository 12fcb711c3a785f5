using System.Globalization;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer;

namespace Velkan.UI.Profile.Components;

/// <summary>A player's level in the arena and how far it is to the next.</summary>
public sealed class ProfileSceneLevelView : TrvComponentWithModel<PlayerArenaProfile>
{
    public Text TxtLevel { get; set; } = null!;
    public Text TxtExperiance { get; set; } = null!;
    /// <summary>Not to be moved by hand.</summary>
    public Slider SldrXpProgess { get; set; } = null!;

    protected override void OnModelChanged(PlayerArenaProfile model)
    {
        TxtLevel.Value = model.Level.ToString(CultureInfo.InvariantCulture);
        TxtExperiance.Value = $"{model.Experience} xp";
        SldrXpProgess.Value = model.MaxExperience > 0 ? (float)model.Experience / model.MaxExperience : 0;
    }
}
