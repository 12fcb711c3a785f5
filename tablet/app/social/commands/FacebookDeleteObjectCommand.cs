using System.Net.Http;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Deletes what the application or its user has put into the social network.</summary>
public sealed class FacebookDeleteObjectCommand : SocialNetworkCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Network.Call(new RestRequest((string)args[0]!, HttpMethod.Delete), WhileRunning(answer => FinishCommand(answer.IsSuccess)), End);
    }
}
