using System;
using Engine;
using Engine.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Paints a plate in a team's colour, and what stands on it so that it can be read.</summary>
public sealed class TeamTint(params Graphic[] inks) : Component
{
    private const float ChosenOutline = 6, PressedLight = 0.2f;

    public Image Plate { get; } = new() { Corner = Corner.Card };

    /// <summary>Makes the object such a plate.</summary>
    public SceneObject Behind(SceneObject content) => content.With(Plate).With(this);

    /// <summary>Makes the object a plate that can be pressed, with a white edge while it is chosen.</summary>
    public Button AsButton(SceneObject content, Func<bool>? isChosen = null) => Behind(content)
        .With(new ControlLook { IsChosen = isChosen, Rules = true }.Paint(Looks.Tile, Plate))
        .Add(new Button { TargetGraphic = Plate });

    public void Show(ColorTypeDto team)
    {
        var color = Plate.Color = TeamColors.KnownOrWhite(team);
        var normal = new Paint(color, TeamColors.InkOn(color));
        foreach (var ink in inks) ink.Color = normal.Ink;
        Host.Get<ControlLook>()?.Look = new Look(normal)
        {
            Chosen = normal with { Outline = Color.White, OutlineWidth = ChosenOutline },
            Pressed = normal with { Fill = Color.Lerp(color, Color.White, PressedLight) },
        };
    }
}
