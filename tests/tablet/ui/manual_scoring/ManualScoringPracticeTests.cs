/*
 * Plays each of the practice arena's seven hand-scored game types once, from the set-up to the
 * result and back, and finally asserts that no breaches were recorded.
 */
using Engine;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>The practice arena's games that are scored by hand, from the menu to their result.</summary>
public sealed class ManualScoringPracticeTests : PracticeTest
{
    [Fact]
    public void Every_type_can_be_played()
    {
        OpenMenu();
        // Switched on before the menu scene is opened again, which then offers the entry.
        AppModel.Instance.ManualScoringEnabled = true;
        Open<AdminSceneController>();
        Tap("Manual scoring");
        for (var index = 0; index < 7; index++)
        {
            AwaitButton("Create");
            Current<ManualScoringGameCreationController>().CreateGameView.DrpGameTypes.Value = index;
            Tap("Create");
            Tap("add score");
            Tap("score button");
            Tap(Icon.Back.Name);
            Tap("End");
            // Types that leave the winner to the operator ask here; in the others the one score
            // given decides, so there is a winner.
            if (Shows("Set draw")) Tap("Set draw");
            else Assert.EndsWith(" WINS", Current<ManualScoringGameController>().gameView.endGameText.Value);
            Driver.Seconds(0.6);
            Tap("Exit");
        }

        AssertNoBreaches();
    }
}
