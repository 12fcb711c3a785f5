namespace Zorvex.CorranCustomer.UI;

/// <summary>A screen with an <see cref="IdleTimeOutAttribute"/>.</summary>
public interface IVisitorScreen
{
    /// <summary>The visitor waits for the servers, and is not idle. Never true while the screen waits for him, as at a warning.</summary>
    bool IsSubmitting { get; }
}
