/*
 * Runs a chain of cloud calls in which each step starts the next from its success callback:
 * authorize the terminal, post the answers, upload the signature if the waiver needs one, renew
 * the player's session, open his profile. Model.UnsignedSessionId outlives a single run. It is set
 * once the answers are stored and cleared once the signature is up, so a second run goes straight
 * to the upload. Failed authorization or upload ends in Fail and gives the screen back to the
 * player, while lost answers lead to the login scene.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Trevano;
using Trevano.UI;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI.PopUps.HandSignature;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Sends the answers and the signature in the tablet's own name, signs the player in again and opens his profile.
/// It fails where he can try again.
/// </summary>
public sealed class SubmitWaiverAnswersCommand : WaiversState
{
    private const string SignatureLost = "Your signature was not saved. Please sign again";

    private CorranTerminalClient _terminal = null!;

    private static GlobalServerSecurityController Cloud => GlobalServerSecurityController.Instance;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // The terminal client works on the same Cloud.Client as the player's session, so his
        // session is closed before the tablet authorizes on it.
        Cloud.LogOut();
        _terminal = new CorranTerminalClient(Cloud.Client);
        When(_terminal.Authorize(), SendAnswers, failed => Fail(failed.Error, ViewModeService.NotConnected));
    }

    private List<PopulatedAnswer> CreateAnswers() => [.. Model.WaiverQuestions.SelectMany(static item => item.CreateAnswers())];

    private void SendAnswers()
    {
        // An id here means an earlier run stored the answers and lost the signature. Posting them
        // again would store them twice.
        if (Model.UnsignedSessionId is { } sessionId)
        {
            SendSignature(sessionId);
            return;
        }
        var answers = new PopulateWaiverRequest(CreateAnswers());
        var call = _terminal.PopulateWaiverAnswers(Model.Waiver.Id, Model.VelkanPlayer.PlayerId, answers);
        if (Model.Waiver.SignatureRequired) When(call, response => SendSignature(response.WaiverResultSessionId), OnAnswersLost);
        else When(call, SignInAgain, OnAnswersLost);
    }

    private void OnAnswersLost(IWebServiceResult<PopulateWaiverRequest, PopulateWaiverResponse, WebCallEmptyFault> failed)
    {
        // A refusal is explained to the player. Without a clear reply the answers may or may not
        // be stored, so the staff are told instead of letting him send them again.
        if (failed.IsRefused()) Explain(failed.Error, ViewModeService.NotConnected);
        else SendToStaff($"its answers got no reply ({failed.Error?.Status}, HTTP {(int)failed.HttpStatus})");
        Controller.LoadScene<LoginSceneController>();
    }

    private void SendSignature(int sessionId)
    {
        // Kept before the upload starts, so that any failure below leaves the id for the next try.
        Model.UnsignedSessionId = sessionId;
        try
        {
            When(_terminal.UploadSignatureImage(sessionId, Model.VelkanPlayer.PlayerId, new(SignatureFile.Path)),
                OnSigned, failed => Fail(failed.Error, SignatureLost));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.Log(AppLogChannel.Exceptions, "Unable to read the signature", exception);
            Fail(null, SignatureLost);
        }
    }

    private void OnSigned()
    {
        Model.UnsignedSessionId = null;
        SignInAgain();
    }

    /// <summary>
    /// Both outcomes open the profile, since the waiver is already stored and a failed renewal must
    /// not hold the player here.
    /// </summary>
    private void SignInAgain() => Run<RenewPlayerSessionCommand>(_ => OpenProfile(), _ => OpenProfile(), Model.Credential);

    private void Fail(IWebCallError<IWebCallErrorFault>? error, string headline)
    {
        // he may skip now, and his profile must not call the cloud in the tablet's name
        Cloud.Client.SetAccessToken(Model.Credential.AccessToken);
        Explain(error, headline);
        FinishCommand(false);
    }

    private static void Explain(IWebCallError<IWebCallErrorFault>? error, string headline)
    {
        if (error is null) UIManager.ShowWarningDialog(headline);
        else ViewModeService.ShowWebErrorMessage(error, headline);
    }
}
