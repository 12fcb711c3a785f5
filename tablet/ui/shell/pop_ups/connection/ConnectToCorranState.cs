using System;
using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

/// <summary>A state of the pop-up, which gives its one button a label and a job.</summary>
public abstract class ConnectToCorranState : UICorranCustomerCommand<ConnectToCorranPopUpController>
{
    protected static CorranConnectionModel Connection => AppModel.Instance.CorranConnection;

    protected void ShowButton(string label, Action onClick)
    {
        HideButton();
        Controller.BtnConnect.Label!.Value = label;
        Controller.BtnConnect.onClick.Add(onClick);
        Controller.BtnConnect.Host.Active = true;
    }

    protected void HideButton()
    {
        Controller.BtnConnect.onClick.RemoveAll();
        Controller.BtnConnect.Host.Active = false;
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        if (Controller.BtnConnect.IsAlive) Controller.BtnConnect.onClick.RemoveAll();
    }
}
