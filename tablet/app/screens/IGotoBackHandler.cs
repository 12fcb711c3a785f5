namespace Zorvex.CorranCustomer;

/// <summary>Answers the back key: the screen, or the pop-up that is open above it.</summary>
public interface IGotoBackHandler
{
    void GotoBack();
}
