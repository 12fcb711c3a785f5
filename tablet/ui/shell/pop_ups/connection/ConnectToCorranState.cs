using System;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>A state of the pop-up, which gives its one button a label and a job.</summary>
public abstract class ConnectToCorranState : UICorranCustomerCommand<ConnectToCorranPopUpController>
{
    /// <summary>Can also be asked while the pop-up goes, and its state with it.</summary>
    protected ConnectToCorranPopUpController PopUp { get; private set; } = null!;

    protected static CorranConnectionModel Connection => AppModel.Instance.CorranConnection;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        PopUp = Controller;
    }

    protected void ShowButton(string label, Action onClick)
    {
        HideButton();
        PopUp.BtnConnect.Label!.Value = label;
        PopUp.BtnConnect.onClick.Add(onClick);
        PopUp.BtnConnect.Host.Active = true;
    }

    protected void HideButton()
    {
        PopUp.BtnConnect.onClick.RemoveAll();
        PopUp.BtnConnect.Host.Active = false;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        PopUp.BtnConnect.onClick.RemoveAll();
    }
}
