/*
 * Stages the weapon change pop-up for the gallery with different loadouts and sheets. The samples
 * all end up in Open, which starts a sample game, shows the admin screen and opens the pop-up with
 * a loadout to edit and one that stands for the arena's report. Those of the lists start from
 * ShowLoadout and then tap the button that leads to their sheet.
 */
using System.Linq;
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

internal static class WeaponChangePopUpSamples
{
    /// <summary>
    /// The two loadouts differ in the primary weapon alone, so that is the one slot that counts as
    /// edited.
    /// </summary>
    [Sample("weapon-change", SampleShapes.Portrait)]
    private static void ShowLoadout(StageDriver driver) => Open(driver, Loadout("Longview"), Loadout("Burst Rifle"));

    [Sample("weapon-change-empty", SampleShapes.Portrait)]
    private static void ShowEmpty(StageDriver driver) => Open(driver, new PlayerWeaponSettingsDto(), new PlayerWeaponSettingsDto());

    [Sample("weapon-change-crowded", SampleShapes.Portrait)]
    private static void ShowCrowded(StageDriver driver)
    {
        // Makes each sample gun available and sets no slot, which gives a long row of available
        // weapons to scroll.
        var all = new PlayerWeaponSettingsDto { AvailabledWeaponTypeIds = [.. SampleWeapons.Guns.Select(static gun => gun.Id)] };
        Open(driver, all, Loadout("Longview"));
        driver.Wheel(driver.Find("Abilities"), -40);
        driver.Seconds(1);
    }

    [Sample("weapon-change-picker", SampleShapes.Portrait)]
    private static void ShowPicker(StageDriver driver) => ShowList(driver, "Primary");

    [Sample("weapon-change-melee", SampleShapes.Portrait)]
    private static void ShowMeleePicker(StageDriver driver) => ShowList(driver, "Melee");

    [Sample("weapon-change-available", SampleShapes.Portrait)]
    private static void ShowAvailable(StageDriver driver) => ShowList(driver, "Edit");

    private static void ShowList(StageDriver driver, string button)
    {
        // Open settles the pop-up before it returns, so the button is there to be tapped.
        ShowLoadout(driver);
        driver.Tap(button);
        driver.Settle();
    }

    /// <summary>
    /// The Mode attachment is left unset, so the sample has an empty slot beside filled ones.
    /// </summary>
    private static PlayerWeaponSettingsDto Loadout(string primary) => new()
    {
        PrimaryWeaponTypeId = primary,
        SecondaryWeaponTypeId = "Sparrow",
        MeleeWeaponTypeId = "Sword",
        LeftAttachmentWeaponTypeId = "Patch Kit",
        RightAttachmentWeaponTypeId = "Flash Puck",
        AvailabledWeaponTypeIds = ["Hailstorm", "Wide Bore", "Dune Carbine"],
    };

    private static void Open(StageDriver driver, PlayerWeaponSettingsDto start, PlayerWeaponSettingsDto reported)
    {
        SampleGames.StartForOperator(driver);
        driver.Show("Admin");
        driver.Frames(10);
        UIManager.OpenPopUp<WeaponChangePopUpController>(
            new WeaponChangePopUpController.Parameters(1, SampleWeapons.OfGame, start, reported));
        driver.Settle();
    }
}
