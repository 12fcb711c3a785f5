/*
 * Runs a GET for its subclasses, which supply the path and read the JSON; FacebookCommand settles
 * login and permissions beforehand.
 */
using System.Net.Http;
using System.Text.Json;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Gets something from the social network.</summary>
public abstract class FacebookLoadCommand<TParams, TResult>(params ReadPermissions[] required)
    : FacebookCommand<TParams, TResult>(required) where TResult : class
{
    protected abstract string Path { get; }

    /// <summary>Null when the answer lacks what was asked for.</summary>
    protected abstract TResult? Read(JsonElement answer);

    protected override void ExecuteCommand() => Network.Call(new RestRequest(Path, HttpMethod.Get), WhileRunning(OnAnswer), End);

    private void OnAnswer(SocialAnswer answer)
    {
        // Read runs only on success. Its null fails the command without a log entry, while a
        // failed answer is logged by Finish.
        if (answer.IsSuccess && (CommandResult = Read(answer.Data)) is null) FinishCommand(false);
        else Finish(answer);
    }
}
