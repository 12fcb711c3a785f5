using System;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using Engine;
using Engine.UI;
using Microsoft.Extensions.Configuration;
using Microsoft.Extensions.Configuration.Json;
using Trevano;
using Trevano.Logs.Events;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests;

/// <summary>
/// A tablet without a window, and the hands and eyes of the person in front of it. Each action waits until it can be done and settles
/// afterwards; <see cref="Driver"/> does the same things frame by frame.
/// </summary>
public abstract class TabletTest : IDisposable
{
    protected TabletTest()
    {
        Logger.RecordRegistered += record => Log.AddRaised(record.Record, (record as ExceptionRecordRegisteredEvent)?.Exception);
        Driver.DescribeMore = Log.Describe;
        Layouts.AddFrom(typeof(Stage).Assembly);
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        // below the made-up settings, for the secrets that no sample needs
        var example = new JsonConfigurationSource { Path = Path.Combine(AppContext.BaseDirectory, "settings.example.json") };
        example.ResolveFileProvider();
        SampleTablet.Current.Settings.Sources.Insert(0, example);
    }

    protected StageDriver Driver { get; } = new();
    protected TestLog Log { get; } = new();

    /// <summary>Where the tablet keeps its files.</summary>
    protected static string Folder => SampleTablet.Current.Folder;

    /// <summary>The deployment settings; changes count at once.</summary>
    protected static ConfigurationManager Settings => SampleTablet.Current.Settings;

    public void Dispose()
    {
        // a wait that failed has said it all
        if (TestContext.Current.TestState is { Result: TestResult.Failed, ExceptionMessages: { } messages }
            && !messages.Any(static message => message.Contains("On the screen")))
            TestContext.Current.TestOutputHelper?.WriteLine(Driver.Describe());
        Driver.Dispose();
        Log.Verify();
        GC.SuppressFinalize(this);
    }

    /// <summary>Starts the application, with no screen.</summary>
    protected virtual void StartApplication() => SampleTablet.StartApplication(Driver);

    /// <summary>Starts the application and shows the sign-in, as a visitor finds it.</summary>
    protected void OpenSignIn()
    {
        StartApplication();
        Open<LoginSceneController>();
        AwaitButton("Login as Admin");
    }

    /// <summary>Starts the application and shows the menu to an operator, who is spared the sign-in.</summary>
    protected void OpenMenu()
    {
        StartApplication();
        OperatorGate.SignIn();
        Open<AdminSceneController>();
        Await(static () => GameController.Instance.State == GameControllerState.Activated);
    }

    /// <summary>Asks for a screen as another screen would, history included.</summary>
    protected void Open<T>(params object?[] args) where T : UISceneController
    {
        CorranCustomerUIManager.LoadScene(typeof(T), args);
        Settle();
    }

    /// <summary>Gives a controller an empty scene for this test, unless the tablet has a scene of its name.</summary>
    protected static void AddEmptyScreen<T>() where T : UISceneController, new()
    {
        var name = UIManager.GetSceneNameAttribute(typeof(T))!.Name;
        if (!Layouts.SceneNames.Contains(name)) Layouts.AddScene(name, static () => new SceneObject("screen").With(new T()));
    }

    protected static T Current<T>() where T : UISceneController => Assert.IsType<T>(UIManager.CurrentSceneController);

    /// <inheritdoc cref="StageDriver.Settle"/>
    protected virtual void Settle() => Driver.Settle();

    /// <inheritdoc cref="StageDriver.Await"/>
    protected void Await(Func<bool> condition, double speed = 1, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        Driver.Await(condition, speed, what);
        Settle();
    }

    protected void Await(string text, double speed = 1) => Await(() => Shows(text), speed, $"\"{text}\"");

    protected void Await<T>() where T : UISceneController =>
        Await(static () => UIManager.CurrentSceneController is T, what: typeof(T).Name);

    protected void AwaitButton(string name, double speed = 1) =>
        Await(() => Driver.FindTappable(name) is not null, speed, $"\"{name}\" to take a tap");

    protected bool Shows(string textOrName) => Driver.Shows(textOrName);

    /// <summary>Whether a button is enabled; it must be on the screen, but may be covered.</summary>
    protected bool CanTap(string button) => Driver.Find<Button>(button).IsInteractable;

    /// <summary>Taps what has this text or name, as soon as it is enabled and uncovered.</summary>
    protected void Tap(string textOrName)
    {
        Settle();
        SceneObject? target = null;
        Driver.Await(() => (target = Driver.FindTappable(textOrName)) is not null, what: $"\"{textOrName}\" to take a tap");
        Tap(target!);
    }

    protected void Tap(Component widget) => Tap(widget.Host);

    protected void Tap(SceneObject target)
    {
        Driver.Tap(target);
        Settle();
    }

    protected void DoubleTap(string textOrName)
    {
        AwaitButton(textOrName);
        DoubleTap(Driver.FindTappable(textOrName)!);
    }

    protected void DoubleTap(SceneObject target)
    {
        Driver.DoubleTapAt(Driver.MiddleOf(target));
        Settle();
    }

    protected void Press(Key key)
    {
        Driver.Press(key);
        Settle();
    }

    /// <summary>Puts a text in the place of what stands in a field.</summary>
    protected void Retype(string field, string text)
    {
        Tap(field);
        Driver.Press(Key.A, KeyModifiers.Control);
        Driver.Press(Key.Delete);
        Driver.Type(text);
        Settle();
    }

    /// <summary>Opens the list that shows one thing and takes another from it.</summary>
    protected void Choose(string shown, string wanted)
    {
        Tap(shown);
        Tap(wanted);
    }

    protected void CloseWarning(string text, double speed = 1)
    {
        Await(text, speed);
        Tap("OK");
    }
}
