using System;
using System.Collections.Generic;
using System.Linq;
using Engine.UI;
using Trevano.Utils;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.CorranCustomer.UI.PopUps.UseCamera;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Shows the player's rewards, and makes room for the next player when he is done or has walked off. Its argument is false when the
/// arena has not said that it added him to the pool.
/// </summary>
public sealed class ProfileSceneReadyState : ProfileSceneWithBackButtonState
{
    private const int kMaxChars = 150;
    private const string kEmptyDescription =
        "<size=25>Welcome to Zorvex!</size>\nPlay games on arena, earn XP\nand unlock new awesome\nweapons, player types and rewards";
    private const double SecondsWithoutInput = 8;

    /// <summary>Whoever poses for a photo has not walked off, though he touches nothing.</summary>
    private const double ExtraSecondsToPose = 12;

    private bool _hadTimeToPose;

    /// <summary>The arena does not have the player, as far as is known.</summary>
    private bool _isMissing;

    private static IPlayersPoolEndpoint Pool => CorranGateway.Instance.PlayersPool;

    /// <summary>The rewards of the highest level reached that has any; null when there are none.</summary>
    public static string? GetRankingsTextDescription(PagingProxy<ArenaLevelRankingInfo>? rankings, int level)
    {
        if (rankings is null || level <= 0) return null;
        for (var position = Math.Min(level, rankings.Count) - 1; position >= 0; position--)
        {
            // a kind of reward that is not known here has no name
            var names = rankings.GetValue(position)!.Rankings
                .Where(static reward => reward.Name.Length > 0)
                .Select(static reward => StringUtil.UppercaseFirstLetter(reward.Name)!).ToList();
            if (names.Count == 0) continue;
            var text = "Unlocked " + Enumerate(names);
            return text.Length > kMaxChars ? text[..kMaxChars] + "..." : text;
        }
        return null;
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.EnableButtons(true);
        _isMissing = args is [false];
        Listen(View.BtnAddToGame.Clicked, OnAddToGameClick);
        if (Model.Rankings is { } rankings)
        {
            Listen(rankings, ShowRewards);
            AtRelease(rankings.Abandon);
        }
        ShowRewards();
        if (_isMissing)
        {
            RepeatedRequest.SendOnEachLink(Lifetime, Pool.GetPlayersInPool, OnPoolKnown, ShowWarning);
            Listen(Pool.PlayerAddedToPool, OnAddedByStaff);
        }
        ArmTimeOut();
    }

    protected override void HandleFrame()
    {
        base.HandleFrame();
        if (Visitor.IsActive) ArmTimeOut();
    }

    protected override void OnScheduledUpdate()
    {
        if (_hadTimeToPose || Host.Stage!.Find<UseCameraPopUpController>() is null)
        {
            Visitor.Forget();
            return;
        }
        _hadTimeToPose = true;
        ScheduleUpdate(ExtraSecondsToPose, repeat: false);
    }

    private void OnAddToGameClick()
    {
        if (_isMissing) Controller.StateMachine.ApplyState<ProfileAddToPoolState>();
        else ReturnToSignIn();
    }

    /// <summary>Another attempt would take him out of the deck that they gave him.</summary>
    private void OnAddedByStaff(PlayerAddedToPoolNotification news)
    {
        if (news.Player.Profile.Id == Model.Profile.PlayerId) ShowWhether(isMissing: false);
    }

    private void OnPoolKnown(Dictionary<int, List<PlayerInPoolDto>> pool)
    {
        if (IsIn(pool)) ShowWhether(isMissing: false);
        // who has a team already need not wait for one
        else AtRelease(RepeatedRequest.Send(
            CorranGateway.Instance.Games.GetActiveGame, game => ShowWhether(isMissing: !IsIn(game.Message)), ShowWarning).Dispose);
    }

    private void ShowWhether(bool isMissing)
    {
        _isMissing = isMissing;
        ShowWarning();
    }

    private void ShowWarning() => View.TxtWarning.Active = _isMissing;

    private static string Enumerate(List<string> names) =>
        names is [var only] ? only : $"{string.Join(", ", names[..^1])} and {names[^1]}";

    private void ArmTimeOut()
    {
        _hadTimeToPose = false;
        if (!IsViewMode) ScheduleUpdate(SecondsWithoutInput, repeat: false);
    }

    private void ShowRewards()
    {
        var rewards = GetRankingsTextDescription(Model.Rankings, Model.Profile.Arena?.Level ?? 0);
        // the names of rewards come from the cloud and could hold a tag
        View.TxtDescription.HasTags = rewards is null;
        // the first line is a heading, which 25 is too small for on this canvas
        View.TxtDescription.Value = rewards ?? kEmptyDescription.Replace("<size=25>", $"<size={TextStyle.DisplayS.Size}>");
    }
}
