using System;
using Trevano.Core;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests.App;

/// <summary>The base of the tests that talk to the social network without a screen.</summary>
public abstract class SocialTest : PracticeTest
{
    protected static FacebookController Controller => FacebookController.Instance;

    /// <summary>Waits for the end of a command, while the user does something on the page that it opens.</summary>
    protected (bool Success, T Command) Run<T>(AsyncToken<T> token, Action? onPage = null, double speed = 1)
    {
        (bool, T)? outcome = null;
        token.AddResponder(new Responder<T>(command => outcome = (true, command), command => outcome = (false, command)));
        if (onPage is not null)
        {
            Await(() => Browser.IsOpen);
            onPage();
        }
        Await(() => outcome is not null, speed);
        return outcome!.Value;
    }

    protected void TakeSettings() => DeploymentSettings.Current = new DeploymentSettings(Settings);
}
