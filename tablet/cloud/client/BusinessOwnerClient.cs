/*
 * Turns operations of the cloud's API for arena owners into typed web calls. A method takes a verb
 * helper and a path template, fills the placeholders with AddUrlSegment, adds fields, a JSON body
 * or a file, and passes the result to Call or CallForBytes of GlobalServerClient, which supply the
 * IWebCall that is returned. The type arguments name the request and the result, with
 * WebCallEmptyResponse where no result is read. Methods that expect a particular status pass it,
 * and the others rely on the default of the base. The class has no fields, so what one call
 * yields, such as an id or a token, the caller must carry to the next.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Net.Http;
using Zorvex.Network.Cloud.BusinessOwner;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Calls the cloud for the owner of arenas.</summary>
public sealed class BusinessOwnerClient : GlobalServerClient, IBusinessOwnerClient
{
    /// <summary>
    /// Adds no setup of its own; the configuration and the REST service go straight to the base.
    /// </summary>
    public BusinessOwnerClient(GlobalServerConfig serverConfig, IRestClientService service) : base(serverConfig, service) { }

    /// <summary>
    /// Accepts any GlobalServerClient, so an owner's client can be made from one of another kind,
    /// such as an AdminClient.
    /// </summary>
    public BusinessOwnerClient(GlobalServerClient client) : base(client) { }

    /// <summary>
    /// A constant for the whole class that differs from the id of AdminClient, so the base can tell
    /// the two kinds of client apart.
    /// </summary>
    public override string ClientId => "corranclient";

    /// <summary>
    /// Expects Created because the post makes a new account. The answer is read as a bare int and
    /// not as an object.
    /// </summary>
    public IWebCall<RegisterAccountRequest, int> RegisterAccount(RegisterAccountRequest request) =>
        Call<RegisterAccountRequest, int>(request, Post("/api/v1/business-owner/account").AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Only the token is sent, as a field and not as JSON. A member added to the request type would
    /// not reach the server without a further AddField here.
    /// </summary>
    public IWebCall<ConfirmRegistrationRequest, WebCallEmptyResponse> ConfirmRegistration(ConfirmRegistrationRequest request) =>
        Call<ConfirmRegistrationRequest, WebCallEmptyResponse>(request, Post("/api/v1/business-owner/account/registration/actions/confirm")
            .AddField("token", request.Token));

    /// <summary>
    /// Nothing in the path or the arguments names the account, so the server has to learn it from
    /// elsewhere in the call.
    /// </summary>
    public IWebCall ResendRegistrationConfirmation() =>
        Call(Put("/api/v1/business-owner/account/registration/actions/resend-confirmation"));

    /// <summary>
    /// The post has no body, because the call itself is the approval. It passes Created, unlike the
    /// resend calls, which rely on the default status.
    /// </summary>
    public IWebCall ApproveSoftwareLicenseAgreement() =>
        Call(Post("/api/v1/business-owner/account/actions/confirmation-software-license-agreement"), HttpStatusCode.Created);

    /// <summary>
    /// Sends the whole request as JSON, whereas ConfirmAccountEmailUpdate sends just a token. The
    /// two work on different paths and can't stand in for each other.
    /// </summary>
    public IWebCall<ApproveAccountEmailRequest, WebCallEmptyResponse> ApproveAccountEmail(ApproveAccountEmailRequest request) =>
        Call<ApproveAccountEmailRequest, WebCallEmptyResponse>(request, Post("/api/v1/business-owner/account/email/actions/approve")
            .AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Starts a change of address. ConfirmAccountEmailUpdate completes it with a token, and
    /// ResendEmailUpdateConfirmation asks for the confirmation again.
    /// </summary>
    public IWebCall<UpdateAccountEmailRequest, WebCallEmptyResponse> UpdateAccountEmail(UpdateAccountEmailRequest request) =>
        Call<UpdateAccountEmailRequest, WebCallEmptyResponse>(request, Post("/api/v1/business-owner/account/email/actions/update")
            .AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Second step after UpdateAccountEmail. The token is the only thing sent, so the new address
    /// can't be given or corrected here.
    /// </summary>
    public IWebCall<ConfirmAccountEmailUpdateRequest, WebCallEmptyResponse> ConfirmAccountEmailUpdate(
        ConfirmAccountEmailUpdateRequest request) =>
        Call<ConfirmAccountEmailUpdateRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/business-owner/account/email/actions/confirm-update")
            .AddField("token", request.Token));

    /// <summary>
    /// Concerns a change of address that is under way, while ResendRegistrationConfirmation
    /// concerns a new account. Both are bodiless puts that differ only in their path.
    /// </summary>
    public IWebCall ResendEmailUpdateConfirmation() =>
        Call(Put("/api/v1/business-owner/account/email/actions/resend-update-confirmation"));

    /// <summary>
    /// One of two ways to start a password reset, here for a user who gives an email.
    /// ConfirmAccountPasswordReset completes it.
    /// </summary>
    public IWebCall<ResetPasswordByEmailRequest, WebCallEmptyResponse> ResetAccountPasswordByEmail(ResetPasswordByEmailRequest request) =>
        Call<ResetPasswordByEmailRequest, WebCallEmptyResponse>(request, Post("/api/v1/business-owner/account/password/actions/reset")
            .AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// The same step as ResetAccountPasswordByEmail for a user who gives a username. It has its own
    /// path and request type, so the server needn't guess which of the two it was given.
    /// </summary>
    public IWebCall<ResetPasswordByUsernameRequest, WebCallEmptyResponse> ResetAccountPasswordByUsername(
        ResetPasswordByUsernameRequest request) =>
        Call<ResetPasswordByUsernameRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/business-owner/account/password/actions/reset-by-username")
            .AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Checks a reset token without sending a new password, so a caller can turn down a bad token
    /// before asking for one. The path is under /user/account, not under /business-owner/account as
    /// for the two calls that start a reset.
    /// </summary>
    public IWebCall<ValidatePasswordResetTokenRequest, WebCallEmptyResponse> ValidateAccountPasswordResetToken(
        ValidatePasswordResetTokenRequest request) =>
        Call<ValidatePasswordResetTokenRequest, WebCallEmptyResponse>(request, Post("/api/v1/user/account/password/actions/validate-reset")
            .AddField("token", request.Token));

    /// <summary>
    /// Last step of a reset. Like the token check it lives under /user/account, but it sends the
    /// whole request as JSON instead of a single field.
    /// </summary>
    public IWebCall<ConfirmPasswordResetRequest, WebCallEmptyResponse> ConfirmAccountPasswordReset(ConfirmPasswordResetRequest request) =>
        Call<ConfirmPasswordResetRequest, WebCallEmptyResponse>(request, Post("/api/v1/user/account/password/actions/confirm-reset")
            .AddJsonBody(request));

    /// <summary>
    /// Changes the password directly with a put, apart from the reset calls and their tokens.
    /// </summary>
    public IWebCall<UpdateAccountPasswordRequest, WebCallEmptyResponse> UpdateAccountPassword(UpdateAccountPasswordRequest request) =>
        Call<UpdateAccountPasswordRequest, WebCallEmptyResponse>(
            request, Put("/api/v1/business-owner/account/password").AddJsonBody(request));

    /// <summary>
    /// The property is UserName but the field on the wire is "username". Renaming the property is
    /// harmless to the server, while changing the string is not.
    /// </summary>
    public IWebCall<UpdateUsernameRequest, WebCallEmptyResponse> UpdateUsername(UpdateUsernameRequest request) =>
        Call<UpdateUsernameRequest, WebCallEmptyResponse>(request, Post("/api/v1/business-owner/username")
            .AddField("username", request.UserName));

    /// <summary>
    /// Sends a list of JSON Patch operations instead of the profile itself, so the server changes
    /// just the fields that are listed. A name or phone that is null or empty is left out, which
    /// means that this method can't clear a field.
    /// </summary>
    public IWebCall<UpdateUserProfileRequest, WebCallEmptyResponse> UpdateUserProfile(UpdateUserProfileRequest request)
    {
        // The registered media type for JSON Patch. Under plain application/json a server could
        // take the list for an ordinary body.
        const string patch = "application/json-patch+json";
        // Pairs each JSON pointer with its new value, then drops the empty ones. With FirstName
        // "Ann", LastName "" and Phone null, one operation is left: replace /firstName with "Ann".
        // With all three empty the list is empty, and the call is still made. A further profile
        // field needs just one more pair here.
        var operations = new (string Path, string? Value)[] { ("/firstName", request.FirstName),
            ("/lastName", request.LastName), ("/phone", request.Phone) }
            .Where(field => !string.IsNullOrEmpty(field.Value))
            .Select(field => new JsonPatchOperation { Op = "replace", Path = field.Path, Value = field.Value })
            .ToList();
        // Uses CreateRestRequest directly to name the Patch verb. The body is the operations list,
        // while the original request is passed to Call only as the request of the web call.
        return Call<UpdateUserProfileRequest, WebCallEmptyResponse>(
            request, CreateRestRequest("/api/v1/business-owner/profile", HttpMethod.Patch)
                .AddJsonBody(operations).AddHeader("Content-Type", patch));
    }

    /// <summary>
    /// Reads back the profile that UpdateUserProfile patches. That method returns no profile, so a
    /// caller who wants the new state has to call this afterwards.
    /// </summary>
    public IWebCall<UserProfile> GetUserProfile() =>
        Call<UserProfile>(Get("/api/v1/business-owner/profile"));

    /// <summary>
    /// The answer is a bare number. Nothing is cached here, so after a purchase the balance has to
    /// be asked for again.
    /// </summary>
    public IWebCall<int> GetBattleCoinsBalance() =>
        Call<int>(Get("/api/v1/business-owner/store/battle-coins/"));

    /// <summary>
    /// Takes no paging arguments, in contrast to the lists of messages and loot boxes, so the
    /// caller gets one list and can't ask for a part of it.
    /// </summary>
    public IWebCall<List<Arena>> GetArenas() =>
        Call<List<Arena>>(Get("/api/v1/business-owner/arenas"));

    /// <summary>
    /// Arena serves as the request itself, and the result is a bare int, not the stored arena.
    /// </summary>
    public IWebCall<Arena, int> RegisterArena(Arena request) =>
        Call<Arena, int>(request, Post("/api/v1/business-owner/arenas").AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// The same object supplies the id in the path and the JSON body, so the two agree. Id must
    /// already be that of the arena to change.
    /// </summary>
    public IWebCall<Arena, int> UpdateArena(Arena request) =>
        Call<Arena, int>(request, Put("/api/v1/business-owner/arenas/{arenaId}").AddUrlSegment("arenaId", request.Id).AddJsonBody(request));

    /// <summary>
    /// AddFieldWhenSet, in place of the usual AddField, makes lastUpdatedAt optional: leave it
    /// unset to ask for the profiles without that limit.
    /// </summary>
    public IWebCall<GetArenaPlayersProfilesRequest, List<PlayerArenaProfile>> GetArenaPlayerProfiles(
        GetArenaPlayersProfilesRequest request) =>
        Call<GetArenaPlayersProfilesRequest, List<PlayerArenaProfile>>(request, Get("/api/v1/business-owner/arenas/{arenaId}/players")
            .AddUrlSegment("arenaId", request.ArenaId).AddFieldWhenSet("lastUpdatedAt", request.LastUpdatedAt));

    /// <summary>
    /// Two ids pick out one player in one arena, and the put carries the statistics in the body.
    /// The whole request is serialized, so members added to it go out too.
    /// </summary>
    public IWebCall<PostArenaPlayerStatisticsRequest, WebCallEmptyResponse> PostArenaPlayerStatistics(
        PostArenaPlayerStatisticsRequest request) =>
        Call<PostArenaPlayerStatisticsRequest, WebCallEmptyResponse>(
            request, Put("/api/v1/business-owner/arenas/{arenaId}/players/{playerId}/statistics")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("playerId", request.PlayerId).AddJsonBody(request));

    /// <summary>
    /// The placeholder is {id} here, not {arenaId}. The name given to AddUrlSegment must match the
    /// template, or the placeholder stays unfilled.
    /// </summary>
    public IWebCall<ResetArenaPlayersStatisticsRequest, WebCallEmptyResponse> ResetArenaPlayersStatistics(
        ResetArenaPlayersStatisticsRequest request) =>
        Call<ResetArenaPlayersStatisticsRequest, WebCallEmptyResponse>(
            request, Put("/api/v1/business-owner/arenas/{id}/players/statistics/reset")
            .AddUrlSegment("id", request.ArenaId).AddJsonBody(request));

    /// <summary>
    /// Addresses the membership of an arena's players as a whole. No player id is in the path, so
    /// the players concerned have to be named in the body.
    /// </summary>
    public IWebCall<SetPlayersArenaMembershipRequest, WebCallEmptyResponse> SetPlayersArenaMembership(
        SetPlayersArenaMembershipRequest request) =>
        Call<SetPlayersArenaMembershipRequest, WebCallEmptyResponse>(request, Put("/api/v1/business-owner/arenas/{id}/players/membership")
            .AddUrlSegment("id", request.ArenaId).AddJsonBody(request));

    /// <summary>
    /// The page is given by a start and an end index, not by the offset and limit of the message
    /// templates. Code that pages through both kinds of list has to convert.
    /// </summary>
    public IWebCall<GetArenaMessagesRequest, List<ArenaMessageInfo>> GetArenaMessages(GetArenaMessagesRequest request) =>
        Call<GetArenaMessagesRequest, List<ArenaMessageInfo>>(request, Get("/api/v1/business-owner/arenas/{id}/messages")
            .AddUrlSegment("id", request.ArenaId).AddField("startIndex", request.StartIndex).AddField("endIndex", request.EndIndex));

    /// <summary>
    /// Returns the stored message, from which the caller can go on to the calls that need a message
    /// id, such as the image upload.
    /// </summary>
    public IWebCall<CreateArenaMessageRequest, ArenaMessage> CreateArenaMessage(CreateArenaMessageRequest request) =>
        Call<CreateArenaMessageRequest, ArenaMessage>(request, Post("/api/v1/business-owner/arenas/{arenaId}/messages/")
            .AddUrlSegment("arenaId", request.ArenaId).AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Needs both the arena and the message id, and returns the message as it is after the update,
    /// so no further read is needed.
    /// </summary>
    public IWebCall<UpdateArenaMessageRequest, ArenaMessage> UpdateArenaMessage(UpdateArenaMessageRequest request) =>
        Call<UpdateArenaMessageRequest, ArenaMessage>(request, Put("/api/v1/business-owner/arenas/{arenaId}/messages/{messageId}")
            .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("messageId", request.MessageId).AddJsonBody(request));

    /// <summary>
    /// Shares its path with the update and the delete of a message, and only the verb differs. The
    /// result is the fuller ArenaMessageDetails, where the list gives ArenaMessageInfo.
    /// </summary>
    public IWebCall<GetDetailsOfArenaMessageRequest, ArenaMessageDetails> GetDetailsOfArenaMessage(
        GetDetailsOfArenaMessageRequest request) =>
        Call<GetDetailsOfArenaMessageRequest, ArenaMessageDetails>(
            request, Get("/api/v1/business-owner/arenas/{arenaId}/messages/{messageId}")
            .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("messageId", request.MessageId));

    /// <summary>
    /// Yields bare ints, not player objects, so names or profiles have to be fetched by another
    /// call.
    /// </summary>
    public IWebCall<GetArenaMessageRecipientsRequest, List<int>> GetArenaMessageRecipients(GetArenaMessageRecipientsRequest request) =>
        Call<GetArenaMessageRecipientsRequest, List<int>>(
            request, Get("/api/v1/business-owner/arenas/{arenaId}/messages/{messageId}/recipients")
            .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("messageId", request.MessageId));

    /// <summary>
    /// The message must exist first, as its id is part of the path. Here the id comes from
    /// ArenaMessageId, not from MessageId as in the update. The request holds a file path and not
    /// the bytes, so the file has to be readable on this device.
    /// </summary>
    public IWebCall<UploadArenaMessageImageRequest, WebCallEmptyResponse> UploadArenaMessageImage(UploadArenaMessageImageRequest request) =>
        Call<UploadArenaMessageImageRequest, WebCallEmptyResponse>(
            request, Put("/api/v1/business-owner/arenas/{arenaId}/messages/{messageId}/image")
            .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("messageId", request.ArenaMessageId)
            .AddFile(request.UploadingAvatarFilePath));

    /// <summary>
    /// Removes just the image, and the path ends in /image for that reason. Without that last part
    /// it would be the path that deletes the whole message.
    /// </summary>
    public IWebCall<DeleteArenaMessageImageRequest, WebCallEmptyResponse> DeleteArenaMessageImage(DeleteArenaMessageImageRequest request) =>
        Call<DeleteArenaMessageImageRequest, WebCallEmptyResponse>(
            request, Delete("/api/v1/business-owner/arenas/{arenaId}/messages/{messageId}/image")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("messageId", request.ArenaMessageId), HttpStatusCode.NoContent);

    /// <summary>
    /// Expects NoContent, the usual answer to a delete that returns nothing, and so has an empty
    /// result type.
    /// </summary>
    public IWebCall<DeleteArenaMessageRequest, WebCallEmptyResponse> DeleteArenaMessage(DeleteArenaMessageRequest request) =>
        Call<DeleteArenaMessageRequest, WebCallEmptyResponse>(
            request, Delete("/api/v1/business-owner/arenas/{arenaId}/messages/{messageId}")
            .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("messageId", request.ArenaMessageId), HttpStatusCode.NoContent);

    /// <summary>
    /// CreateArenaLootBox is both the method and its request type. The arena is in the path because
    /// the loot box has no id of its own yet.
    /// </summary>
    public IWebCall<CreateArenaLootBox, ArenaLootBox> CreateArenaLootBox(CreateArenaLootBox request) =>
        Call<CreateArenaLootBox, ArenaLootBox>(request, Post("/api/v1/business-owner/arenas/{arenaId}/loot-boxes/")
            .AddUrlSegment("arenaId", request.ArenaId).AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// From here on a loot box is addressed by its own id alone, without the arena under which it
    /// was created.
    /// </summary>
    public IWebCall<DeleteArenaLootBoxRequest, WebCallEmptyResponse> DeleteArenaLootBox(DeleteArenaLootBoxRequest request) =>
        Call<DeleteArenaLootBoxRequest, WebCallEmptyResponse>(request, Delete("/api/v1/business-owner/loot-boxes/{id}")
            .AddUrlSegment("id", request.Id), HttpStatusCode.NoContent);

    /// <summary>
    /// Fetches a single loot box with the same path as the delete, so the verb alone decides
    /// between reading and removing.
    /// </summary>
    public IWebCall<GetArenaLootBoxRequest, ArenaLootBox> GetArenaLootBox(GetArenaLootBoxRequest request) =>
        Call<GetArenaLootBoxRequest, ArenaLootBox>(request, Get("/api/v1/business-owner/loot-boxes/{id}").AddUrlSegment("id", request.Id));

    /// <summary>
    /// Lists by arena, so it returns to the path with an arena id. The range is given as start and
    /// end index, as for the arena messages.
    /// </summary>
    public IWebCall<GetArenaLootBoxesRequest, List<ArenaLootBox>> GetArenaLootBoxes(GetArenaLootBoxesRequest request) =>
        Call<GetArenaLootBoxesRequest, List<ArenaLootBox>>(request, Get("/api/v1/business-owner/arenas/{arenaId}/loot-boxes")
            .AddUrlSegment("arenaId", request.ArenaId).AddField("startIndex", request.StartIndex).AddField("endIndex", request.EndIndex));

    /// <summary>
    /// Yields the ArenaLootBoxPreview type for an arena and takes no range, so the caller can't
    /// page through the previews.
    /// </summary>
    public IWebCall<GetArenaLootBoxesPreviewsRequest, List<ArenaLootBoxPreview>> GetArenaLootBoxesPreviews(
        GetArenaLootBoxesPreviewsRequest request) =>
        Call<GetArenaLootBoxesPreviewsRequest, List<ArenaLootBoxPreview>>(
            request, Get("/api/v1/business-owner/arenas/{arenaId}/loot-boxes/previews")
            .AddUrlSegment("arenaId", request.ArenaId));

    /// <summary>
    /// Pages by offset and limit. By the usual meaning of these, the third page of 25 has offset 50
    /// and limit 25. The property SortType is sent under the name "sortBy".
    /// </summary>
    public IWebCall<GetMessageTemplatesRequest, List<MessageTemplateInfo>> GetMessageTemplates(GetMessageTemplatesRequest request) =>
        Call<GetMessageTemplatesRequest, List<MessageTemplateInfo>>(
            request, Get("/api/v1/business-owner/arenas/{arenaId}/message-templates")
            .AddUrlSegment("arenaId", request.ArenaId).AddField("filter", request.Filter).AddField("offset", request.Offset)
            .AddField("limit", request.Limit).AddField("sortBy", request.SortType));

    /// <summary>
    /// Shares SaveMessageTemplateRequest as its input and returns the template's info. The template
    /// id that the image, recipient and commit calls need must come from this answer or from a
    /// later list.
    /// </summary>
    public IWebCall<SaveMessageTemplateRequest, MessageTemplateInfo> CreateMessageTemplate(SaveMessageTemplateRequest request) =>
        Call<SaveMessageTemplateRequest, MessageTemplateInfo>(request, Post("/api/v1/business-owner/arenas/{arenaId}/message-templates/")
            .AddUrlSegment("arenaId", request.ArenaId).AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Returns the details of one template, where the list and the save calls return only
    /// MessageTemplateInfo.
    /// </summary>
    public IWebCall<GetDetailsOfMessageTemplateRequest, MessageTemplateDetails> GetDetailsMessageTemplate(
        GetDetailsOfMessageTemplateRequest request) =>
        Call<GetDetailsOfMessageTemplateRequest, MessageTemplateDetails>(
            request, Get("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId));

    /// <summary>
    /// Bare ints, as for the recipients of a message, but read from the template, so the two lists
    /// can differ.
    /// </summary>
    public IWebCall<GetMessageTemplateRecipientsRequest, List<int>> GetMessageTemplateRecipients(
        GetMessageTemplateRecipientsRequest request) =>
        Call<GetMessageTemplateRecipientsRequest, List<int>>(
            request, Get("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}/recipients")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId));

    /// <summary>
    /// Replaces the template through a put with the full request as its body. For the auto-send and
    /// email switches there are separate calls that send a single field.
    /// </summary>
    public IWebCall<UpdateMessageTemplateRequest, MessageTemplateInfo> UpdateMessageTemplate(UpdateMessageTemplateRequest request) =>
        Call<UpdateMessageTemplateRequest, MessageTemplateInfo>(
            request, Put("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId).AddJsonBody(request));

    /// <summary>
    /// Needs the arena id as well as the template id, since both are in the path. No template is
    /// returned.
    /// </summary>
    public IWebCall<DeleteMessageTemplateRequest, WebCallEmptyResponse> DeleteMessageTemplate(DeleteMessageTemplateRequest request) =>
        Call<DeleteMessageTemplateRequest, WebCallEmptyResponse>(
            request, Delete("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId), HttpStatusCode.NoContent);

    /// <summary>
    /// Changes one switch without sending the rest of the template, so a caller needn't load the
    /// template first, nor risk overwriting its text with old data.
    /// </summary>
    public IWebCall<UpdateAutoSendFieldInMessageTemplateRequest, WebCallEmptyResponse> UpdateAutoSendFieldMessageTemplate(
        UpdateAutoSendFieldInMessageTemplateRequest request) =>
        Call<UpdateAutoSendFieldInMessageTemplateRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}/auto-send")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId)
                .AddField("autoSend", request.AutoSend));

    /// <summary>
    /// Takes the path of a local file, like the upload for messages, but from a property named
    /// ImageFilePath. The template must already have an id.
    /// </summary>
    public IWebCall<UploadMessageTemplateImageRequest, WebCallEmptyResponse> UploadMessageTemplateImage(
        UploadMessageTemplateImageRequest request) =>
        Call<UploadMessageTemplateImageRequest, WebCallEmptyResponse>(
            request, Put("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}/image")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId).AddFile(request.ImageFilePath));

    /// <summary>
    /// Leaves the template itself alone. The path differs from that of DeleteMessageTemplate only
    /// by /image at its end.
    /// </summary>
    public IWebCall<DeleteMessageTemplateImageRequest, WebCallEmptyResponse> DeleteMessageTemplateImage(
        DeleteMessageTemplateImageRequest request) =>
        Call<DeleteMessageTemplateImageRequest, WebCallEmptyResponse>(
            request, Delete("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}/image")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId), HttpStatusCode.NoContent);

    /// <summary>
    /// Twin of UpdateAutoSendFieldMessageTemplate for the other switch. Each sends its own field to
    /// its own path, so changing both takes two calls.
    /// </summary>
    public IWebCall<UpdateSendEmailFieldMessageTemplateRequest, WebCallEmptyResponse> UpdateSendEmailFieldMessageTemplate(
        UpdateSendEmailFieldMessageTemplateRequest request) =>
        Call<UpdateSendEmailFieldMessageTemplateRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}/send-email")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId)
                .AddField("sendEmail", request.SendEmail));

    /// <summary>
    /// Finishes the creation of a template, so it comes after CreateMessageTemplate and any steps
    /// that belong to it. The ids in the path are all it sends.
    /// </summary>
    public IWebCall<CommitMessageTemplateCreationRequest, WebCallEmptyResponse> CommitMessageTemplate(
        CommitMessageTemplateCreationRequest request) =>
        Call<CommitMessageTemplateCreationRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/business-owner/arenas/{arenaId}/message-templates/{templateId}/actions/commit")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("templateId", request.TemplateId));

    /// <summary>
    /// The loot box is found by its own id. The answer is the updated ArenaLootBox, which can
    /// replace the caller's copy.
    /// </summary>
    public IWebCall<UpdateArenaLootBox, ArenaLootBox> UpdateArenaLootBox(UpdateArenaLootBox request) =>
        Call<UpdateArenaLootBox, ArenaLootBox>(request, Put("/api/v1/business-owner/loot-boxes/{id}")
            .AddUrlSegment("id", request.Id).AddJsonBody(request));

    /// <summary>Alone among all calls, this one writes enumerations as numbers.</summary>
    public IWebCall<PostGameStatisticsRequest, WebCallEmptyResponse> PostGameStatistics(PostGameStatisticsRequest request) =>
        Call<PostGameStatisticsRequest, WebCallEmptyResponse>(
            request,
            CreateRestRequest("/api/v1/business-owner/arenas/{arenaId}/games/{gameId}/statistics", HttpMethod.Post, setEnumAsString: false)
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("gameId", request.GameId).AddJsonBody(request.GameStatistics),
            [HttpStatusCode.Created, HttpStatusCode.OK]);

    /// <summary>
    /// Uploads a zip file for the arena, again by its path on this device. The arena id is the only
    /// other thing sent.
    /// </summary>
    public IWebCall<UploadSpecificationRequest, WebCallEmptyResponse> UploadSpecification(UploadSpecificationRequest request) =>
        Call<UploadSpecificationRequest, WebCallEmptyResponse>(request, Put("/api/v1/business-owner/arenas/{arenaId}/specification")
            .AddUrlSegment("arenaId", request.ArenaId).AddFile(request.UploadingZipFilePath));

    /// <summary>
    /// Returns a ResourceAccessToken and not the specification itself, so the download is a
    /// separate step for the caller, made with that token.
    /// </summary>
    public IWebCall<GetTokenForDownloadOfSpecificationRequest, ResourceAccessToken> GetTokenForDownloadOfSpecification(
        GetTokenForDownloadOfSpecificationRequest request) =>
        Call<GetTokenForDownloadOfSpecificationRequest, ResourceAccessToken>(
            request, Get("/api/v1/business-owner/arenas/{arenaId}/specification/token")
                .AddUrlSegment("arenaId", request.ArenaId));

    /// <summary>
    /// Lists the groups of one arena. Removing or updating one of them afterwards needs only the
    /// group's id.
    /// </summary>
    public IWebCall<GetArenaPlayerGroupsRequest, List<ArenaPlayerGroup>> GetArenaPlayerGroups(GetArenaPlayerGroupsRequest request) =>
        Call<GetArenaPlayerGroupsRequest, List<ArenaPlayerGroup>>(request, Get("/api/v1/business-owner/arenas/{arenaId}/player-group")
            .AddUrlSegment("arenaId", request.ArenaId));

    /// <summary>
    /// The result is a long, where RegisterArena gives an int. Keep it as a long, because a cast to
    /// int could cut off a large value.
    /// </summary>
    public IWebCall<CreateArenaPlayerGroupRequest, long> CreateArenaPlayerGroup(CreateArenaPlayerGroupRequest request) =>
        Call<CreateArenaPlayerGroupRequest, long>(request, Post("/api/v1/business-owner/arenas/{arenaId}/player-group")
            .AddUrlSegment("arenaId", request.ArenaId).AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// The path holds the group id without an arena id, so the caller needn't know which arena the
    /// group belongs to.
    /// </summary>
    public IWebCall<RemoveArenaPlayerGroupRequest, WebCallEmptyResponse> RemoveArenaPlayerGroup(RemoveArenaPlayerGroupRequest request) =>
        Call<RemoveArenaPlayerGroupRequest, WebCallEmptyResponse>(request, Delete("/api/v1/business-owner/arenas/player-group/{groupId}")
            .AddUrlSegment("groupId", request.GroupId), HttpStatusCode.NoContent);

    /// <summary>
    /// Uses a post for the update, so the group id in the path is what sets it apart from the post
    /// that creates a group. No group is returned.
    /// </summary>
    public IWebCall<UpdateArenaPlayerGroupRequest, WebCallEmptyResponse> UpdateArenaPlayerGroup(UpdateArenaPlayerGroupRequest request) =>
        Call<UpdateArenaPlayerGroupRequest, WebCallEmptyResponse>(request, Post("/api/v1/business-owner/arenas/player-group/{groupId}")
            .AddUrlSegment("groupId", request.GroupId).AddJsonBody(request));

    public IWebCall<RemindArenaPasswordRequest, WebCallEmptyResponse> RemindArenaPassword(RemindArenaPasswordRequest request) =>
        Call<RemindArenaPasswordRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/business-owner/arenas/{arenaId}/actions/remind-arena-lock-password?password={password}")
                .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("password", request.Password));

    /// <summary>
    /// Lists the packages of one arena as UpsellPackage, the same type that the create and update
    /// calls return, so their results can be put into this list.
    /// </summary>
    public IWebCall<GetArenaUpsellPackagesRequest, List<UpsellPackage>> GetArenaUpsellPackages(GetArenaUpsellPackagesRequest request) =>
        Call<GetArenaUpsellPackagesRequest, List<UpsellPackage>>(request, Get("/api/v1/business-owner/arenas/{arenaId}/upsell-packages")
            .AddUrlSegment("arenaId", request.ArenaId));

    /// <summary>
    /// Expects Created and returns the stored package, so the caller can take over what the server
    /// has assigned to it.
    /// </summary>
    public IWebCall<CreateArenaUpsellPackageRequest, UpsellPackage> CreateArenaUpsellPackage(CreateArenaUpsellPackageRequest request) =>
        Call<CreateArenaUpsellPackageRequest, UpsellPackage>(request, Post("/api/v1/business-owner/arenas/{arenaId}/upsell-packages")
            .AddUrlSegment("arenaId", request.ArenaId).AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Unlike loot boxes and player groups, a package is addressed by the arena id and its own id
    /// together, so both must be set in the request.
    /// </summary>
    public IWebCall<UpdateArenaUpsellPackageRequest, UpsellPackage> UpdateArenaUpsellPackage(UpdateArenaUpsellPackageRequest request) =>
        Call<UpdateArenaUpsellPackageRequest, UpsellPackage>(
            request, Put("/api/v1/business-owner/arenas/{arenaId}/upsell-packages/{packageId}")
            .AddUrlSegment("arenaId", request.ArenaId).AddUrlSegment("packageId", request.PackageId).AddJsonBody(request));

    /// <summary>
    /// Sends several purchases in one post and returns a response of its own type. Read that
    /// response for the outcome, as the status speaks for the batch and not for single purchases.
    /// </summary>
    public IWebCall<UpsellPackageBatchPurchaseRequest, UpsellPackageBatchPurchaseResponse> UploadUpsellPackagePurchases(
        UpsellPackageBatchPurchaseRequest request) =>
        Call<UpsellPackageBatchPurchaseRequest, UpsellPackageBatchPurchaseResponse>(
            request, Post("/api/v1/business-owner/arenas/{arenaId}/upsell-packages/actions/batch-purchase")
                .AddUrlSegment("arenaId", request.ArenaId).AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// The hardware address is the key of the subscription and is part of the path. Nothing else
    /// from the request is sent, and the details of the subscription come back in the response.
    /// </summary>
    public IWebCall<SubscribeToMessagesRequest, SubscribeToMessagesResponse> SubscribeToMessages(SubscribeToMessagesRequest request) =>
        Call<SubscribeToMessagesRequest, SubscribeToMessagesResponse>(
            request, Post("/api/v1/business-owner/messaging/subscriptions/{hardwareAddress}")
                .AddUrlSegment("hardwareAddress", request.HardwareAddress), HttpStatusCode.Created);

    /// <summary>
    /// Must be given the same hardware address as SubscribeToMessages, since that is what
    /// identifies the subscription. No status is passed, so the default of the base applies.
    /// </summary>
    public IWebCall<UnsubscribeFromMessagesRequest, WebCallEmptyResponse> UnsubscribeFromMessages(UnsubscribeFromMessagesRequest request) =>
        Call<UnsubscribeFromMessagesRequest, WebCallEmptyResponse>(
            request, Delete("/api/v1/business-owner/messaging/subscriptions/{hardwareAddress}")
                .AddUrlSegment("hardwareAddress", request.HardwareAddress));

    /// <summary>
    /// Belongs to the owner's own store, so the path has no arena id. The result describes the
    /// purchase; GetBattleCoinsBalance gives the balance.
    /// </summary>
    public IWebCall<PurchaseBattleCoinsRequest, PurchaseBattleCoinsResponse> PurchaseBattleCoins(PurchaseBattleCoinsRequest request) =>
        Call<PurchaseBattleCoinsRequest, PurchaseBattleCoinsResponse>(request, Post("/api/v1/business-owner/store/battle-coins/purchases")
            .AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// Covers the owner's account and not one arena, so there is no arena field. Filter, page and
    /// order go out as fields in addition to the fixed path.
    /// </summary>
    public IWebCall<GetBattleCoinsTransactionsHistoryRequest, List<BattleCoinsHistoryTransaction>> GetBattleCoinsTransactionsHistory(
        GetBattleCoinsTransactionsHistoryRequest request) =>
        Call<GetBattleCoinsTransactionsHistoryRequest, List<BattleCoinsHistoryTransaction>>(
            request, Get("/api/v1/business-owner/store/battle-coins/transactions")
                .AddField("filter", request.Filter).AddField("offset", request.Offset).AddField("limit", request.Limit)
                .AddField("sortBy", request.SortBy));

    /// <summary>
    /// Here the arena is a field and not a path segment, because the statistics hang under the
    /// store and not under an arena.
    /// </summary>
    public IWebCall<GetUpsellsStatisticsRecordsRequest, List<BattleCoinsUpsellsStatisticsRecord>> GetUpsellsStatisticRecords(
        GetUpsellsStatisticsRecordsRequest request) =>
        Call<GetUpsellsStatisticsRecordsRequest, List<BattleCoinsUpsellsStatisticsRecord>>(
            request, Get("/api/v1/business-owner/store/battle-coins/game-upsell-statistics")
                .AddField("arenaId", request.ArenaId).AddField("filter", request.Filter).AddField("limit", request.Limit)
                .AddField("offset", request.Offset).AddField("sortBy", request.SortBy));

    /// <summary>
    /// Uses CallForBytes because the answer is a file and not JSON to be turned into objects. The
    /// request carries no data, so the export can't be filtered or paged from here.
    /// </summary>
    public IWebCall<WebCallEmptyRequest, byte[]> GetBattleCoinsTransactionsHistoryCsv(WebCallEmptyRequest request) =>
        CallForBytes<WebCallEmptyRequest>(request, Get("/api/v1/business-owner/store/battle-coins/transactions/csv"));

    /// <summary>
    /// Sends only the arena id, so the filter, limit and order of GetUpsellsStatisticRecords have
    /// no effect on the export.
    /// </summary>
    public IWebCall<GetUpsellsStatisticsRecordsCSVRequest, byte[]> GetUpsellsStatisticsRecordsCsv(
        GetUpsellsStatisticsRecordsCSVRequest request) =>
        CallForBytes<GetUpsellsStatisticsRecordsCSVRequest>(
            request, Get("/api/v1/business-owner/store/battle-coins/game-upsell-statistics/csv")
            .AddField("arenaId", request.ArenaId));

    /// <summary>
    /// Takes the arena and the filter but no limit, offset or order, as the result is a single
    /// summary and not a list. Pass the same filter as for the records to get figures that belong
    /// to them.
    /// </summary>
    public IWebCall<GetUpsellsStatisticsSummaryRequest, BattleCoinsUpsellsStatisticsSummary> GetUpsellsStatisticsSummary(
        GetUpsellsStatisticsSummaryRequest request) =>
        Call<GetUpsellsStatisticsSummaryRequest, BattleCoinsUpsellsStatisticsSummary>(
            request, Get("/api/v1/business-owner/store/battle-coins/game-upsell-statistics/summary")
                .AddField("arenaId", request.ArenaId).AddField("filter", request.Filter));

    /// <summary>
    /// Takes the arena id as a plain argument, so this web call has no request type. The same form
    /// is used by the leaderboard reads and most of the waiver calls below.
    /// </summary>
    public IWebCall<BoSpentBattleCoins> GetBoSpentBattleCoinsOnUsers(int arenaId) =>
        Call<BoSpentBattleCoins>(
            Get("/api/v1/business-owner/arenas/{arenaId}/players/battle-coins-spent").AddUrlSegment("arenaId", arenaId));

    /// <summary>
    /// Takes no period, in contrast to GetArenaLeaderboardPlaces, so the caller can't choose a time
    /// span for the summary.
    /// </summary>
    public IWebCall<BoLeaderboardSummary> GetArenaLeaderboardSummary(int arenaId) =>
        Call<BoLeaderboardSummary>(Get("/api/v1/business-owner/arenas/{arenaId}/leaderboard/summary").AddUrlSegment("arenaId", arenaId));

    /// <summary>
    /// Three ints stand in a row, so arguments in the wrong order still compile; named arguments
    /// help. The date is passed on without conversion, so the caller decides whether it is local or
    /// UTC.
    /// </summary>
    public IWebCall<List<BoPlayerLeaderboardPlace>> GetArenaLeaderboardPlaces(
        int arenaId, int limit, int offset, DateTime periodEnd, LeaderboardType type) =>
        Call<List<BoPlayerLeaderboardPlace>>(Get("/api/v1/business-owner/arenas/{arenaId}/leaderboard/places")
            .AddUrlSegment("arenaId", arenaId).AddField("limit", limit).AddField("offset", offset).AddField("periodEnd", periodEnd)
            .AddField("type", type));

    /// <summary>
    /// Limit comes before offset in the signature, though the fields are added the other way round.
    /// For the first 20 waivers call it with limit 20 and offset 0; swapped, it would skip 20 and
    /// ask for none.
    /// </summary>
    public IWebCall<List<WaiverSummary>> GetWaivers(int arenaId, int limit, int offset) =>
        Call<List<WaiverSummary>>(Get("/api/v1/business-owner/arenas/{arenaId}/waiver")
            .AddUrlSegment("arenaId", arenaId).AddField("offset", offset).AddField("limit", limit));

    /// <summary>
    /// Returns a plain IWebCall, so the id of the new waiver isn't available here. To find it, list
    /// the waivers again.
    /// </summary>
    public IWebCall CreateArenWaiver(int arenaId, CreateWaiverRequest request) =>
        Call(Post("/api/v1/business-owner/arenas/{arenaId}/waiver/").AddUrlSegment("arenaId", arenaId).AddJsonBody(request),
            HttpStatusCode.Created);

    /// <summary>
    /// Yields WaiverSettings for one waiver, where GetWaivers yields WaiverSummary.
    /// </summary>
    public IWebCall<WaiverSettings> GetWaiverById(int arenaId, int waiverId) =>
        Call<WaiverSettings>(Get("/api/v1/business-owner/arenas/{arenaId}/waiver/{waiverId}")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("waiverId", waiverId));

    /// <summary>
    /// Both ids are ints, so swapping them compiles but addresses another waiver. Success is
    /// NoContent, with nothing to read.
    /// </summary>
    public IWebCall DeleteWaiver(int arenaId, int waiverId) =>
        Call(Delete("/api/v1/business-owner/arenas/{arenaId}/waiver/{waiverId}")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("waiverId", waiverId), HttpStatusCode.NoContent);

    /// <summary>
    /// The arena id is an argument, while the waiver id comes from the request, so it must be set
    /// there. Unlike the other puts of this class, this one passes Created as its status.
    /// </summary>
    public IWebCall<UpdateWaiverRequest, WebCallEmptyResponse> UpdateArenaWaiver(int arenaId, UpdateWaiverRequest request) =>
        Call<UpdateWaiverRequest, WebCallEmptyResponse>(request, Put("/api/v1/business-owner/arenas/{arenaId}/waiver/{waiverId}")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("waiverId", request.WaiverId).AddJsonBody(request), HttpStatusCode.Created);

    /// <summary>
    /// The bool in the result is the server's answer and not an echo of isActive, so don't take
    /// false to mean that the waiver was switched off.
    /// </summary>
    public IWebCall<bool> ChangeWaiverActiveStatus(int arenaId, int waiverId, bool isActive) =>
        Call<bool>(Post("/api/v1/business-owner/arenas/{arenaId}/waiver/{waiverId}/active")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("waiverId", waiverId).AddField("isActive", isActive));

    /// <summary>
    /// The waiver id follows /individual/ here, not /waiver/ as in GetWaiverById. The answer is raw
    /// bytes, which the caller has to save or decode.
    /// </summary>
    public IWebCall<WebCallEmptyRequest, byte[]> GetWaiverIndividualRecordsCsv(int arenaId, int waiverId, WebCallEmptyRequest request) =>
        CallForBytes<WebCallEmptyRequest>(request, Get("/api/v1/business-owner/arenas/{arenaId}/waiver/individual/{waiverId}/csv")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("waiverId", waiverId));

    /// <summary>
    /// Differs from the individual export only by /summary/ in the path, so the two are easy to mix
    /// up when one is edited.
    /// </summary>
    public IWebCall<WebCallEmptyRequest, byte[]> GetWaiverSummaryRecordsCsv(int arenaId, int waiverId, WebCallEmptyRequest request) =>
        CallForBytes<WebCallEmptyRequest>(request, Get("/api/v1/business-owner/arenas/{arenaId}/waiver/summary/{waiverId}/csv")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("waiverId", waiverId));

    /// <summary>
    /// Gives as objects what lies under the same /summary/ path as the export, without the /csv
    /// ending. Because of that it goes through Call and not CallForBytes.
    /// </summary>
    public IWebCall<List<WaiverPopulationRecords>> GetWaiverSummaryRecords(int arenaId, int waiverId) =>
        Call<List<WaiverPopulationRecords>>(Get("/api/v1/business-owner/arenas/{arenaId}/waiver/summary/{waiverId}")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("waiverId", waiverId));
}
