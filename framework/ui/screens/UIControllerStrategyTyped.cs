/*
 * Hands a strategy its controller as T; the cast throws for another class.
 */
namespace Trevano.UI;

/// <inheritdoc cref="UIControllerStrategy"/>
public abstract class UIControllerStrategyTyped<T> : UIControllerStrategy where T : UIController
{
    public new T Controller
    {
        get => (T)base.Controller!;
        set => SetController(value);
    }
}
