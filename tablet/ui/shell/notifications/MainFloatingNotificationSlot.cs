using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A place for one notification at a time.</summary>
public sealed class MainFloatingNotificationSlot : TrvComponent
{
    private MainFloatingNotificationView? _view;

    public Signal<MainFloatingNotificationSlot> Released { get; } = new();

    public bool IsTaken => _view is not null;

    /// <summary>The view shown so far gives way; its notification stays open.</summary>
    public void Show(MainFloatingNotificationView view)
    {
        RemoveView();
        _view = view;
        view.Closed.Add(OnClosed);
        view.Show();
        Host.Active = true;
    }

    private void OnClosed()
    {
        RemoveView();
        Released.Raise(this);
        Host.Active = false;
    }

    private void RemoveView()
    {
        if (_view is null) return;
        _view.Closed.Remove(OnClosed);
        _view.Host.Destroy();
        _view = null;
    }
}
