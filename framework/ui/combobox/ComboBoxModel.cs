using System;
using Trevano.Core;

namespace Trevano.UI.ComboBox;

/// <summary>The choices of a combo box and the one taken.</summary>
public sealed class ComboBoxModel(Type itemType, string[] items, int indexOfCurrentItem) : Observable
{
    /// <summary>The class of the entries; it says where their template lies.</summary>
    public Type ItemType = itemType;
    public string[] Items = items;
    public int CurrentItemIndex = indexOfCurrentItem;
}
