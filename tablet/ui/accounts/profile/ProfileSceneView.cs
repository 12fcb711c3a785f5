using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.Utils;
using Velkan.UI.Profile.Components;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The controls of the profile screen.</summary>
public sealed class ProfileSceneView : TrvComponentWithModel<ProfileSceneModel>
{
    public Text TxtTitle { get; set; } = null!;
    public Text TxtFullName { get; set; } = null!;
    public Text TxtNickName { get; set; } = null!;
    public Text TxtDescription { get; set; } = null!;
    public SceneObject MemberIco { get; set; } = null!;
    public SceneObject PanelAccountConfirmed { get; set; } = null!;

    /// <summary>Says that the player could not be put into the pool.</summary>
    public SceneObject TxtWarning { get; set; } = null!;

    public ProfileImage PlayerIcon { get; set; } = null!;

    /// <summary>Lies over <see cref="PlayerIcon"/>, so that an old picture that arrives late cannot replace the new one.</summary>
    public Image NewPhoto { get; set; } = null!;

    public ProfileSceneLevelView ProfileLevelView { get; set; } = null!;
    public ProfileSceneStatsView StatsView { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
    public Button BtnPlayerIcon { get; set; } = null!;
    public Button BtnAddToGame { get; set; } = null!;
    public SceneObject LoadingFader { get; set; } = null!;

    /// <summary>Off while the arena's answer is awaited.</summary>
    public void EnableButtons(bool isEnabled) =>
        BtnBack.Interactable = BtnPlayerIcon.Interactable = BtnAddToGame.Interactable = isEnabled;

    protected override void OnModelChanged(ProfileSceneModel model)
    {
        TxtTitle.Value = ProfileSceneModel.ArenaName;
        TxtFullName.Value = StringUtil.UppercaseFirstLetter(model.PlayerName.Trim()) ?? "";
        TxtNickName.Value = StringUtil.UppercaseFirstLetter(model.NickName) ?? "";
        PanelAccountConfirmed.Active = !model.AccountConfirmed;
    }
}
