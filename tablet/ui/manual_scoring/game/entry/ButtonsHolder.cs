using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The score buttons of a game type, however many it has.</summary>
public sealed class ButtonsHolder : TrvComponent
{
    private readonly List<ScoreButton> _buttons = [];

    public Signal<ManualScoringButton> OnScoreButtonClicked { get; } = new();

    public bool Interactable
    {
        set
        {
            foreach (var button in _buttons) button.Button.Interactable = value;
        }
    }

    public void Show(List<ManualScoringButton> buttons)
    {
        foreach (var model in buttons)
        {
            var button = TabletKit.ScoreButton();
            button.Host.SetParent(Host);
            button.Show(model.Type == ButtonType.Score ? $"{model.Score}" : model.Title, model.Color, IsRound(model.Shape));
            Listen(button.Button.Clicked, () => OnScoreButtonClicked.Raise(model));
            _buttons.Add(button);
        }
    }

    private static bool IsRound(ButtonShape shape) => shape switch
    {
        ButtonShape.Oval => true,
        ButtonShape.Rectangle => false,
        _ => throw new ArgumentOutOfRangeException(nameof(shape), shape, "Uknown button shape"),
    };
}
