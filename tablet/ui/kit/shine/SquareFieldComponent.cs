using System;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Lights its squares all over its rectangle, from the moment that the screen has turned to landscape.</summary>
public sealed class SquareFieldComponent(ShineSquareComponent[] squares) : TrvComponent
{
    private bool _isLit;

    protected override void OnUpdate()
    {
        if (_isLit || squares.Length == 0 || Rect.Height >= Rect.Width) return;
        _isLit = true;
        ShineField.Light(squares, (int)(Rect.Width / squares[0].Width), (int)MathF.Ceiling(Rect.Height / squares[0].Height));
    }
}
