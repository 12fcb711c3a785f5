using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A title and a value at the foot of the display.</summary>
public sealed class UtilityBoxDisplayInfoComponent(Text title, Text value) : TrvComponent
{
    public void Show() => Host.Active = true;

    public void Hide() => Host.Active = false;

    public void SetTitle(string text) => title.Value = text;

    public void SetData(string text) => value.Value = text;
}
