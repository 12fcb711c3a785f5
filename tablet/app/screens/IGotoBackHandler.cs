namespace Zorvex.CorranCustomer;

/// <summary>Knows the way back: a pop-up, a screen, or a state that answers in the place of its screen.</summary>
public interface IGotoBackHandler
{
    void GotoBack();
}
