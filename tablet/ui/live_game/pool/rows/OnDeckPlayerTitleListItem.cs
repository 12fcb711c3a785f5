/*
 * Shows how many players of the deck on show pass the search, and counts again when the model
 * changes or another deck is chosen. OnDeckChanged needs its own listener, since choosing a deck
 * does not call SetChanged.
 */
using System.Globalization;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.OnDeckUsers.Components;

/// <summary>Counts the players of the deck on show.</summary>
public sealed class OnDeckPlayerTitleListItem : TrvComponentWithModel<OnDeckUsersSceneModel>
{
    private const string kPlayerCountFormat = "Players: {0}";

    private readonly Lifetime _whileShown = new();

    public Text TxtPlayersCount { get; set; } = null!;

    protected override void OnApplyModel(OnDeckUsersSceneModel? model)
    {
        base.OnApplyModel(model);
        // Without this, the model shown before could still overwrite the count.
        _whileShown.Clear();
        if (model is null) TxtPlayersCount.Value = "";
        else _whileShown.Listen(model.OnDeckChanged, () => UpdatePlayersCount(model));
    }

    protected override void OnModelChanged(OnDeckUsersSceneModel model) => UpdatePlayersCount(model);

    private void UpdatePlayersCount(OnDeckUsersSceneModel model) =>
        TxtPlayersCount.Value = string.Format(CultureInfo.InvariantCulture, kPlayerCountFormat, model.CurrentOnDeckPlayers.Count);
}
