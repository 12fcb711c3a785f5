using System;

namespace Trevano.Utils;

/// <summary>The plug-in of Android devices.</summary>
public sealed class AndroidNativePluginBinding()
    : NativePluginBinding("Trevano.Devices.Android.Dialogs", "Trevano.Devices.Android.DialogEvents")
{
    public override void AddAlertButtonClicked(Action<string> handler) => AddMethod("AlertButtonClicked", handler);
    public override void RemoveAlertButtonClicked(Action<string> handler) => RemoveMethod("AlertButtonClicked", handler);
    public override void AddPromptCancelled(Action handler) => AddMethod("PromptCancelled", handler);
    public override void RemovePromptCancelled(Action handler) => RemoveMethod("PromptCancelled", handler);

    public override void AddImagePickerCancelled(Action handler)
    {
        AddMethod("PhotoChooserCancelled", handler);
        AddMethod("AlbumChooserCancelled", handler);
    }

    public override void RemoveImagePickerCancelled(Action handler)
    {
        RemoveMethod("PhotoChooserCancelled", handler);
        RemoveMethod("AlbumChooserCancelled", handler);
    }

    public override void AddImagePickerChoseImage(Action<string> handler)
    {
        AddMethod("PhotoChooserSucceeded", handler);
        AddMethod("AlbumChooserSucceeded", handler);
    }

    public override void RemoveImagePickerChoseImage(Action<string> handler)
    {
        RemoveMethod("PhotoChooserSucceeded", handler);
        RemoveMethod("AlbumChooserSucceeded", handler);
    }

    public override void showAlert(string title, string message, string positiveButton) =>
        Call("ShowAlert", title, message, positiveButton);

    public override void showAlert(string title, string message, string positiveButton, string negativeButton) =>
        Call("ShowAlert", title, message, positiveButton, negativeButton);

    public override void showProgressDialog(string title, string message) => Call("ShowProgressDialog", title, message);

    public override void hideProgressDialog() => Call("HideProgressDialog");

    public override void promptForPhoto(float scaledToSize, PluginPhotoPromptType promptType, float jpegCompression, bool allowsEditing)
    {
        if (promptType == PluginPhotoPromptType.Album)
            Call("PromptForPictureFromAlbum", "Image");
        else
            Call("PromptToTakePhoto", "Photo");
    }

    public override void resizeImageAtPath(string path, float scale, float width, float height) =>
        Call("ScaleImageAtPath", path, scale);

    // the plug-in has no clipboard here
    public override void setPasteboardString(string copiedMessage) { }

    public override void showEmailComposer(string toAddress, string subject, string text, bool isHTML) =>
        Call("ShowEmailComposer", toAddress, subject, text, isHTML);

    public override bool isSMSComposerAvailable() => Call("IsSmsComposerAvailable") is true;
}
