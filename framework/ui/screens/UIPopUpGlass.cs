using Engine;
using Engine.UI;

namespace Trevano.UI;

/// <summary>Lies behind a pop-up, dims what is below and takes every touch that misses the pop-up.</summary>
public sealed class UIPopUpGlass : TrvComponent
{
    /// <summary>Set by the template.</summary>
    public required Image BackgroundImage { get; init; }
    public required Button BackgroundButton { get; init; }

    public Signal<UIPopUpGlass> OnClick { get; } = new();

    /// <summary>Dims nothing any more; touches are still taken.</summary>
    public void SetInvisible() => BackgroundImage.Color = Color.Clear;

    protected override void OnStart()
    {
        base.OnStart();
        BackgroundButton.Clicked.Add(OnBackgroundClick);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        BackgroundButton.Clicked.Remove(OnBackgroundClick);
    }

    private void OnBackgroundClick() => OnClick.Raise(this);
}
