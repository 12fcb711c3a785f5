/*
 * Handles the cloud's answer to a sign-in by code, whichever code it was. A derived state starts
 * the call and passes it to Authorize; OnAnswer then loads the profile, returns to the start view
 * or leaves the refusal to the derived state.
 */
using System;
using System.Net;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the sign-ins with a scanned code have in common.</summary>
public abstract class AuthorizeViaCodeState : LoginState
{
    /// <summary>How the cloud words it when the code is nobody's.</summary>
    protected abstract string UserNotFoundDescription { get; }

    protected abstract PlayerCredential MakeCredential(string accessToken);

    /// <summary>
    /// The flag is true only if the cloud answered Unauthorized and its description equals
    /// UserNotFoundDescription, upper and lower case aside; any other failure of a reachable server
    /// gives false.
    /// </summary>
    protected abstract void OnRefused(bool isUserNotFound);

    protected void Authorize(IWebCall<GetAccessTokenResponse> grant)
    {
        View.LoadingFader.Active = true;
        When(grant, OnAnswer);
    }

    private void OnAnswer(IWebServiceResult<WebCallEmptyRequest, GetAccessTokenResponse, WebCallEmptyFault> answer)
    {
        if (answer.IsSuccessful) StateMachine.ApplyState<LoginLoadProfileState>(MakeCredential(answer.Response!.AccessToken!));
        else if (answer.Error?.Status.IsServerFullUnreachable() == true) ReturnToStart(ErrorMessageBuilder.kServerUnreachable);
        else
            OnRefused(answer.HttpStatus == HttpStatusCode.Unauthorized && UserNotFoundDescription.Equals(
                answer.TryGetErrorWithDescription()?.ErrorDescription, StringComparison.OrdinalIgnoreCase));
    }
}
