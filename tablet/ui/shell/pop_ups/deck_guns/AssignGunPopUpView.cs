/*
 * Binds a growing pool of rows to the armories by position. Show can be called again whenever the
 * armories change. ShowWaiting is the last step before the pop-up closes, and nothing here takes
 * it back.
 */
using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>A row for each armory, and the button that hands out their guns.</summary>
public sealed class AssignGunPopUpView : TrvComponent
{
    private readonly List<ArmoryItemRenderer> _rows = [];

    public Func<ArmoryItemRenderer> MakeRow { get; init; } = null!;
    public ScrollView List { get; set; } = null!;
    public SceneObject NoArmories { get; set; } = null!;

    /// <summary>Turns while the arena is asked.</summary>
    public SceneObject Spinner { get; set; } = null!;
    public Button AssignButton { get; set; } = null!;

    public IReadOnlyList<ArmoryItemRenderer> ArmoryItemRenderers => _rows;

    public void Show(List<ArmoryItemModel> armories)
    {
        // With 2 rows and 5 armories, 3 rows are made; if 3 armories remain later, the last 2 rows
        // stay for reuse.
        while (_rows.Count < armories.Count)
        {
            _rows.Add(MakeRow());
            _rows[^1].Host.SetParent(List.Content!.Host);
        }
        for (var i = 0; i < _rows.Count; i++)
        {
            // A surplus row is hidden and lets go of its model, so it holds no armory that has
            // left.
            _rows[i].Model = i < armories.Count ? armories[i] : null;
            _rows[i].Host.Active = i < armories.Count;
        }
        NoArmories.Active = armories.Count == 0;
    }

    public void ShowWaiting()
    {
        Spinner.Active = true;
        AssignButton.Interactable = false;
        // One group on the content locks the rows below it together.
        List.Content!.Host.Add(new CanvasGroup { Interactable = false });
    }
}
