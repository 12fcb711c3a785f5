using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A team to choose. A press only asks for the other value; the owner sets it if it agrees.</summary>
public sealed class TeamToggle : TrvComponent
{
    private const float AlphaWhenOff = 0.3f;

    private readonly Button _button;
    private readonly CanvasGroup _group;
    private bool _isOn;

    private TeamToggle(Button button) => (_button, _group) = (button, button.Host.Get<CanvasGroup>()!);

    /// <summary>The value that the user asks for.</summary>
    public Signal<bool> onValueChanged { get; } = new();

    public bool isOn
    {
        get => _isOn;
        set
        {
            _isOn = value;
            _group.Alpha = value ? 1 : AlphaWhenOff;
        }
    }

    public bool Interactable { set => _button.Interactable = value; }

    public static TeamToggle Make(ColorTypeDto color)
    {
        var button = TabletKit.TeamButton($"{color}", TeamColors.TeamTypeToColor(color));
        return button.Host.Add(new TeamToggle(button));
    }

    protected override void OnStart()
    {
        base.OnStart();
        Listen(_button.Clicked, OnClick);
    }

    private void OnClick() => onValueChanged.Raise(!_isOn);
}
