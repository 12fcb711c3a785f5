using Engine;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.HandSignature;

/// <summary>Takes the signature of the player whose nickname is its argument, and keeps it in the <see cref="SignatureFile"/>.</summary>
public sealed class HandSignaturePopUpController : UIPopUpController, IStateMachineContainer
{
    public HandSignaturePopUpController() => StateMachine = new StateMachine(this);

    public HandSignaturePopUpView View { get; set; } = null!;
    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;

    /// <summary>The signature is in the file now; the opener deletes it after use.</summary>
    public Signal SavePopUpDatAndClose { get; } = new();

    public void Next(StateCommand previousState) { }

    public void ClosePopUp()
    {
        SavePopUpDatAndClose.Raise();
        Close();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.Signer.Value = $"Signing as {args[0]}";
        StateMachine.ApplyState<HandSignaturePopUpReadyState>();
        // dark enough that bystanders cannot read the answers behind it
        AddGlass();
        AddGlass();
    }

    /// <summary>A signature that is still being written is given up.</summary>
    protected override void BeforePopUpClose() => StateMachine.State?.Terminate(false);
}
