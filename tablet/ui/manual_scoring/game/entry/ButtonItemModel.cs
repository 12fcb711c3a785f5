using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A button of the score entry.</summary>
public sealed class ButtonItemModel(ButtonType type, ColorTypeDto color, int score, string title, ButtonShape shape, string sound)
    : Observable
{
    public ButtonType Type { get; } = type;
    public ColorTypeDto Color { get; } = color;
    public int Score { get; } = score;
    public string Title { get; } = title;
    public ButtonShape Shape { get; } = shape;

    /// <summary>A button that scores may have one too.</summary>
    public string Sound { get; } = sound;
}
