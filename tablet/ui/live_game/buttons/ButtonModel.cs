/*
 * Wraps one of the arena's scoring buttons as an observable model for ButtonView, reading each
 * value straight from the wrapped button.
 */
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A button that the arena has set for the game.</summary>
public sealed class ButtonModel(ManualScoringButton button) : Observable
{
    public ColorTypeDto Color => button.Color;
    public string Title => button.Title;
    public ButtonShape Shape => button.Shape;
    public string Sound => button.Sound;
    public int Score => button.Score;
    public ButtonType Type => button.Type;
    /// <summary>
    /// Colour and shape are left out, so two buttons that differ only in these have equal subjects.
    /// </summary>
    public override object Subject => (Type, Score, Title, Sound);
}
