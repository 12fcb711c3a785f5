/*
 * Runs a chain of asynchronous steps: picture, Facebook start-up, login, page list, page choice,
 * post. Each step starts the next once it has succeeded, and a failure goes to OnFault, which
 * keeps the message and finishes the command with false. A subclass calls Share when its picture
 * can be taken and supplies it through TakeScreenShot. The encoded bytes wait in Shot until a page
 * is chosen, while IsChoosingPage and IsPosting tell the subclass how far the chain has come.
 */
using System.Collections;
using System.Linq;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.UI.Commands;
using Zorvex.CorranCustomer.UI.PopUps.Facebook;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes a picture, signs the operator in to the social network, and posts it to the page that he chooses.</summary>
public abstract class ShareViaFacebookCommand : StateCommand
{
    public const string KCannotInit = "Can not init Facebook";
    public const string KCannotLogin = "Can not login to Facebook";
    public const string KLoginCanceled = "Login to Facebook has been canceled";
    public const string KCannotShare = "Can not share to Facebook";
    public const string KShareCanceled = "Share to Facebook has been canceled";
    public const string KCannotGetFacebookPages = "Can not load available Facebook Pages";
    public const string KNoFacebookPages = "No Facebook Page found. Please create a Facebook Page for your business";
    public const string KNoFacebookPagesWithPermission =
        "You have no Facebook Page with permission to publish posts. Please configure required Facebook Page";
    public const string KFacebookPageNotSelected = "Facebook Page not selected";
    public const string KGameResultsSuccessfullyShared = "Game results has been successfully shared to Facebook";
    public const string KConfirmButton = "OK";

    private const string SigningIn = "Sign in to Facebook in your browser";
    private const string LoadingPages = "Loading your pages...";
    private const string Posting = "Posting the picture...";

    private static readonly ReadPermissions[] Permissions =
        [ReadPermissions.PublicProfile, ReadPermissions.ManagePosts, ReadPermissions.ReadEngagement, ReadPermissions.PagesShowList];

    /// <summary>
    /// Null while no line is up. The view can also go with its screen while this still refers to
    /// it, hence the OrNull calls.
    /// </summary>
    private PostProgressView? _progress;

    /// <summary>Why it failed, in words for the operator.</summary>
    public string ErrorMessage { get; private set; } = "";

    /// <summary>
    /// True from the opening of the page chooser until it closes, with or without a choice.
    /// </summary>
    protected bool IsChoosingPage { get; private set; }
    /// <summary>
    /// Set just before the post is requested and not set back, so it stays true after the post has
    /// succeeded or failed.
    /// </summary>
    protected bool IsPosting { get; private set; }

    /// <summary>The picture as PNG.</summary>
    private byte[] Shot { get; set; } = [];

    private static FacebookController Facebook => FacebookController.Instance;

    /// <summary>Null where there is no picture to post. It is called at the end of a frame.</summary>
    protected abstract Texture? TakeScreenShot();

    protected virtual void OnPromptDialogFinish() { }

    /// <summary>The picture comes first: the sign-in may take minutes, and the screen may show anything by then.</summary>
    protected void Share() => StartRoutine(TakePicture());

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        // Release takes the progress line down too, so the steps that fail need not hide it
        // themselves.
        HideProgress();
    }

    protected void OnFault(string message)
    {
        Logger.LogWarning(AppLogChannel.Facebook, message);
        // Set before the command finishes, so whoever hears of the finish can read the reason.
        ErrorMessage = message;
        FinishCommand(false);
    }

    protected static void Log(string message) => Logger.Log(AppLogChannel.Facebook, message);

    private IEnumerator TakePicture()
    {
        yield return Wait.EndOfFrame;
        if (TakeScreenShot() is not { } picture)
        {
            OnFault(KCannotShare);
            yield break;
        }

        // Encoding runs on a pool thread so that the interface keeps moving. The picture is
        // disposed there, after EncodePng has returned or thrown.
        var encoding = Task.Run(() =>
        {
            using (picture) return picture.EncodePng();
        });
        yield return Wait.Until(() => encoding.IsCompleted);
        // Checked before Result is read, which would throw here and skip OnFault.
        if (encoding.Exception is { } exception)
        {
            Logger.LogException(exception);
            OnFault(KCannotShare);
            yield break;
        }

        Shot = encoding.Result;
        InitiateFacebook();
    }

    private void InitiateFacebook()
    {
        Log("Initiate Facebook if needed");
        if (Facebook.IsInited) OnFacebookInitSuccess();
        else When(Facebook.InitFacebook(), _ => OnFacebookInitSuccess(), _ => OnFacebookInitFault());
    }

    private void OnFacebookInitFault() => OnFault(KCannotInit);

    private void OnFacebookInitSuccess()
    {
        ShowProgress(SigningIn);
        When(Facebook.Login(new LoginParams(Permissions)), _ => OnFacebookLoginSuccess(), OnFacebookLoginFault);
    }

    private void OnFacebookLoginSuccess()
    {
        Log("Facebook user has been successfully authorized");
        LoadFacebookPages();
    }

    private void OnFacebookLoginFault(FacebookLoginCommand login)
    {
        if (!login.IsCanceled) Facebook.LogOut();
        OnFault(login.IsCanceled ? KLoginCanceled : KCannotLogin);
    }

    private void LoadFacebookPages()
    {
        ShowProgress(LoadingPages);
        When(Facebook.GetPages(), OnFacebookGetPagesSuccess, _ => OnFacebookGetPagesFault());
    }

    private void OnFacebookGetPagesFault() => OnFault(KCannotGetFacebookPages);

    private void OnFacebookGetPagesSuccess(FacebookGetPagesCommand answer)
    {
        var pages = answer.Pages.Select(static page => new FBPageInfo(page))
            .Where(static page => page.Permissions.Contains(PagePermissionType.CREATE_CONTENT)).ToList();
        if (pages.Count == 0)
        {
            // The unfiltered count tells the two cases apart: no page at all gives
            // KNoFacebookPages, while three pages without CREATE_CONTENT give
            // KNoFacebookPagesWithPermission.
            OnFault(answer.Pages.Count == 0 ? KNoFacebookPages : KNoFacebookPagesWithPermission);
            return;
        }

        HideProgress();
        IsChoosingPage = true;
        Open<SelectFBPagePopUpController>(OnSelectPagePopupClosed, pages);
    }

    private void OnSelectPagePopupClosed(SelectFBPagePopUpController popUp)
    {
        IsChoosingPage = false;
        if (popUp.SelectedPage is { } page) PostToFacebookPage(page);
        else OnFault(KFacebookPageNotSelected);
    }

    private void PostToFacebookPage(FBPageInfo page)
    {
        // Set before the request goes out: from here on a change of scene no longer counts as
        // giving up in ShareGameResultsViaFacebookCommand.
        IsPosting = true;
        ShowProgress(Posting);
        var post = new FacebookPostImageToPage.PostParams(Shot, AppConfig.ProjectName + ".png", page.Id, page.AccessToken);
        When(Facebook.PostImageToPage(post), _ => OnPostToFacebookPageSuccess(), OnPostToFacebookPageFault);
    }

    private void OnPostToFacebookPageSuccess()
    {
        Log(KGameResultsSuccessfullyShared);
        // The command ends in success before the dialog opens, so its outcome doesn't wait for the
        // OK button. OnPromptDialogFinish therefore runs on a command that has already finished.
        FinishCommand(true);
        var texts = new ShowNativePromtDialogCommand.Parameters("", KGameResultsSuccessfullyShared, KConfirmButton);
        // the dialog outlives this command
        Execute<ShowNativePromtDialogCommand>(texts)
            .AsyncToken.AddResponder(new Responder<ShowNativePromtDialogCommand>(_ => OnPromptDialogFinish()));
    }

    /// <summary>
    /// Cancellation and failure both end in OnFault, so the command finishes with false either way,
    /// and ErrorMessage tells them apart.
    /// </summary>
    private void OnPostToFacebookPageFault(FacebookPostImageToPage post)
    {
        if (post.IsCancelled) Log("Share game results to Facebook was canceled");
        else Logger.LogWarning(AppLogChannel.Facebook, "Fault to share game results to Facebook.");
        OnFault(post.IsCancelled ? KShareCanceled : KCannotShare);
    }

    /// <summary>
    /// Reuses the line that is up, and opens a new one after the page chooser, because HideProgress
    /// has cleared the field by then.
    /// </summary>
    private void ShowProgress(string step) => (_progress = _progress.OrNull() ?? PostProgressView.Open()).Show(step);

    private void HideProgress()
    {
        _progress.OrNull()?.Host.Destroy();
        _progress = null;
    }
}
