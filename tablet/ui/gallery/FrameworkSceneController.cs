/*
 * Connects the widgets that FrameworkLayout has put into its properties. OnStart links the tabs to
 * the views, gives both lists the same source of rows and fills the combo box. Answers from the
 * combo box, the pop-up and the question all end in the one Answer text, so the last one stands.
 */
using Engine.UI;
using Trevano.UI;
using Trevano.UI.ComboBox;
using Trevano.UI.Commands;
using Trevano.UI.Controls;
using Trevano.UI.Controls.Containers;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Tries what screens are made of: pop-ups, questions, long lists, views in turn and the combo box.</summary>
[UISceneName("GalleryFramework")]
internal sealed class FrameworkSceneController : UISceneController
{
    private const int RowCount = 10_000;

    public TabButton[] Tabs { get; set; } = [];
    public TrvViewStack Views { get; set; } = null!;
    public TrvList Rows { get; set; } = null!;
    public TrvDynamicList DynamicRows { get; set; } = null!;
    public ComboBoxController ComboBox { get; set; } = null!;
    public Button OpenPopUpButton { get; set; } = null!;
    public Button AskButton { get; set; } = null!;
    public Text Answer { get; set; } = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        for (var i = 0; i < Tabs.Length; i++)
        {
            // A copy for each turn. The handler would otherwise see the loop variable after its
            // last step, which is past the end of the views.
            var view = i;
            Listen(Tabs[i].Clicked, () => Show(view));
        }

        Show(0);
        var rows = new SampleRows(RowCount);
        Rows.ListController = rows;
        // The paged list is told to read its data again after it gets the source.
        Rows.InvalidateData();
        DynamicRows.ListController = rows;
        // Starts with the entry at index 1, Domination, which the combo box sample taps by its
        // text.
        ComboBox.CreateList<SampleChoice>(["Capture the flag", "Domination", "Elimination"], 1);
        Listen(ComboBox.ChangedItem, index => Answer.Value = $"You chose \"{ComboBox.Model.Items[index]}\"");
        Listen(OpenPopUpButton.Clicked, OpenSamplePopUp);
        Listen(AskButton.Clicked, Ask);
    }

    /// <summary>
    /// Changes the view and the marked tab together. The samples call it too, so both stay in step
    /// without a tap.
    /// </summary>
    public void Show(int view)
    {
        Views.SelectedIndex = view;
        Tabs.Choose(view);
    }

    private void OpenSamplePopUp() =>
        Open<SamplePopUpController>(popUp => Answer.Value = $"The pop-up answered \"{popUp.Result}\"", "Alex");

    /// <summary>
    /// Anything but a positive click counts as cancelled.
    /// </summary>
    private void Ask() => Run<PromptDialogCommand>(dialog => Answer.Value = dialog.IsPositiveClick ? "You said ok" : "You cancelled",
        args: new PromptDialogCommand.Parameters("Info", "Do you want to go on?", "Ok", "Cancel"));
}
