/*
 * Asks for the user's pages and fills Pages before it finishes, so whoever receives the finished
 * command can read them. A failed call and an answer without a data list both end as failures.
 */
using System.Collections.Generic;
using System.Net.Http;
using Trevano;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Lists the pages that the user manages.</summary>
public sealed class FacebookGetPagesCommand : SocialNetworkCommand
{
    /// <summary>
    /// Stays empty until an answer with data has come, and is never null.
    /// </summary>
    public List<FBPageInfoTO> Pages { get; private set; } = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Network.Call(new RestRequest("me/accounts", HttpMethod.Get), WhileRunning(OnAnswer), End);
    }

    private void OnAnswer(SocialAnswer answer)
    {
        // the answer itself holds the tokens of the pages
        Logger.Log(AppLogChannel.Facebook, "Get pages response received");
        if (!answer.IsSuccess)
        {
            Logger.LogWarning(AppLogChannel.Facebook, "Get pages fault: " + answer.Error);
            FinishCommand(false);
            return;
        }

        var response = (GetPagesResponse?)WebSerializer.DeserializeJson(answer.RawText, typeof(GetPagesResponse));
        if (response?.data is null) Logger.Log(AppLogChannel.Facebook, "Empty result data");
        Pages = response?.data ?? [];
        // An empty list still counts as success: "data": [] gives true with no pages, a missing
        // "data" gives false.
        FinishCommand(response?.data is not null);
    }
}
