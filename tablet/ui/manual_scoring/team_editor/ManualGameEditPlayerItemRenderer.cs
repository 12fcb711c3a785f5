/*
 * Shows one player in a list row and writes renames and ticks back to his model. The adapter may
 * give a used row another player, so OnApplyModel first closes a rename that belongs to somebody
 * else. A rename lasts from BeginRenaming to EndRenaming, and _renamed is null outside it.
 */
using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A player in the team editor: numbered in the team, with a tick while he is on offer.</summary>
public sealed class ManualGameEditPlayerItemRenderer : TrvComponentWithModel<ManualPlayerItemModel>
{
    // the row may show somebody else by the time the typing ends
    private ManualPlayerItemModel? _renamed;

    public Signal<ManualPlayerItemModel> DeletePlayerRequested { get; } = new();

    public Text IndexText { get; set; } = null!;
    public Toggle Toggle { get; set; } = null!;
    public ProfileImage ProfileImage { get; set; } = null!;
    public Text Name { get; set; } = null!;
    public InputField NameInputField { get; set; } = null!;
    public Button EditNameButton { get; set; } = null!;
    public Button DeleteButton { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        // Model is read at the click, so a reused row reports the player it shows now. The removal
        // itself is left to the listener.
        Listen(DeleteButton.Clicked, () => DeletePlayerRequested.Raise(Model!));
        Listen(EditNameButton.Clicked, BeginRenaming);
        Listen(NameInputField.EndEdit, EndRenaming);
        Listen(Toggle.ValueChanged, OnTicked);
    }

    protected override void OnApplyModel(ManualPlayerItemModel? model)
    {
        // The same player applied again leaves the typing alone; another one first has the text
        // stored with the player it was typed for.
        if (model != _renamed) EndRenaming();
        ProfileImage.Model = model?.Avatar;
    }

    protected override void OnModelChanged(ManualPlayerItemModel model)
    {
        (IndexText.Value, Name.Value) = ($"{model.Index}", model.PlayerName);
        (IndexText.Host.Active, Toggle.Host.Active) = (!model.Selectable, model.Selectable);
        // Without a notification, so that drawing the row does not run OnTicked.
        Toggle.SetWithoutNotify(model.Selected);
        EditNameButton.Host.Active = model.PlayerType == ManualPlayerType.Guest;
        DeleteButton.Host.Active = model.RemovePLayersEnabled;
    }

    private void BeginRenaming()
    {
        // Stores a rename still open in this row before _renamed is overwritten.
        EndRenaming();
        _renamed = Model!;
        NameInputField.SetWithoutNotify(_renamed.PlayerName);
        (Name.Host.Active, NameInputField.Host.Active) = (false, true);
        NameInputField.Activate();
    }

    private void EndRenaming()
    {
        if (_renamed is not { } player) return;
        // Cleared before the name is set, since that commits the model; a call that comes back
        // here then stops at the check above.
        _renamed = null;
        player.PlayerName = NameInputField.Value;
        (Name.Host.Active, NameInputField.Host.Active) = (true, false);
    }

    private void OnTicked(bool isOn)
    {
        Model!.Selected = isOn;
        // Selected is a plain property, unlike PlayerName, so the change has to be committed here.
        Model.SetChangedAndCommit();
    }
}
