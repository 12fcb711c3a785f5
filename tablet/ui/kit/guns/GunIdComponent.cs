/*
 * Shows one gun id, or a label when there is none, and repaints when the armories report a change
 * that touches it. Setting GunId before the start only stores it, and HandleStart applies it;
 * after the start a routine calls Apply in the next frame. Apply drops the old subscriptions,
 * subscribes again if there is both a gun and a service, and calls Redraw. Replacing the service
 * alone moves no subscription until Apply runs again.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A gun with its armory's colour and its connection, kept up to date.</summary>
public sealed class GunIdComponent : Component
{
    private readonly Lifetime _news = new();
    private int? _gunId;
    private Routine? _applyRoutine;
    private bool _isStarted;

    public SceneObject GunInfoContainer { get; set; } = null!;
    public Text GunIdText { get; set; } = null!;
    public Image GunImage { get; set; } = null!;
    public Image[] ConnectionContacts { get; set; } = [];
    public SceneObject NoGunLabel { get; set; } = null!;

    /// <summary>Set before the gun.</summary>
    public IArmoriesService? ArmoriesService { get; set; }

    /// <summary>For an owner who knows better than the armories whether a gun is connected.</summary>
    public Func<int, bool>? IsConnected { get; set; }

    /// <summary>Several changes within a frame are shown as one.</summary>
    public int? GunId
    {
        get => _gunId;
        set
        {
            if (_gunId == value) return;
            _gunId = value;
            // A pending routine is kept and reads _gunId only when it runs: set 3 and then 7
            // within a frame, and just 7 is drawn.
            if (_isStarted) _applyRoutine ??= StartRoutine(ApplyInNextFrame());
        }
    }

    protected override void HandleStart()
    {
        base.HandleStart();
        _isStarted = true;
        Apply();
    }

    protected override void HandleDestroy()
    {
        base.HandleDestroy();
        _news.End();
    }

    private IEnumerator ApplyInNextFrame()
    {
        yield return null;
        // Cleared so that the next change can start a routine; otherwise ??= would keep the
        // finished one and the change would not be shown.
        _applyRoutine = null;
        Apply();
    }

    private void Apply()
    {
        _news.Clear();
        if (_gunId is not null && ArmoriesService is not null) Subscribe(ArmoriesService);
        Redraw();
    }

    /// <summary>
    /// A change in what IsConnected answers raises nothing here, so its owner has to call this.
    /// </summary>
    public void Redraw()
    {
        if (_gunId is { } id && ArmoriesService is not null)
        {
            GunIdText.Value = id.ToString(CultureInfo.InvariantCulture);
            GunImage.Color = ArmoriesService.GetArmoryColorByGunId(id);
            var connection = IsConnected is null ? ArmoriesService.GetConnectionColorByGunId(id)
                : IsConnected(id) ? Color.White : GunInfoExtensions.Disconnected;
            foreach (var contact in ConnectionContacts) contact.Color = connection;
        }
        // Depends on the id alone: without a service the container still appears, with the number
        // and colours it had before.
        GunInfoContainer.Active = _gunId is not null;
        NoGunLabel.Active = _gunId is null;
    }

    private void Subscribe(IArmoriesService armories)
    {
        _news.Listen(armories.Reloaded, Redraw);
        _news.Listen(armories.ArmoryAdded, Redraw);
        _news.Listen(armories.ArmoryRemoved, Redraw);
        _news.Listen(armories.GunAssignmentChanged, OnGunChanged);
        _news.Listen(armories.GunConnectionChanged, OnGunChanged);
        _news.Listen(armories.ItemsAddedToArmory, OnItemsAdded);
    }

    private void OnGunChanged(IGunInfo gun)
    {
        if (gun.Id == _gunId) Redraw();
    }

    private void OnItemsAdded(IArmoryInfo armory, List<IGunInfo> guns)
    {
        foreach (var gun in guns) OnGunChanged(gun);
    }
}
