/*
 * Builds the open list of a combo box and takes it down again. The start lays a glass behind the
 * box, makes one entry per text of the model and then sets them moving, so the entries must exist
 * before they are shown. A touched entry goes to the controller's Choose, the glass and the back
 * action to its Close; both apply the closed state. The release undoes what the start added.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.Utils;

namespace Trevano.UI.ComboBox.State;

/// <summary>Shows the entries; touching one chooses it, touching anything else closes the list.</summary>
public sealed class OpenedComboboxState : ComboBoxState
{
    private readonly List<ComboBoxItem> _items = [];
    private UIPopUpGlass? _glass;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ShowDecoration(isOpened: true);
        AddGlass();
        CreateItems();
        ShowItems();
        // The main item still has the index that the closed state gave it, so touching it chooses
        // the current entry again: ChangedItem is raised and the list closes.
        View.MainItemInList.Clicked.Add(Controller.Choose);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        // The background grows by an animation on this object, the entries slide by animations on
        // their own; both are stopped so that none goes on changing a closed list.
        Stage.Current.Tweens.StopAll(Host);
        foreach (var item in _items)
        {
            Stage.Current.Tweens.StopAll(item.Host);
            item.Clicked.Remove(Controller.Choose);
            Remove(item.Host);
        }

        _items.Clear();
        // There is no glass if its template gave none, and it may already have been destroyed
        // together with its surroundings.
        if (_glass is { IsAlive: true })
        {
            _glass.OnClick.Remove(OnGlassClicked);
            Remove(_glass.Host);
        }

        View.MainItemInList.Clicked.Remove(Controller.Choose);
    }

    private static void Remove(SceneObject item)
    {
        item.Active = false;
        item.Destroy();
    }

    // behind the box and its list, which come to stand above everything beside them
    private void AddGlass()
    {
        _glass = TemplateFactory.CreateInstance<UIPopUpGlass>();
        if (_glass is not null)
        {
            _glass.Host.SetParent(Host);
            _glass.Host.MoveToBack();
            CoverScreen(_glass.Rect);
            _glass.SetInvisible();
            _glass.Host.Add(new BackAction(Controller.Close) { IsOverlay = true });
            _glass.OnClick.Add(OnGlassClicked);
        }

        Host.MoveToFront();
    }

    // twice the screen reaches its edges wherever the box stands
    private static void CoverScreen(RectTransform glass)
    {
        // With both anchors at one point, SizeDelta is the full size and not an addition to the
        // parent's: a canvas of 1000 by 600 gives 2000 by 1200.
        glass.AnchorMin = glass.AnchorMax = glass.Pivot;
        glass.AnchoredPosition = Vector2.Zero;
        glass.SizeDelta = Stage.Current.Screen.CanvasSize * 2;
    }

    private void OnGlassClicked(UIPopUpGlass glass) => Controller.Close();

    private void CreateItems()
    {
        var model = Controller.Model;
        for (var index = 0; index < model.Items.Length; index++)
        {
            // The first entry that can't be made ends the list; ShowItems then counts only those
            // in _items.
            if (TemplateFactory.CreateInstance(model.ItemType) is not ComboBoxItem item)
                return;

            item.Host.SetParent(View.ScrollContentLength.Host);
            item.Host.MoveToFront();
            item.Label = model.Items[index];
            item.Index = index;
            item.Clicked.Add(Controller.Choose);
            _items.Add(item);
        }
    }

    private void ShowItems()
    {
        var content = View.ScrollContentLength;
        // A layout group places the entries itself. Without one they slide down by one and a half
        // heights plus a step for each position: with height 80 and distance 120, the first moves
        // by -120 - 120 = -240 and the second by -360.
        if (content.Host.Get<LineLayoutGroup>() is null)
            foreach (var item in _items)
                item.MoveAdd(
                    -((int)item.Rect.Height * 3 / 2) - View.DistanceBetweenItems * (item.Index + 1), View.AnimType, View.AnimTime, 0);

        content.Height = View.DistanceBetweenItems * _items.Count;
        if (View.ImgBackground is not { } background)
            return;

        background.Host.Active = true;
        background.Rect.Height = 0;
        // The content keeps its full height while the background stops at the maximum: five
        // entries at 120 need 600, but with a maximum of 400 it grows to 400.
        Host.ValueTo(0, Math.Min(content.Height, View.MaxBacgroundLength), View.AnimType, View.AnimTime, 0,
            height => background.Rect.Height = height);
    }
}
