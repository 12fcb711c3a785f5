using System;

namespace Trevano.Utils;

/// <summary>The plug-in of iOS devices.</summary>
public sealed class IosNativePluginBinding()
    : NativePluginBinding("Trevano.Devices.Ios.Dialogs", "Trevano.Devices.Ios.DialogEvents")
{
    public override void AddAlertButtonClicked(Action<string> handler) => AddMethod("AlertButtonClicked", handler);
    public override void RemoveAlertButtonClicked(Action<string> handler) => RemoveMethod("AlertButtonClicked", handler);
    public override void AddPromptCancelled(Action handler) => AddMethod("PromptCancelled", handler);
    public override void RemovePromptCancelled(Action handler) => RemoveMethod("PromptCancelled", handler);
    public override void AddImagePickerCancelled(Action handler) => AddMethod("ImagePickerCancelled", handler);
    public override void RemoveImagePickerCancelled(Action handler) => RemoveMethod("ImagePickerCancelled", handler);
    public override void AddImagePickerChoseImage(Action<string> handler) => AddMethod("ImagePickerChoseImage", handler);
    public override void RemoveImagePickerChoseImage(Action<string> handler) => RemoveMethod("ImagePickerChoseImage", handler);

    public override void showAlert(string title, string message, string positiveButton) =>
        Call("ShowAlertWithButtons", title, message, new[] { positiveButton });

    public override void showAlert(string title, string message, string positiveButton, string negativeButton) =>
        Call("ShowAlertWithButtons", title, message, new[] { positiveButton, negativeButton });

    public override void showProgressDialog(string title, string message) => Call("ShowActivityIndicator", message);

    public override void hideProgressDialog() => Call("HideActivityIndicator");

    public override void promptForPhoto(float scaledToSize, PluginPhotoPromptType promptType, float jpegCompression, bool allowsEditing) =>
        Call("PromptForPhoto", scaledToSize, (int)promptType, jpegCompression, allowsEditing);

    public override void resizeImageAtPath(string path, float scale, float width, float height) =>
        Call("ResizeImageAtPath", path, scale * width, scale * height);

    public override void setPasteboardString(string copiedMessage) => Call("SetPasteboardString", copiedMessage);

    public override void showEmailComposer(string toAddress, string subject, string text, bool isHTML) =>
        Call("ShowMailComposer", toAddress, subject, text, isHTML);

    public override bool isSMSComposerAvailable() => Call("IsSmsAvailable") is true;
}
