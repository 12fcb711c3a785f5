/*
 * Binds a player's model to the parts of a ScoreRow. Make builds the row first and attaches the
 * view to its root. From then on each change of the model rewrites the texts, while the team
 * colour comes separately through SetColor, as the model's change does not set it.
 */
using Engine;
using Trevano.UI;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The cell of a player on a scoreboard.</summary>
public sealed class PlayerView : TrvComponentWithModel<ScorePlayerModel>
{
    private readonly ScoreRow _row;
    private bool _hasLoadEnded;

    private PlayerView(ScoreRow row)
    {
        _row = row;
        Avatar = row.Avatar.Host.Add<ProfileImage>();
        // Kept as a flag of its own, so that IsComplete also turns true when a load has ended
        // without a picture.
        Avatar.AvatarLoaded.Add(() => _hasLoadEnded = true);
    }

    private ProfileImage Avatar { get; }

    /// <summary>The picture is there, or it is known that there will be none.</summary>
    public bool IsComplete => Avatar.HasNoAvatar || Avatar.IsAvatarLoaded || _hasLoadEnded;

    public static PlayerView Make()
    {
        var row = new ScoreRow();
        return row.Root.Add(new PlayerView(row));
    }

    public void SetColor(Color color) => _row.ShowTeam(color);

    protected override void OnApplyModel(ScorePlayerModel? model)
    {
        base.OnApplyModel(model);
        // An emptied cell forgets its picture, so the next player finds no id to compare with and
        // gets a fresh one.
        if (model is null) Avatar.Model = null;
    }

    protected override void OnModelChanged(ScorePlayerModel model)
    {
        ShowAvatar(model);
        _row.Nickname.Value = model.Nickname;
        _row.Kills.Value = $"{model.Kills}";
        _row.Deaths.Value = $"{model.Deaths}";
        _row.Accuracy.Value = $"{model.Accuracy} %";
        _row.ShowType(model.PlayerTypeName);
        _row.Score.Value = $"{model.Score}";
    }

    private void ShowAvatar(ScorePlayerModel player)
    {
        // Figures change far more often than players do; the same id keeps the picture and does
        // not load it again.
        if (Avatar.Model?.UserGlobalId == player.Id) return;
        // Cleared before the new model is set: if loading ended during that step, clearing
        // afterwards would wipe out the news.
        _hasLoadEnded = false;
        Avatar.Model = new ProfileAvatar(player.Id, player.AvatarUrl);
    }
}
