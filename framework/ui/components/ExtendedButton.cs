/*
 * Wraps the button on its object, adding one if there is none, and offers two routes for a click:
 * the button's own signal, which also feeds UIManager, and PointerClick, raised from the pointer
 * event.
 */
using Engine;
using Engine.UI;

namespace Trevano.UI;

/// <summary>Adds clicks with pointer data to the button on its object, and reports every click to <see cref="UIManager"/>.</summary>
public sealed class ExtendedButton : Component, IPointerClickHandler
{
    private Button? _button;
    private Text? _label;

    public PointerEvent PointerClick { get; } = new();

    public Signal onClick { get => Button.Clicked; set => Button.Clicked = value; }

    public Image? Icon => Button.Image;

    public Text? Label => _label ??= Host.GetInChildren<Text>(includeInactive: true);

    public bool Interactable { get => Button.Interactable; set => Button.Interactable = value; }

    private Button Button => _button ??= Host.Get<Button>() ?? Host.Add<Button>();

    protected override void HandleWake()
    {
        base.HandleWake();
        Button.Clicked.Add(() => UIManager.FireButtonClicked(this));
    }

    public void OnPointerClick(PointerData pointer)
    {
        // The pointer event arrives here apart from the button's signal, so a disabled button has
        // to be filtered out by hand.
        if (!Button.IsInteractable)
            return;

        // Listeners that take the data run before those without it, whatever order they were added
        // in.
        PointerClick.Invoke(pointer);
        PointerClick.Invoke();
    }
}
