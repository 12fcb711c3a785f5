namespace Trevano.Core;

/// <summary>Is told when a model it registered with has changed.</summary>
public interface IObserver
{
    void OnObjectChanged(Observable observable);
}
