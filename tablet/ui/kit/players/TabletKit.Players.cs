/*
 * Builds the layouts of a player's card and of a social profile, and hands each view its parts on
 * the way.
 */
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    private const float PictureSize = 128;

    public static PlayerProfileView PlayerCard()
    {
        var view = new PlayerProfileView();
        // The view's properties are filled while the arguments are evaluated; Add puts it on the
        // card last, when its texts and picture are there.
        return Card(Row(Space.M,
            view.Picture = Avatar(PictureSize).Host.Add<ProfileImage>(),
            Column(0,
                view.Nickname = Heading(""),
                view.FullName = Caption(""),
                Row(Space.S, view.Level = Strong(""), view.Experience = Caption(""))).FillWidth())).Add(view);
    }

    /// <summary>Somebody in the social network.</summary>
    public static FacebookProfileComponent SocialProfile()
    {
        var view = new FacebookProfileComponent();
        return Row(Space.M, view.Avatar = Avatar(PictureSize).Hidden(), view.Name = Heading("").FillWidth()).Add(view);
    }
}
