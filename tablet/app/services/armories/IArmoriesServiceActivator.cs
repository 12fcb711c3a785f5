namespace Zorvex.CorranCustomer;

/// <summary>The owner's side of the armories.</summary>
public interface IArmoriesServiceActivator
{
    void Activate();
    void Deactivate();
}
