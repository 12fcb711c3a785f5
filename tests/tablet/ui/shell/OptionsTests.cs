/*
 * Drives the options screen and compares what its toggles and deck list show with what has been
 * written to the settings file. View reads the live screen, while Saved loads the stored model at
 * each use, so a change that reached only the memory is noticed. OpenOptions starts from the menu,
 * so OpenMenu has to run before it.
 */
using System.IO;
using Engine;
using Trevano.Data;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>The operator changes the tablet's settings.</summary>
public sealed class OptionsTests : ScriptedTest
{
    private static AdminOptionsSceneView View => Current<AdminOptionsSceneController>().View;
    private static AppModel Saved => AppModel.Load(StorageType.Documents, AppModel.FILE_NAME);

    [Fact]
    public void Each_change_is_saved_at_once_and_counts_on_the_other_screens()
    {
        OpenMenu();
        Assert.False(Shows("Manual scoring"));
        OpenOptions();
        Assert.Equal((false, true, false), (View.TglManualScoring.isOn, View.TglAutoLogin.isOn, View.TglViewMode.isOn));

        Tap(View.TglManualScoring);
        Assert.Equal((true, true, false), (Saved.ManualScoringEnabled, Saved.IsAutoLoginEnabled, Saved.IsViewModeEnabled));
        Tap(View.TglAutoLogin);
        // Automatic login starts switched on, so one tap turns it off. View mode is checked too,
        // because a tap may change only its own setting.
        Assert.Equal((false, false), (Saved.IsAutoLoginEnabled, Saved.IsViewModeEnabled));
        Tap(View.TglViewMode);
        Choose("On Deck 1", "On Deck 3");
        Assert.Equal((true, 3), (Saved.IsViewModeEnabled, Saved.DefaultDeckId));

        Press(Key.Escape);
        Await<AdminSceneController>();
        Await("Manual scoring");
        OpenOptions();
        Assert.True(Shows("On Deck 3") && View.TglViewMode.isOn);
    }

    [Fact]
    public void A_deck_that_does_not_exist_stays_saved_until_one_is_picked_even_the_first()
    {
        OpenMenu();
        // Has to be set before the options open, so that the screen meets a deck for which its
        // list has no entry.
        AppModel.Instance.DefaultDeckId = 7;
        OpenOptions();
        Tap(View.TglViewMode);
        // The toggle saves the settings while the list shows "On Deck 1". The stored 7 must
        // survive that, not be replaced by the deck on display.
        Assert.Equal(7, Saved.DefaultDeckId);

        // Picks the entry that is already shown. It still counts as a choice and turns the saved 7
        // into 1.
        Choose("On Deck 1", "On Deck 1");
        Assert.Equal(1, Saved.DefaultDeckId);
    }

    [Fact]
    public void A_setting_that_cannot_be_saved_says_so()
    {
        Log.Expect("The settings can not be saved");
        OpenMenu();
        OpenOptions();
        var file = Assert.Single(Directory.GetFiles(Folder, AppModel.FILE_NAME + "*"));
        File.Delete(file);
        // A folder that bears the file's name makes the next save fail. The file has to go first,
        // since both cannot share one name.
        Directory.CreateDirectory(file);

        Tap(View.TglViewMode);
        CloseWarning("Can not save the settings. The change will be lost when the application is restarted");
    }

    [Fact]
    public void Without_an_application_id_posting_is_switched_off_and_nothing_complains()
    {
        OpenMenu();
        OpenOptions();
        Driver.Seconds(1);

        Assert.True(Shows("Posting is switched off"));
        Assert.False(CanTap("LogIn") || Shows("Can not init facebook SDK"));
    }

    [Fact]
    public void The_reset_code_screen_opens_for_staff_and_leads_back_to_the_options()
    {
        OpenMenu();
        OpenOptions();
        Tap("Edit");
        Await<PasswordResetSceneController>();
        Settle();

        Press(Key.Escape);
        Await<AdminOptionsSceneController>();
    }

    private void OpenOptions()
    {
        Tap("Options");
        Await<AdminOptionsSceneController>();
        Settle();
    }
}
