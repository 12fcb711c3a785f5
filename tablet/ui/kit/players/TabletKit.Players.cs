using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

public static partial class TabletKit
{
    private const float PictureSize = 128;

    public static PlayerProfileView PlayerCard()
    {
        var (picture, nickname, fullName, level, experience) = (Avatar(PictureSize), Heading(""), Caption(""), Strong(""), Caption(""));
        return Card(Row(Space.M, picture, Column(0, nickname, fullName, Row(Space.S, level, experience)).FillWidth())).Add(new PlayerProfileView
        {
            Picture = picture.Host.Add(new ProfileImage()),
            Nickname = nickname,
            FullName = fullName,
            Level = level,
            Experience = experience,
        });
    }

    /// <summary>Somebody in the social network.</summary>
    public static FacebookProfileComponent SocialProfile()
    {
        var (picture, name) = (Avatar(PictureSize), Heading("").FillWidth());
        return Row(Space.M, picture.Hidden(), name).Add(new FacebookProfileComponent { Avatar = picture, Name = name });
    }
}
