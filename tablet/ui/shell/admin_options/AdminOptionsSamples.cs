/*
 * Stages the options screen for the gallery: with an account, without posting, and with the
 * developer panel open. All three go through Show, which stores the app id, starts an arena,
 * passes through the main menu and then opens the options. What a sample adds of its own comes
 * after that, when the screen stands.
 */
using Engine;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI;

internal static class AdminOptionsSamples
{
    [Sample("admin-options")]
    private static void WithAccount(StageDriver driver)
    {
        var view = Show(driver, appId: "sample");
        // Puts in by hand what a logged-in account would show. It has to follow Show, as the
        // account command writes to the same controls when it refreshes.
        view.TxtNoAccount.Value = "";
        view.TxtLogin.Value = "LogOut";
        view.FacebookProfile.Host.Active = true;
        driver.Settle();
        view.FacebookProfile.Name.Value = "Harbour Lane Arena";
        view.FacebookProfile.Avatar.Host.Active = true;
        driver.Settle();
    }

    [Sample("admin-options-without-posting", SampleShapes.Portrait)]
    private static void WithoutPosting(StageDriver driver) => Show(driver, appId: "");

    [Sample("developer-panel")]
    private static void DeveloperPanel(StageDriver driver)
    {
        SampleTablet.Current.Settings["DeveloperPanel"] = "true";
        Show(driver, appId: "");
        // Writes 70 entries whose seconds come from a whole-number division: gun 1 gives 12:00:00,
        // guns 2 and 3 give 12:00:01, and gun 70 gives 12:00:35.
        for (var gun = 1; gun <= 70; gun++)
            DebugPanel.Instance.Console.Append($"Warning:\nVorbelkantis 12:00:{gun / 2:00} [Armory]: Gun with id '{gun} not found");
        DebugPanel.Instance.State = DebugPanelState.Activate;
        driver.Settle();
    }

    private static AdminOptionsSceneView Show(StageDriver driver, string appId)
    {
        SampleTablet.Current.Settings["Facebook:AppId"] = appId;
        SampleGames.StartForOperator(driver);
        AppModel.Instance.ManualScoringEnabled = true;
        // the menu loads the battle coins
        driver.Show("Admin");
        driver.Settle();
        driver.Show("AdminOptions");
        // Longer than the 0.5 seconds that AdminOptionsGetFacebookAccount waits before it
        // refreshes, so a refresh begun as the screen opens comes before the sample's own changes.
        driver.Seconds(1);
        return driver.Stage.Find<AdminOptionsSceneView>()!;
    }
}
