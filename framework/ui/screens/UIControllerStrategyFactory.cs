/*
 * Makes a strategy for the given controller; null means none.
 */
namespace Trevano.UI;

public interface UIControllerStrategyFactory
{
    UIControllerStrategy? CreateStrategy(UIController controller);
}
