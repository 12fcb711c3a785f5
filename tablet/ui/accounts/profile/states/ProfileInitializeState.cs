/*
 * Fills the view from the model and picks the next state: straight to ready in view mode,
 * otherwise first into the pool.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows who has signed in.</summary>
public sealed class ProfileInitializeState : ProfileSceneWithBackButtonState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var career = Model.Profile.Arena;
        View.Model = Model;
        View.StatsView.Model = View.ProfileLevelView.Model = career is { IsEmpty: false } ? career : null;
        View.MemberIco.Active = career is { Membership: true };
        View.PlayerIcon.Model = new ProfileAvatar(Model.Profile);
        // Has to be set before the next state, which listens to it. Without an arena it stays null
        // and the welcome text shows.
        if (AppModel.Instance.Arena is { } arena) Model.Rankings = new ArenaRankingsPagingProxy(arena.Id, career?.Level ?? 0);

        // Without an argument the ready state does not take the player for missing.
        if (IsViewMode) Controller.StateMachine.ApplyState<ProfileSceneReadyState>();
        else Controller.StateMachine.ApplyState<ProfileAddToPoolState>();
    }
}
