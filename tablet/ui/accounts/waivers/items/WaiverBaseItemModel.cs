using System.Collections.Generic;
using Trevano.Core;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of a waiver. All that the player enters is kept here, because its view is reused for other rows.</summary>
public abstract class WaiverBaseItemModel(WaiversItemTypes type, float panelSize) : Observable
{
    public WaiversItemTypes Type { get; } = type;

    /// <summary>The height that the list assumes until the row is shown and measured.</summary>
    public float PanelSize { get; } = panelSize;

    /// <summary>What the cloud is told of this row.</summary>
    public abstract IEnumerable<PopulatedAnswer> CreateAnswers();
}
