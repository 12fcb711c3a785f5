using Engine;
using Trevano.Core;
using Trevano.UI.ComboBox.State;

namespace Trevano.UI.ComboBox;

/// <summary>A choice that opens into a list of entries and closes again with or without another choice.</summary>
public class ComboBoxController : TrvComponent, IStateMachineContainer
{
    public ComboBoxController() => StateMachine = new StateMachine(this);

    /// <summary>An entry was touched; tells its index.</summary>
    public Signal<int> ChangedItem { get; } = new();

    /// <summary>The closed box was touched.</summary>
    public Signal ItemSelected { get; } = new();

    public Color NotInteractableColor { get; set; } = Color.FromBytes(155, 155, 155);
    public Color InteractableColor { get; set; } = Color.White;
    public StateMachine StateMachine { get; }

    /// <summary>Null before <see cref="CreateList{T}"/>.</summary>
    public ComboBoxModel Model { get; private set; } = null!;

    /// <summary>Set by the layout.</summary>
    public ComboBoxView View { get; set; } = null!;

    public virtual SceneObject HostObject => Host;

    public virtual bool Interactable
    {
        get => View.CanvasGroup.Interactable;
        set
        {
            var color = value ? InteractableColor : NotInteractableColor;
            View.CanvasGroup.Interactable = value;
            View.CanvasGroup.Alpha = color.A;
            foreach (var title in View.TxtTittles)
                title.Color = color;
        }
    }

    /// <summary>Gives the box its choices; <typeparamref name="T"/> is the class of the entries.</summary>
    public void CreateList<T>(string[] items, int indexOfCurrentItem) where T : ComboBoxItem
    {
        Model = new ComboBoxModel(typeof(T), items, indexOfCurrentItem);
        StateMachine.ApplyState<ClosedComboboxState>();
    }

    // the states say themselves what follows
    public virtual void Next(StateCommand previousState) { }

    internal void Open()
    {
        ItemSelected.Raise();
        StateMachine.ApplyState<OpenedComboboxState>();
    }

    internal void Choose(ComboBoxItem item)
    {
        Model.CurrentItemIndex = item.Index;
        Model.SetChanged();
        ChangedItem.Raise(item.Index);
        Close();
    }

    internal void Close() => StateMachine.ApplyState<ClosedComboboxState>();
}
