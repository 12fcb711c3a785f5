using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The card of a medal.</summary>
public sealed class GameMedalsItemComponent : TrvComponentWithModel<GameMedalsItemModel>
{
    private const float GlowShare = 0.35f, RiseHeight = 32, RiseTime = 0.3f, SecondsBetweenCards = 0.06f;

    /// <summary>All that is seen of the card: it can move, where the card itself is held by the layout.</summary>
    public CanvasGroup Face { get; set; } = null!;
    public Image Header { get; set; } = null!;
    public Text Title { get; set; } = null!;

    /// <summary>Only the cards of the best players have one.</summary>
    public Fade? Glow { get; set; }
    public Image Medal { get; set; } = null!;
    public SceneObject CountDisc { get; set; } = null!;
    public Text Count { get; set; } = null!;
    public ProfileImage Avatar { get; set; } = null!;
    public Text Nickname { get; set; } = null!;
    public Text Description { get; set; } = null!;

    /// <summary>Comes up from below, a moment after the card before it.</summary>
    public void Rise(int cardsBefore)
    {
        ShowRisen(0);
        Stage.Current.Tweens.Start(Host, RiseTime, ShowRisen, curve: Curve.CubicOut, delay: cardsBefore * SecondsBetweenCards);
    }

    protected override void OnModelChanged(GameMedalsItemModel model)
    {
        Header.Color = model.TeamColor;
        Glow?.Color = Color.Lerp(Theme.Panel, model.TeamColor, GlowShare);
        (Title.Value, Title.Color) = (model.MedalTitle, TeamColors.InkOn(model.TeamColor));
        Medal.Sprite = MedalPictures.Named(model.MedalSpriteName);
        CountDisc.Active = model.PlayerMedal.CountMedals > 1;
        Count.Value = $"{model.PlayerMedal.CountMedals}";
        Avatar.Model = new ProfileAvatar(model.PlayerId, model.AvatarUrl);
        Nickname.Value = model.PlayerNick;
        Description.Value = model.Description;
    }

    private void ShowRisen(float share) => (Face.Alpha, Face.Rect.AnchoredPosition) = (share, new Vector2(0, RiseHeight * (share - 1)));
}
