using System.Collections.Generic;
using Trevano.Core;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The waiver on show, which is the first of those that the player owes, and who he is.</summary>
public sealed class WaiversPopUpModel(WaiversSceneController.Params opening) : Observable
{
    public List<WaiverSettings> Settings { get; } = opening.WaiverSettingsList;
    public VelkanPlayer VelkanPlayer { get; } = opening.VelkanPlayer;
    public bool AccountConfirmed { get; } = opening.AccountConfirmed;
    public PlayerCredential Credential { get; } = opening.Credential;
    public List<WaiverBaseItemModel> WaiverQuestions { get; } = [];

    /// <summary>The cloud's key to the answers that it has stored, as long as they lack their signature.</summary>
    public int? UnsignedSessionId { get; set; }

    public WaiverSettings Waiver => Settings[0];
    public string WaiverTitle => Waiver.Title ?? "";
    public string WaiverDescription => Waiver.Description ?? "";
    public bool HaveAdditionalField => Waiver.HaveAdditionalFields;
    public string ConditionalFormText => Waiver.AdditionalFieldsText ?? "";
    public bool Required => Waiver.Required;
}
