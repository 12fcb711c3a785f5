using Trevano.UI.ComboBox;

namespace Vorbelkantis.UI.Gallery;

/// <summary>An entry of the combo box.</summary>
internal sealed class SampleChoice : ComboBoxItem;
