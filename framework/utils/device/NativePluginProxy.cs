using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;

namespace Trevano.Utils;

/// <summary>
/// The device's own dialogs, photo picker, clipboard and mail. Where the program runs without the device plug-in, as on
/// a desktop, nothing happens and no event comes.
/// </summary>
public static class NativePluginProxy
{
    private static IReadOnlyList<NativePluginBinding>? _plugins;

    static NativePluginProxy() => Statics.OnReset(static () => _plugins = null);

    /// <summary>The plug-ins of this build, found on first use.</summary>
    public static IReadOnlyList<NativePluginBinding> plugins { get => _plugins ??= FindPlugins(); set => _plugins = value; }

    /// <summary>Tells the text of the pressed button.</summary>
    public static event Action<string> alertButtonClickedEvent
    {
        add { foreach (var plugin in plugins) plugin.AddAlertButtonClicked(value); }
        remove { foreach (var plugin in plugins) plugin.RemoveAlertButtonClicked(value); }
    }

    public static event Action promptCancelledEvent
    {
        add { foreach (var plugin in plugins) plugin.AddPromptCancelled(value); }
        remove { foreach (var plugin in plugins) plugin.RemovePromptCancelled(value); }
    }

    public static event Action imagePickerCancelledEvent
    {
        add { foreach (var plugin in plugins) plugin.AddImagePickerCancelled(value); }
        remove { foreach (var plugin in plugins) plugin.RemoveImagePickerCancelled(value); }
    }

    /// <summary>Tells the path of the chosen picture.</summary>
    public static event Action<string> imagePickerChoseImageEvent
    {
        add { foreach (var plugin in plugins) plugin.AddImagePickerChoseImage(value); }
        remove { foreach (var plugin in plugins) plugin.RemoveImagePickerChoseImage(value); }
    }

    public static void showAlert(string title, string message, string positiveButton)
    {
        foreach (var plugin in plugins)
            plugin.showAlert(title, message, positiveButton);
    }

    public static void showAlert(string title, string message, string positiveButton, string negativeButton)
    {
        foreach (var plugin in plugins)
            plugin.showAlert(title, message, positiveButton, negativeButton);
    }

    public static void showProgressDialog(string title, string message)
    {
        foreach (var plugin in plugins)
            plugin.showProgressDialog(title, message);
    }

    public static void hideProgressDialog()
    {
        foreach (var plugin in plugins)
            plugin.hideProgressDialog();
    }

    public static void promptForPhoto(float scaledToSize, PluginPhotoPromptType promptType, float jpegCompression, bool allowsEditing)
    {
        foreach (var plugin in plugins)
            plugin.promptForPhoto(scaledToSize, promptType, jpegCompression, allowsEditing);
    }

    public static void resizeImageAtPath(string path, float scale, float width, float height)
    {
        foreach (var plugin in plugins)
            plugin.resizeImageAtPath(path, scale, width, height);
    }

    public static void setPasteboardString(string copiedMessage)
    {
        foreach (var plugin in plugins)
            plugin.setPasteboardString(copiedMessage);
    }

    public static void showEmailComposer(string toAddress, string subject, string text, bool isHTML)
    {
        foreach (var plugin in plugins)
            plugin.showEmailComposer(toAddress, subject, text, isHTML);
    }

    public static bool isSMSComposerAvailable() =>
        plugins.Aggregate(false, static (available, plugin) => plugin.isSMSComposerAvailable() || available);

    private static List<NativePluginBinding> FindPlugins()
    {
        var missing = new List<NativePluginBinding> { new AndroidNativePluginBinding(), new IosNativePluginBinding() };
        var found = new List<NativePluginBinding>();
        var own = typeof(NativePluginProxy).Assembly;
        foreach (var module in AppDomain.CurrentDomain.GetAssemblies().OrderByDescending(module => module == own))
            missing.RemoveAll(plugin =>
            {
                var isFound = plugin.TryToInit(module);
                if (isFound)
                    found.Add(plugin);
                return isFound;
            });
        return found;
    }
}
