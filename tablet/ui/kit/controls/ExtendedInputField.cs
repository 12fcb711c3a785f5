/*
 * Locks or frees an input field and recolours the texts under its host to match.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A field whose labels grey while it is locked.</summary>
public sealed class ExtendedInputField : TrvComponent
{
    private List<Text>? _labels;

    public InputField Field { get; set; } = null!;

    public bool Interactable
    {
        set
        {
            // The labels are looked up once, on the first set; a text added later is not
            // recoloured.
            _labels ??= Host.GetAllInChildren<Text>(includeInactive: true);
            foreach (var label in _labels) label.Color = value ? Color.White : Theme.LockedText;
            Field.Interactable = value;
        }
    }
}
