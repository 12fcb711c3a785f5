using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Atlas;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A picture for on and one for off. A press only asks for the other value; the owner sets it if it agrees.</summary>
public class ToggleSpriteSwaper : TrvComponent
{
    private bool _isInteractable = true, _isOn;
    private Button? _button;

    /// <summary>The value that the user asks for.</summary>
    public Signal<bool> onValueChanged { get; } = new();

    /// <summary>While it is locked the button still takes presses, and only its colour tells.</summary>
    public bool IsButtonAlwaysInteractable { get; init; }

    public ExtendedImage ImgOfButton { get; set; } = null!;
    public string NonInteractableSpriteName { get; init; } = SwitchButtonAtlas.ToogleBtnNotEnabling;
    public string OnStateSpriteName { get; init; } = SwitchButtonAtlas.ToogleBtnOn;
    public string OffStateSpriteName { get; init; } = SwitchButtonAtlas.ToogleBtnOff;
    public Color NormalColor { get; init; } = Color.White;
    public Color HighlightedColor { get; init; } = Color.White;
    public Color DisabledColor { get; init; } = Color.White.WithAlpha(0.5f);

    public Button Button => _button ??= Host.Get<Button>()!;

    public bool isOn
    {
        set
        {
            _isOn = value;
            UpdateView();
        }
    }

    public bool Interactable
    {
        set
        {
            _isInteractable = value;
            if (!IsButtonAlwaysInteractable) Button.Interactable = value;
            else ImgOfButton.Image?.Color = !value ? DisabledColor : _isOn ? HighlightedColor : NormalColor;
            UpdateView();
        }
    }

    public virtual void UpdateView() =>
        ImgOfButton.SetSprite(!_isInteractable ? NonInteractableSpriteName : _isOn ? OnStateSpriteName : OffStateSpriteName);

    protected override void OnStart()
    {
        base.OnStart();
        Listen(Button.Clicked, OnClick);
    }

    private void OnClick() => onValueChanged.Raise(!_isOn);
}
