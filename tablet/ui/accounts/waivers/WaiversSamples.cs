/*
 * Stages the waiver screen for a gallery, each sample showing it in another situation. A sample
 * goes through Show, which starts the tablet, loads the real scene with the given settings and
 * lets it settle; only then can it tap, type or reach into the stage. Controls are found by the
 * text they show or the name they were given, so a changed label in the settings or the layout
 * must be changed in the taps too.
 */
using System.Linq;
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.Cloud;
using static Vorbelkantis.UI.Gallery.SampleWaivers;

namespace Zorvex.CorranCustomer.UI;

internal static class WaiversSamples
{
    private const string Rules = "I have read the rules and will follow them", Risk = "I take part at my own risk";
    private const string Wording = "The arena is dark, with ramps, narrow passages and flashing lights. Walk at all times, do not climb "
        + "and keep an arm's length from other players. Follow the marshals: they may end your game if you put yourself or others at risk.";

    /// <summary>
    /// Built anew at each use, so one sample cannot alter the settings of another.
    /// </summary>
    private static WaiverSettings HouseRules => new()
    {
        Title = "Rules and waiver",
        Description = Wording,
        SignatureRequired = true,
        HaveAdditionalFields = true,
        AdditionalFieldsText = "I am signing for a child",
        QuestionDto =
        [
            Statement(1, Rules, isRequired: true),
            Statement(2, Risk, isRequired: true),
            Choice(10, "Have you played here before?", isRequired: true, isMultiple: false, "Yes", "No, this is my first visit"),
            Choice(20, "How did you hear of us?", isRequired: false, isMultiple: true, "From friends", "A poster", "Other"),
            FreeText(3, "Whom do we call in an emergency?", isRequired: true),
            FreeText(4, "The child's name", isRequired: true, isConditional: true),
            Statement(5, "I am the child's parent or guardian", isRequired: true, isConditional: true),
        ],
    };

    [Sample("waiver", SampleShapes.Portrait)]
    private static void ShowAnswered(StageDriver driver)
    {
        Show(driver, HouseRules);
        Tap(driver, Rules, Risk, "No, this is my first visit", "From friends");
        // A field is locked until its answer is selected, so the tap is aimed at its place: it
        // falls through to the row, which selects the answer and activates the field for typing.
        driver.TapAt(driver.MiddleOf(driver.Find("own answer field")));
        driver.Type("School trip");
        Tap(driver, "answer field");
        driver.Type("Ansa Morrend, 555 0142");
    }

    [Sample("waiver-missing", SampleShapes.Portrait)]
    private static void ShowMissing(StageDriver driver)
    {
        Show(driver, HouseRules);
        Tap(driver, Rules);
        // The conditional statement is the last row and must be in view before it can be tapped.
        driver.Stage.Find<WaiversScrollAdapter>()!.List.ScrollTo(int.MaxValue);
        Tap(driver, "I am signing for a child");
        // Gives the row time to unfold its questions before signing is tried with answers still
        // missing.
        driver.Seconds(0.5);
        Tap(driver, "Sign", "Ok");
    }

    /// <summary>
    /// Tests long texts: the wording, fourteen conditions and "Other" are sixteen texts. With one
    /// answer for each, the row is assumed to be 160 + 100 * 16 = 1760 high until measured.
    /// </summary>
    [Sample("waiver-crowded", SampleShapes.Portrait)]
    private static void ShowCrowded(StageDriver driver)
    {
        Show(driver, new WaiverSettings
        {
            Title = "Release of liability, assumption of risk and consent to photographs",
            QuestionDto =
            [
                Statement(1, Wording, isRequired: true),
                Choice(10, "Which of these apply to you, now or in the last twelve months?", isRequired: true, isMultiple: true,
                    [Wording, .. Enumerable.Range(1, 14).Select(static number => $"Condition {number}"), "Other"]),
            ],
        });
        Tap(driver, "Sign", "Ok");
    }

    [Sample("waiver-sending", SampleShapes.Portrait)]
    private static void ShowSending(StageDriver driver)
    {
        Show(driver, HouseRules);
        // Set by hand, with nothing sent, so the locked state stays for the picture.
        driver.Stage.Find<WaiversPopUpView>()!.IsSending = true;
    }

    [Sample("waiver-signature", SampleShapes.Portrait)]
    private static void ShowSignature(StageDriver driver)
    {
        // Without questions no answer can be missing, so nothing in the list holds up the
        // signature.
        Show(driver, new WaiverSettings { Title = "Rules and waiver", Description = Wording, SignatureRequired = true });
        Tap(driver, "Sign");
        Sign(driver);
    }

    private static void Show(StageDriver driver, WaiverSettings waiver)
    {
        SampleTablet.Start(driver);
        CorranCustomerUIManager.LoadScene(typeof(WaiversSceneController), [Opening(waiver)]);
        driver.Settle();
    }

    private static void Tap(StageDriver driver, params string[] texts)
    {
        foreach (var text in texts)
        {
            driver.Tap(text);
            // The next text may appear only through this tap, as "Ok" does after "Sign".
            driver.Settle();
        }
    }
}
