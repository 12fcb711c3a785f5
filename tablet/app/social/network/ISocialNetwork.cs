using System;
using System.Collections.Generic;
using System.Threading;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>The social network as the commands use it. Answers come once, on the main thread.</summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    /// <summary>Null while nobody is signed in.</summary>
    SocialAccessToken? AccessToken { get; }

    /// <summary>False when the network is switched off.</summary>
    bool Initialize();

    void LogIn(IReadOnlyCollection<string> permissions, Action<SocialAnswer> answered, CancellationToken end);

    /// <summary>Opens the page that is waited for once more; false when there is none.</summary>
    bool ShowPageAgain();

    void LogOut();

    /// <summary>Calls with the user's token, or with another one for this call alone.</summary>
    void Call(RestRequest request, Action<SocialAnswer> answered, CancellationToken end, string? accessToken = null);

    /// <summary>Has the user do something on one of the network's own pages.</summary>
    void ShowDialog(RestRequest dialog, Action<SocialAnswer> answered, CancellationToken end);
}
