using System;
using System.Linq;
using System.Reflection;
using Trevano.Core;

namespace Trevano.Utils;

/// <summary>
/// Reaches one platform's device plug-in by the names of its classes, so that a build without the plug-in needs none of
/// them. A call that fails is logged and gives nothing.
/// </summary>
public abstract class NativePluginBinding(string pluginType, string managerType)
{
    protected Type? plugin { get; private set; }
    protected Type? manager { get; private set; }

    public abstract void AddAlertButtonClicked(Action<string> handler);
    public abstract void RemoveAlertButtonClicked(Action<string> handler);
    public abstract void AddPromptCancelled(Action handler);
    public abstract void RemovePromptCancelled(Action handler);
    public abstract void AddImagePickerCancelled(Action handler);
    public abstract void RemoveImagePickerCancelled(Action handler);
    public abstract void AddImagePickerChoseImage(Action<string> handler);
    public abstract void RemoveImagePickerChoseImage(Action<string> handler);
    public abstract void showAlert(string title, string message, string positiveButton);
    public abstract void showAlert(string title, string message, string positiveButton, string negativeButton);
    public abstract void showProgressDialog(string title, string message);
    public abstract void hideProgressDialog();
    public abstract void promptForPhoto(float scaledToSize, PluginPhotoPromptType promptType, float jpegCompression, bool allowsEditing);
    public abstract void resizeImageAtPath(string path, float scale, float width, float height);
    public abstract void setPasteboardString(string copiedMessage);
    public abstract void showEmailComposer(string toAddress, string subject, string text, bool isHTML);
    public abstract bool isSMSComposerAvailable();

    /// <summary>Takes the plug-in's classes from a module; false when it has none, or they were found before.</summary>
    public bool TryToInit(Assembly module)
    {
        if (plugin is not null && manager is not null)
            return false;

        if (module.GetType(pluginType) is not { } foundPlugin || module.GetType(managerType) is not { } foundManager)
        {
            Logger.LogFormat(LogChannel.PluginsException, "Can`t find {0} plugin", GetType().Name);
            return false;
        }

        (plugin, manager) = (foundPlugin, foundManager);
        Logger.LogFormat(LogChannel.Plugins, "Find {0} plugin", GetType().Name);
        return true;
    }

    protected object? Call(string name, params object[] args)
    {
        if (plugin is null || manager is null)
            return null;

        try
        {
            var operation = plugin.GetMethod(name, args.Select(static value => value.GetType()).ToArray())
                ?? throw new MissingMethodException(plugin.Name, name);
            return operation.Invoke(null, args);
        }
        catch (Exception exception)
        {
            Logger.LogException(LogChannel.PluginsException, exception, "Can`t invoke {0}", name);
            return null;
        }
    }

    protected void AddMethod(string eventName, Delegate handler)
    {
        if (plugin is null || manager is null)
            return;

        try
        {
            GetEvent(eventName).AddEventHandler(null, handler);
        }
        catch (Exception exception)
        {
            Logger.LogException(LogChannel.PluginsException, exception, "Can`t invoke {0}", eventName);
        }
    }

    protected void RemoveMethod(string eventName, Delegate handler)
    {
        if (plugin is not null && manager is not null)
            GetEvent(eventName).RemoveEventHandler(null, handler);
    }

    private EventInfo GetEvent(string name) => manager!.GetEvent(name) ?? throw new MissingMemberException(manager.Name, name);
}
