using System.Net.Http;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Lets the user invite friends; one who changes his mind has not failed, but the result is false.</summary>
public sealed class FacebookSendGameRequestCommand : FacebookCommand<GameRequestParams, bool>
{
    protected override void ExecuteCommand() => Network.ShowDialog(
        new RestRequest("dialog/apprequests", HttpMethod.Get)
            .AddField("message", CommandParams.Message)
            .AddFieldWhenSet("to", string.Join(',', CommandParams.IDArray ?? []))
            .AddFieldWhenSet("data", CommandParams.Data)
            .AddFieldWhenSet("title", CommandParams.Title),
        WhileRunning(OnAnswer), EndOfBrowser());

    private void OnAnswer(SocialAnswer answer)
    {
        CommandResult = answer.IsSuccess;
        if (answer.IsCancelled) FinishCommand(true);
        else Finish(answer);
    }
}
