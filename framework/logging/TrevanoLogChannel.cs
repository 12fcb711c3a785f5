namespace Trevano.Core;

/// <summary>The log channel of the framework's controls and dialogs.</summary>
public enum TrevanoLogChannel
{
    UI,
}
