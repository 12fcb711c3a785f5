namespace Trevano.UI;

/// <summary>Lets one screen behave differently in different ways of use.</summary>
public abstract class UIControllerStrategy
{
    public UIController? Controller { get; private set; }

    public void SetController(UIController value) => Controller = value;

    public void Initialize() => OnInitialize();

    protected virtual void OnInitialize() { }
}
