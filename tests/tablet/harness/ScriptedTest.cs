using System;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Vorbelkantis.Tests;

/// <summary>A tablet whose arena says what the test wants. What is done here settles; <see cref="Arena"/> itself runs no frame.</summary>
public abstract class ScriptedTest : TabletTest
{
    // with no server to wait for, a wait that fails can say so soon
    protected ScriptedTest() => (Arena, Driver.Patience) = (SampleTablet.Current.Arena, TimeSpan.FromSeconds(8));

    protected SampleArena Arena { get; }

    /// <summary>Shows the menu to an operator whose arena has a game of two teams.</summary>
    protected void OpenMenu(GameStateDto game) => OpenMenu(SampleLiveGame.Make(game));

    protected void OpenMenu(ActiveGameDto game)
    {
        Arena.Game = game;
        OpenMenu();
    }

    protected void GameBecomes(GameStateDto state) => Settled(() => Arena.GameBecomes(state));

    protected void Notify(CorranCutomerNotification notification) => Settled(() => Arena.Notify(notification));

    protected void Notify(string type, string members = "") => Settled(() => Arena.Notify(type, members));

    /// <inheritdoc cref="SampleArena.Reply(CorranCustomerRequestType)"/>
    protected void Reply(CorranCustomerRequestType type) => Settled(() => Arena.Reply(type));

    protected void Reply(CorranCustomerRequestType type, string members) => Settled(() => Arena.Reply(type, members));

    /// <inheritdoc cref="SampleArena.Fail"/>
    protected void Fail(CorranCustomerRequestType type) => Settled(() => Arena.Fail(type));

    /// <summary>A request that is held goes unanswered; the one that the tablet sends after its pause is answered.</summary>
    protected void AnswerSecondAttempt(CorranCustomerRequestType type)
    {
        Fail(type);
        Driver.Seconds(RepeatedRequest.SecondsOfPause + 0.1);
        Reply(type);
    }

    protected void LinkGoesDown() => Settled(() => Arena.GoTo(CorranClientState.Connecting));

    protected void LinkComesBack() => Settled(() => Arena.GoTo(CorranClientState.Connected));

    private void Settled(Action action)
    {
        action();
        Settle();
    }
}
