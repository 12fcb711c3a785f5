using System.Collections.Generic;
using Engine;
using Engine.UI;

namespace Trevano.UI;

/// <summary>The base of pop-up controllers.</summary>
public abstract class UIPopUpController : UIController, IBackHandler
{
    private List<Canvas>? _canvases;
    private Button? _closeButton;

    /// <summary>The pop-up was closed; its <see cref="Result"/> can still be read.</summary>
    public Signal<UIPopUpController> Closed { get; } = new();

    /// <summary>Set by the pop-up's layout; may be missing.</summary>
    public Button? CloseButton { get => _closeButton; set => _closeButton = value; }

    /// <summary>What the pop-up was for: a choice, an edited record.</summary>
    public virtual object? Result => "";

    /// <summary>A closed pop-up stays until the end of the frame.</summary>
    internal bool IsClosed { get; set; }

    internal int SortingOrder
    {
        set
        {
            foreach (var canvas in Canvases)
            {
                canvas.SortingOrder += value;
                canvas.PlaneDistance = UIManager.StartingSortingOrder - canvas.SortingOrder;
            }
        }
    }

    private List<Canvas> Canvases => _canvases ??= Host.GetAllInChildren<Canvas>();

    /// <summary>Only the first call counts: two buttons, or the pop-up and its opener, may close it within one frame.</summary>
    public virtual void Close()
    {
        if (IsClosed)
            return;

        BeforePopUpClose();
        UIManager.ClosePopUp(this);
        Closed.Raise(this);
    }

    /// <summary>What the back key does while this is the topmost pop-up.</summary>
    public virtual void GotoBack() => Close();

    void IBackHandler.OnBack()
    {
        if (!IsClosed)
            GotoBack();
    }

    protected virtual void BeforePopUpClose() { }

    /// <summary>Lays a glass behind the pop-up's content, which stops every touch that misses it.</summary>
    protected virtual void AddGlass()
    {
        if (TemplateFactory.CreateInstance<UIPopUpGlass>() is not { } glass)
            return;

        glass.Host.SetParent(Canvases.Count > 0 ? Canvases[0].Host : Host);
        glass.Host.MoveToBack();
    }

    protected override void OnInitialize()
    {
        base.OnInitialize();
        AddGlass();
        _closeButton?.Clicked.Add(Close);
    }

    protected override void HandleEnable()
    {
        base.HandleEnable();
        foreach (var canvas in Canvases)
            canvas.Camera = UIManager.Instance.PopUpCamera;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _closeButton?.Clicked.RemoveAll();
    }
}
