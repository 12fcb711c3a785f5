using Engine;
using Engine.UI;

namespace Trevano.UI;

/// <summary>The base of screen controllers; one stands on the root of each scene.</summary>
public abstract class UISceneController : UIController
{
    protected override void OnInitialize()
    {
        base.OnInitialize();
        if (UIManager.InputEvents.OrNull() is null && EventSystem.OfScreen is { } current)
            UIManager.InputEvents = current;
        if (UIManager.Instance.PopUpCamera.OrNull() is null && TemplateFactory.CreateInstance<PopUpCamera>() is { } camera)
            UIManager.Instance.PopUpCamera = camera.Host.Get<Camera>();
    }
}
