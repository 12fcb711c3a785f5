/*
 * Walks through the tablet with seeded random input and fails on an exception, a dead end or an
 * operator's screen opened without the password. In each step Act does one thing that suits the
 * current screen, Settle and AwaitArena let it take effect, and Check looks at the result. Where
 * nothing special applies, UseAControl draws from the tappable controls, with odds that fall the
 * more often a control was tapped. _gavePassword and _isArenaDown carry over between steps: the
 * first decides what Check permits, the second how the walk waits. Do keeps the trail that a
 * failure prints.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>
/// Somebody taps, types, drags and goes back at random while the arena plays and the link comes and goes.
/// <c>WALK_SEEDS=100-140 WALK_STEPS=1500 ./test tablet RandomWalk</c> walks more, and prints what each walk reached.
/// </summary>
public sealed class RandomWalkTests : PracticeTest
{
    private const int StepsInTrail = 40, SecondsToFindAWayOn = 90;
    private const string StartView = "Login as Admin";

    // none of them is a network address, so that no walk leaves this machine
    private static readonly string[] Texts = ["", "0", "7", "-5", "250", "99999999999", "a", "kim", "<size=900>x", "[(", "さくら {0}"];
    /// <summary>
    /// Appeal gives these a quarter of the usual weight, so that the walk gets deeper before it
    /// turns round, and those in WaysOn three times as much.
    /// </summary>
    private static readonly string[] WaysBack = ["back", "Cancel", "Exit",
        "End", "Disconnect", "ConnectToCorranComponent", "Clear session"];
    private static readonly string[] WaysOn = ["Create", "Ready", "Start", "Apply", "Proceed", "OK", "Ok", "Yes", "Connect"];
    private static readonly string[][] Openings =
    [
        ["state Playing", "box 210 bind locking-domination", "box 210 press", "step 9", "box 210 release"], ["play on"], [],
        ["create button-verdict", "state Playing"], ["state Initiated"],
        ["create talent-show", "state Playing"], ["state Playing", "step 60", "state GameOver"],
    ];
    // from the menu to what lies too deep for chance
    private static readonly string[][] Shortcuts =
    [
        ["Manage active games", "End", "Post the result"], ["Manage active games", "Manage players", "In game", "row", "current weapon"],
        ["Manage pool", "Bulk edit", "select all", "Upsells"],
        ["Scoreboards", "Medals", "Start"], ["Scoreboards", "Game ranking", "Start"], ["Utility box displays", "box id", "205", "Start"],
        ["Utility box displays", "box id", "210", "Start"],
    ];
    private static readonly string[] ToTheSignature = ["I have read the rules and will keep to them",
        "From friends", "answer field", "Sign"];
    /// <summary>
    /// An entry that stands twice comes up twice as often.
    /// </summary>
    private static readonly string[] Happenings =
    [
        "step 1", "step 2", "step 5", "step 5", "step 30", "refuse", "gun 12 Connected", "gun 12 Disconnected", "box 201 press",
        "box 201 release", "coins 500",
    ];

    private readonly List<string> _trail = [];
    /// <summary>
    /// Counted by screen and control, so a button with the same name on another screen starts
    /// fresh.
    /// </summary>
    private readonly Dictionary<string, int> _taps = [];
    private readonly SortedSet<string> _reached = [];
    private Random _random = null!;
    private bool _gavePassword, _isArenaDown;

    /// <summary>An odd seed walks as the operator, an even one as a visitor.</summary>
    public static TheoryData<int> Seeds => Environment.GetEnvironmentVariable("WALK_SEEDS")?.Split('-') is [var first, var last]
        ? [.. Enumerable.Range(int.Parse(first), int.Parse(last) - int.Parse(first) + 1)]
        : [1, 2, 3];

    private static int Steps => int.Parse(Environment.GetEnvironmentVariable("WALK_STEPS") ?? "150");
    private static UISceneController? Screen => UIManager.CurrentSceneController;

    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_walk_ends_in_a_fault_a_dead_end_or_the_operators_screens(int seed)
    {
        _random = new Random(seed);
        SwitchOn();
        AppModel.Instance.ManualScoringEnabled = true;
        // Halving the seed gives neighbours the same opening, once for a visitor and once for the
        // operator: 2 and 3 both take the second one, 14 and 15 begin again with the first.
        foreach (var command in Openings[seed / 2 % Openings.Length]) Tell(command);
        try
        {
            for (var step = 0; step < Steps; step++)
            {
                Act(knowsPassword: seed % 2 == 1);
                Settle();
                // With the link or the arena down there is no state to catch up with.
                if (ArenaLink.IsUp && !_isArenaDown) AwaitArena();
                Check();
            }
        }
        catch (Exception exception)
        {
            Assert.Fail($"{exception.Message}\nThe last of {_trail.Count} steps:\n  {string.Join("\n  ", _trail.TakeLast(StepsInTrail))}");
        }
        if (Environment.GetEnvironmentVariable("WALK_SEEDS") is not null) Console.WriteLine($"{seed} reached {string.Join(' ', _reached)}");
    }

    private void Act(bool knowsPassword)
    {
        // The order of the branches matters, as each chance is drawn only if those above it
        // failed. On the start view the operator signs in 80 times in 100, and as a player in 40
        // of the remaining 20, which makes 8.
        if (Driver.FindTappable(StartView) is not null)
        {
            // Back at the start an earlier password no longer counts, so an operator's screen
            // needs a new one.
            _gavePassword = false;
            if (knowsPassword && Chance(80)) SignInAsOperator();
            else if (Chance(40)) SignInAsPlayer();
            else UseAControl();
        }
        else if (Browser.IsOpen) SignInToPost();
        // a board has nothing to tap but Back, so nobody stays there for long
        else if (Chance(_isArenaDown || Screen is ScoreboardSceneController ? 20 : 1)) SwitchArena();
        else if (Screen is AdminSceneController && Chance(80)) TakeShortcut(Pick(Shortcuts));
        else if (Screen is WaiversSceneController && Chance(15)) TakeShortcut(ToTheSignature);
        else if (Chance(15)) LetSomethingHappen();
        else if (Chance(3)) Wait();
        else if (Screen is UtilityBoxDisplaySceneController) UseTheBox();
        // on the sign-in the key ends the program
        else if (Chance(3) && Screen is not LoginSceneController) Do("back key", () => Driver.Press(Key.Escape));
        else if (Chance(5)) Do("drag", () => Driver.Drag(SomePoint(), SomePoint()));
        else UseAControl();
    }

    private void Check()
    {
        _reached.UnionWith(Driver.Stage.FindAll<UIController>().Select(static controller => controller.GetType().Name));
        Log.AssertNoExceptions();
        AssertNoBreaches();
        // No screen at all counts as public. The password reset state makes any screen an
        // operator's, whatever its attribute says.
        var isPublic = (Screen?.GetType().IsDefined(typeof(PublicSceneAttribute), inherit: false) ?? true)
            && Driver.Stage.Find<PasswordResetReadyAdminState>() is null;
        Assert.True(isPublic || _gavePassword, $"An operator's screen opened without his password. {Driver.Describe()}");
    }

    private void UseAControl()
    {
        if (FindControls() is not [_, ..] controls) return;
        // what has been tried least is tried most, and a long list counts no more than a few buttons
        var kinds = controls.GroupBy(NameOf).ToList();
        // Draws a kind with odds in proportion to its appeal: of two with 3 and 1 the first wins
        // three times in four. NextDouble can be 0 but not 1, so subtracting it from 1 keeps the
        // logarithm finite.
        var kind = kinds.MinBy(kind => -Math.Log(1 - _random.NextDouble()) / Appeal(kind.Key))!;
        var control = Pick([.. kind]);
        // Counted before the tap, which may change the screen and with it the key that Appeal
        // looks up.
        _taps[$"{Screen} {kind.Key}"] = _taps.GetValueOrDefault($"{Screen} {kind.Key}") + 1;

        if (Chance(10)) Do($"double tap {kind.Key}", () => TapTwice(Driver.MiddleOf(control.Host)));
        else Do($"tap {kind.Key}", () => Driver.Tap(control));
        // Only a field that took the focus gets text.
        if (control is not InputField { IsEditing: true } field) return;

        // Nobody types the right password before signing in with it. It is not among Texts, so a
        // visitor cannot open an operator's screen by a lucky draw.
        var text = field.IsMasked && _gavePassword && Chance(70) ? "practice" : Pick(Texts);
        Do($"type \"{text}\"", () =>
        {
            // Selects and deletes what is there, so that the new text replaces the old one.
            Driver.Press(Key.A, KeyModifiers.Control);
            Driver.Press(Key.Delete);
            Driver.Type(text);
            if (Chance(50)) Driver.Press(Key.Enter);
        });
    }

    /// <summary>At a person's pace, which leaves the arena time to answer the first tap.</summary>
    private void TapTwice(Vector2 point)
    {
        Driver.TapAt(point);
        // The second tap follows after 0.1 to 0.3 seconds.
        var second = Clock.RealTime + 0.1 + 0.2 * _random.NextDouble();
        Driver.Await(() => Clock.RealTime >= second, speed: 5);
        Driver.TapAt(point);
    }

    /// <summary>Waits for a control other than the link's switch; a box display has none by design.</summary>
    private List<Selectable> FindControls()
    {
        for (var second = 0; second < SecondsToFindAWayOn; second++)
        {
            var controls = Driver.FindTappableControls();
            // The link's switch alone is no way on, but it stays in the list once there is
            // something else to tap.
            if (controls.Exists(static control => control.Host.Name != "ConnectToCorranComponent")) return controls;
            if (Screen is UtilityBoxDisplaySceneController) return [];
            // Past half the time the arena comes back, so that a screen which merely waits for it
            // is not taken for a dead end. The flag is then false, so this happens once.
            if (_isArenaDown && second > SecondsToFindAWayOn / 2) SwitchArena();
            Pass(seconds: 1);
        }
        throw new InvalidOperationException($"There is no way on. {Driver.Describe()}");
    }

    /// <summary>
    /// Controls in a list are named by type and position within their parent, so that the same
    /// button in thirty rows forms one kind and not thirty.
    /// </summary>
    private static string NameOf(Selectable control) =>
        control.Host.GetInParents<ScrollView>() is null
            ? control.Host.Name
            : $"{control.GetType().Name} {control.Host.SiblingIndex} of a row";

    /// <summary>
    /// An untried "Create" has 3; after eight taps on the same screen it has 3 / √9 = 1.
    /// </summary>
    private double Appeal(string control) =>
        (WaysBack.Contains(control) ? 0.25 : WaysOn.Contains(control) ? 3 : 1) / Math.Sqrt(
            1 + _taps.GetValueOrDefault($"{Screen} {control}"));

    private void SignInAsOperator() => Do("sign in as the operator", () =>
    {
        // The operator needs the arena to sign in, so it is brought up first.
        if (_isArenaDown) SwitchArena();
        Tap(StartView);
        // he has no way past the sign-in without the arena, and the walk goes on from wherever he is left
        if (Driver.FindTappable("operator field") is null) return;
        // Set only once the field is there, and before signing in, because the operator's screen
        // may open during that.
        _gavePassword = true;
        SignIn();
        Pass(seconds: 1);
    });

    private void SignInAsPlayer()
    {
        var (login, pin) = Pick([("kim", "1111"), ("newcomer", "4444"), ("falcon", "")]);
        Do($"sign in as {login}", () =>
        {
            Retype("login field", login);
            Tap("Log In");
            Pass(seconds: 1);
            // The pin "4444" becomes four taps on 4 and one on Proceed, an empty pin just Proceed.
            // Keys that are not there are skipped, since the login may already have been refused
            // or accepted.
            foreach (var key in pin.Select(static digit => $"{digit}").Append("Proceed"))
                if (Driver.FindTappable(key) is { } button) Tap(button);
            Pass(seconds: 1);
        });
    }

    private void SignInToPost()
    {
        // Two of three times the answer is Allow.
        Do("sign in to post", () => Browser.Follow(Pick(["Allow", "Allow", "Cancel"])));
        Pass(seconds: 5);
    }

    private void TakeShortcut(string[] controls)
    {
        foreach (var name in controls)
        {
            // The first control has to be there at once; later ones get up to eight seconds to
            // appear. If one does not, the shortcut ends without a fault and the walk goes on from
            // there.
            for (var second = 0; second < 8 && name != controls[0] && Driver.FindTappable(name) is null; second++) Pass(seconds: 1);
            if (Driver.FindTappable(name) is not { } control) return;
            Do($"tap {name}", () => Tap(control));
            if (control.GetInParents<InputField>() is not null) Driver.Type("Mum");
            Pass(seconds: name == controls[^1] ? 4 : 1);
            // The walk's own check comes only after the whole shortcut and would miss a screen
            // passed on the way.
            Check();
        }
    }

    private void UseTheBox()
    {
        var isLeaving = Chance(10);
        // Leaving takes a long press near the far corner, 20 units in from both edges; otherwise
        // the middle is held for none to four seconds.
        var point = isLeaving ? Driver.Stage.Screen.CanvasSize - new Vector2(20) : Driver.Stage.Screen.CanvasSize / 2;
        Do(isLeaving ? "hold the corner" : "hold the box", () =>
        {
            Driver.PressAt(point);
            Pass(isLeaving ? 4 : _random.Next(5));
            Driver.Release(point);
        });
    }

    private void SwitchArena()
    {
        // Flipped first, so that the command and later waits go by the new state.
        _isArenaDown = !_isArenaDown;
        var command = _isArenaDown ? "down" : "up";
        Do($"arena {command}", () => Arena.Tell(command));
        Pass(seconds: 2);
    }

    private void LetSomethingHappen()
    {
        var command = Pick(Happenings);
        Do($"arena {command}", () =>
        {
            try
            {
                Arena.Tell(command);
            }
            catch (ArgumentException refusal)
            {
                // a box cannot be pressed without a game, and the like
                _trail.Add(refusal.Message);
            }
        });
    }

    private void Wait() => Do("wait", () => Pass(seconds: 6));

    /// <summary>Lets time pass for tablet and arena, with room for answers from other threads.</summary>
    private void Pass(int seconds)
    {
        for (var second = 0; second < seconds; second++)
        {
            // The arena's clock moves only when told, so it gets one step for each second that
            // passes on the tablet.
            Arena.Tell("step 1");
            var end = Clock.RealTime + 1;
            Await(() => Clock.RealTime >= end, speed: 30);
        }
    }

    private void Do(string what, Action action)
    {
        // Written before the action, with the scene it starts from. While an OK is on show, the
        // text before the last one is added, to tell which message was open.
        _trail.Add($"{Driver.Stage.Scenes.Current}: {what}{(Shows("OK") ? $" ({Driver.Texts()[^2]})" : "")}");
        action();
    }

    private bool Chance(int percent) => _random.Next(100) < percent;

    /// <summary>
    /// The array must not be empty, or the index is out of range.
    /// </summary>
    private T Pick<T>(T[] choices) => choices[_random.Next(choices.Length)];

    private Vector2 SomePoint() => Driver.Stage.Screen.CanvasSize * new Vector2(_random.NextSingle(), _random.NextSingle());
}
