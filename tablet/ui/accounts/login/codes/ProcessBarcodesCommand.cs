using System;
using System.Collections;
using System.Text.Json;
using Engine;
using Trevano;
using Trevano.Encryption;
using Trevano.Utils;
using Vorbelkantis;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI.PopUps.BarcodeScanner;
using ZXing;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Opens the scanner from the start view, and sends what it reads the way of a player's code or of a partner's card. Started with the
/// credential of the scan before, if that led nowhere.
/// </summary>
public sealed class ProcessBarcodesCommand : LoginSceneCommand
{
    private const string CameraPermission = "android.permission.CAMERA";

    private PlayerCredential.QrCode? _granted;
    private bool _isScanning;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _granted = args is [PlayerCredential.QrCode granted] ? granted : null;
        Listen(View.LoginInitView.BtnScanCode.Clicked, OnScanClick);
    }

    private void OnScanClick()
    {
        Device.Permissions.Request(CameraPermission);
        if (_isScanning) return;
        _isScanning = true;
        View.ClearFaults();
        StartRoutine(Scan());
    }

    private IEnumerator Scan()
    {
        yield return Wait.Until(static () => Device.Permissions.IsGranted(CameraPermission));
        Listen(Open<BarcodeScannerPopUpController>(_ => _isScanning = false).Decoded, OnDecoded);
    }

    private void OnDecoded(BarcodeMessage code)
    {
        // the text signs somebody in, so it stays out of the log
        Logger.Log(AppLogChannel.Barcodes, $"Scanned a code of the format {code.Format}");
        if (code.Format == BarcodeFormat.QR_CODE && TakeQrCode(code.Text)) return;
        StateMachine.ApplyState<AuthorizeViaOstrelBarcodeState>(
            new AuthorizeViaOstrelBarcodeState.InputParams(code.Text, IsRequiredRegistration: true));
    }

    /// <summary>False for a code that is none of ours: a partner's card may carry a QR code too.</summary>
    private bool TakeQrCode(string text)
    {
        var key = DeploymentSettings.Current.QrKey;
        if (key.Length == 0)
        {
            Logger.LogWarning(AppLogChannel.Barcodes, $"QR codes cannot be read: QrKey is missing in {DeploymentSettings.FileName}");
            View.LoginInitView.TxtLoginFaultState.Value = AuthorizeVelkanViaQrCodeState.Refused;
            return true;
        }
        if (ReadAction(text, key) is not { } action) return false;
        if (action is not VelkanAuthorizationQrCodeAction { Data.Token: { Length: > 0 } token })
            View.LoginInitView.TxtLoginFaultState.Value = "Unsupported QR Code";
        else if (_granted?.SigningQrCode == token)
        {
            View.LoadingFader.Active = true;
            GlobalServerSecurityController.Instance.Client.SetAccessToken(_granted.AccessToken);
            StateMachine.ApplyState<LoginLoadProfileState>(_granted);
        }
        else StateMachine.ApplyState<AuthorizeVelkanViaQrCodeState>(token);
        return true;
    }

    private static QrCodeAction? ReadAction(string text, string key)
    {
        if (!new AESEncryption().TryDecrypt(text, key, out var json)) return null;
        try
        {
            return QrCodeActionConverter.Read(json);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or UnexpectedEnumValueException<string>)
        {
            Logger.Log(AppLogChannel.Barcodes, $"The QR code holds no action ({exception.GetType().Name})");
            return null;
        }
    }
}
