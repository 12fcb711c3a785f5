using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

namespace Vorbelkantis.Tests.UI;

/// <summary>A tablet that displays a box of the scripted arena.</summary>
public abstract class BoxTest : ScriptedTest
{
    protected const string Waiting = "Waiting for the game", HoldTime = "Hold time:", HoldAlert = "Keep holding";
    protected const string Forbidden = "Forbidden to activate";

    protected static readonly Vector2 Middle = new(1280, 800), Corner = new(2400, 1500);

    protected SampleBox Show(SampleBox box)
    {
        OpenMenu();
        Open<UtilityBoxDisplaySceneController>(new UtilityBoxDisplaySceneController.InitParams(SampleBox.DeviceId));
        return box;
    }

    /// <summary>Lets the tablet take in what just happened, and then some time pass.</summary>
    protected void After(double seconds = 0)
    {
        Driver.Frames(2);
        Driver.Seconds(seconds);
    }

    protected T Find<T>() where T : class => Driver.Stage.Find<T>()!;

    /// <summary>The texts of a block, with "|" between; empty when it is hidden.</summary>
    protected static string Read(Component block) => !block.Host.ActiveInHierarchy ? "" :
        string.Join("|", block.Host.GetAllInChildren<Text>().Select(text => text.Value).Where(text => text != ""));

    protected UtilityBoxDisplayPlayPopUpController PopUp => Find<UtilityBoxDisplayPlayPopUpController>();
    protected string Description => Read(PopUp.MainSubView.MainDescription);
    protected string Hold => Read(PopUp.MainSubView.SecondDescription);
    protected string Amount => Read(PopUp.View.LeftInfoComponent);
    protected string DelayClock => Read(PopUp.View.ViewStack.GetView<UtilityBoxDisplayPlayPopUpTimerSubView>()!);
    protected Image Picture => PopUp.MainSubView.AnimatorComponent.Host.Get<Image>()!;
}
