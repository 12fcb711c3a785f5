/*
 * Lays out the button kinds of the kit side by side for the gallery: the four text styles in each
 * state, then variants with icons and sizes, icon buttons and menu tiles. Nothing here reacts to a
 * tap. The states are posed, so they can be seen without touching the screen, and InAllStates
 * builds each row of four from a single factory method.
 */
using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class ButtonsPage
{
    /// <summary>
    /// The name doubles as the label of the button. Normal has no state to pose and passes null on
    /// to Posed.
    /// </summary>
    private static readonly (string Name, ControlState? State)[] States =
        [("Normal", null), ("Pressed", ControlState.Pressed), ("Focused", ControlState.Focused), ("Disabled", ControlState.Disabled)];

    public static SceneObject Make() => Scroll(Space.M,
        Sides(Space.M,
            Column(Space.M,
                Section("Buttons: primary, secondary, quiet, danger"),
                InAllStates(Primary),
                InAllStates(Secondary),
                InAllStates(Quiet),
                InAllStates(Danger)),
            Column(Space.M,
                Section("With a sign, and larger"),
                Row(Space.M,
                    Secondary(Icon.Edit, "Edit"),
                    Quiet("Cancel").Large(),
                    Secondary(Icon.Check, "Apply").Large(),
                    Primary(Icon.Play, "Ready").ExtraLarge()),
                Section("Icon buttons"),
                Row(Space.M,
                    IconButton(Icon.Edit),
                    FilledIconButton(Icon.Edit),
                    FilledIconButton(Icon.Edit).Posed(ControlState.Pressed),
                    FilledIconButton(Icon.Edit).Posed(ControlState.Focused),
                    FilledIconButton(Icon.Edit).Posed(ControlState.Disabled)))),
        Section("Menu tiles"),
        Grid(2, 4, Space.M,
            MainTile(Icon.Plus, "Create new game").Across(2),
            Tile(Icon.Play, "Manage active games"),
            Tile(Icon.Players, "Manage pool"),
            DangerTile(Icon.Trash, "Clear session"),
            KioskTile(Icon.Player, "I have an account")));

    /// <summary>
    /// Calls the factory once for each entry of States, as every state needs a button of its own:
    /// Primary gives four buttons, labelled Normal to Disabled. The cast makes ConvertAll return an
    /// array of SceneObject, which Row takes.
    /// </summary>
    private static SceneObject InAllStates(Func<string, Button> make) =>
        Row(Space.M, Array.ConvertAll(States, s => (SceneObject)make(s.Name).Posed(s.State)));
}
