/*
 * Registers observers and announces changes to them; Observable implements it.
 */
namespace Trevano.Core;

public interface IObservable
{
    void SetChanged();

    void AddObserver(IObserver observer);

    void RemoveObserver(IObserver observer);
}
