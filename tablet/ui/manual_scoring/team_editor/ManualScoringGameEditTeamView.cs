/*
 * Keeps the parts of both pages in one place and has no logic of its own. EditTeamLayout fills the
 * properties while it builds the pages, and they are null until then. EditTeamCommand works on the
 * team page and hands the same view on to AddVelkanCommand.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>The two pages of the team editor: the team, and the registered players on offer for it.</summary>
public sealed class ManualScoringGameEditTeamView : TrvComponent
{
    public SceneObject EditTeamContainer { get; set; } = null!;
    public TeamTint TitleImage { get; set; } = null!;
    public Text TitleText { get; set; } = null!;
    public InputField TeamName { get; set; } = null!;
    /// <summary>
    /// Holds both add buttons, so that one switch hides them together.
    /// </summary>
    public SceneObject AddButtons { get; set; } = null!;
    public Button AddPlayerButton { get; set; } = null!;
    public Button AddVelkanButton { get; set; } = null!;
    public ManualGameEditTeamScrollAdapter EditTeamScroll { get; set; } = null!;
    public Button CancelButton { get; set; } = null!;
    public Button SaveButton { get; set; } = null!;

    /// <summary>
    /// Starts hidden, on top of the team page.
    /// </summary>
    public SceneObject AddVelkanContainer { get; set; } = null!;
    public TabButton VelkanTab { get; set; } = null!;
    public TabButton OnDeckTab { get; set; } = null!;
    public InputField InputSearch { get; set; } = null!;
    public ManualGameEditTeamScrollAdapter AddVelkanScroll { get; set; } = null!;
    /// <summary>
    /// Starts visible, in the same space as AddVelkanScroll and LoadingFault.
    /// </summary>
    public SceneObject LoadingFader { get; set; } = null!;
    public SceneObject LoadingFault { get; set; } = null!;
    public Button AddVelkanCancelButton { get; set; } = null!;
    public Button AddVelkanSaveButton { get; set; } = null!;
}
