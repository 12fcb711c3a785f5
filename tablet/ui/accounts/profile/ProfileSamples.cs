/*
 * Shows the profile screen in the gallery for a regular player, a newcomer and one whose names and
 * numbers are very long. Each sample hands its player to Show, which loads the scene, answers the
 * request for the pool and fills in the rewards.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.UI;

internal static class ProfileSamples
{
    [Sample("player-profile", SampleShapes.Portrait)]
    private static void ShowRegular(StageDriver driver) => Show(driver,
        new(SampleWaivers.Player(new PlayerArenaProfile(12, 1250, 2000, 18, 11, 214, 147, 43, membership: true)), AccountConfirmed: true),
        rewards: "Unlocked Pistol, Rifle, Shotgun, Night Scope and Medic");

    [Sample("player-profile-new", SampleShapes.Portrait)]
    private static void ShowNewcomer(StageDriver driver) => Show(driver, new(SampleWaivers.Player(), AccountConfirmed: false));

    [Sample("player-profile-crowded", SampleShapes.Portrait)]
    private static void ShowCrowded(StageDriver driver)
    {
        var names = new PlayerGlobalProfile("Bartholomew the Unstoppable", "Bartholomew", "Featherstonehaugh-Cholmondeley", true, "");
        var career = new PlayerArenaProfile(128, 12_345_678, 13_000_000, 10_482, 9_911, 1_284_551, 1_003_870, 100, membership: true);
        // A refused admission and an unconfirmed account bring up both notices, which leaves the
        // least room. The rewards have 150 characters and three dots, the longest text that
        // GetRankingsTextDescription returns.
        Show(driver, new(new VelkanPlayer(12, names, career), AccountConfirmed: false), isAdmitted: false,
            rewards: "Unlocked Heavy Machine Gun, Plasma Rifle, Double-barrelled Shotgun, Night Scope, Field Medic, Smoke Grenade, "
                + "Ten Minutes Of Free Play and A Large Lemo...");
    }

    private static void Show(StageDriver driver, ProfileSceneController.InputParams player, bool isAdmitted = true, string? rewards = null)
    {
        var arena = SampleTablet.Start(driver);
        // Must come before the scene loads, since its first states send this request at once.
        arena.Hold(ENTER_PLAYER_TO_ARENA);
        CorranCustomerUIManager.LoadScene(typeof(ProfileSceneController), [player]);
        driver.Settle();
        var screen = driver.Stage.Find<ProfileSceneController>()!;
        // samples have no cloud to ask for the rewards
        screen.Model.Rankings = null;
        // The reply leads to ProfileSceneReadyState, which reads Rankings as it starts, so they
        // must be null by now.
        arena.Reply(ENTER_PLAYER_TO_ARENA, isAdmitted ? "" : "'ResultCode':'Fault'");
        driver.Settle();
        // Comes last because the ready state writes the welcome text when it starts.
        if (rewards is not null) screen.View.TxtDescription.Value = rewards;
    }
}
