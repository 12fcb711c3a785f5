using System.Collections.Generic;
using System.Globalization;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The look of one weapon in a slot, on a card or in a line of a list. Its owner decides on the units.</summary>
public sealed class WeaponRow : Component
{
    private const float ReloadStepsPerSecond = 5;

    /// <summary>The whole row.</summary>
    public Button SelectButton { get; set; } = null!;
    public Button? DeleteButton { get; set; }
    public ExtendedToggle? Toggle { get; set; }

    /// <summary>What is there only with a weapon, and what stands in its place without one.</summary>
    public SceneObject Content { get; set; } = null!;
    public SceneObject? Placeholder { get; set; }

    public Text Title { get; set; } = null!;
    public Text Details { get; set; } = null!;
    public SceneObject RankedIcon { get; set; } = null!;

    /// <summary>The chip for the shot type; a row without one names it among the details.</summary>
    public Text? Chip { get; set; }
    public Dictionary<WeaponFigure, Text> Figures { get; } = [];

    public void ShowEmpty() => Fill(false);

    public void Show(string name, string category, string shotType, bool isRanked)
    {
        Fill(true);
        Title.Value = name;
        RankedIcon.Active = isRanked;
        Details.Value = Chip is not null || shotType == "" ? category : category == "" ? shotType : $"{category} · {shotType}";
        Details.Host.Active = Details.Value != "";
        Chip?.Value = shotType;
        Chip?.Host.Parent!.Active = shotType != "";
    }

    /// <summary>A figure that this row has no column for is left out.</summary>
    public void Show(WeaponFigure figure, string value) => Figures.GetValueOrDefault(figure)?.Value = value;

    public void Show(WeaponFigure figure, int value) => Show(figure, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>The arena stores fifths of a second.</summary>
    public void ShowReload(int storedDelay) =>
        Show(WeaponFigure.Reload, (storedDelay / ReloadStepsPerSecond).ToString(CultureInfo.CurrentCulture));

    private void Fill(bool hasWeapon)
    {
        Content.Active = hasWeapon;
        Placeholder?.Active = !hasWeapon;
    }
}
