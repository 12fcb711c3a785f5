using System;
using System.Collections;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The name and picture of somebody in the social network.</summary>
public sealed class FacebookProfileComponent : TrvComponentWithModel<FacebookUser>
{
    /// <summary>Hidden until the picture is there.</summary>
    public Image Avatar { get; set; } = null!;
    public Text Name { get; set; } = null!;

    protected override void OnApplyModel(FacebookUser? model)
    {
        base.OnApplyModel(model);
        Avatar.Host.Active = false;
        Name.Value = "";
    }

    protected override void OnModelChanged(FacebookUser model)
    {
        Name.Value = model.UserName;
        StartRoutine(LoadPicture(model));
    }

    private IEnumerator LoadPicture(FacebookUser user)
    {
        // the address comes over the network, and could name a file of this machine
        if (!user.FacebookPictureUrl.StartsWith("http", StringComparison.OrdinalIgnoreCase)) yield break;
        using var request = new WebFetch(user.FacebookPictureUrl, asPicture: true);
        yield return request;
        // somebody else may be shown by now
        if (request.Picture is not { } picture || Model != user) yield break;
        Avatar.OverrideSprite = new Sprite(picture);
        Avatar.Host.Active = true;
    }
}
