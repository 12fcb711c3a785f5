using System.Collections.Generic;
using System.Linq;
using System.Text.Json;

namespace Zorvex.CorranCustomer;

/// <summary>Loads one of the user's lists of friends, in the order of their names.</summary>
public abstract class FacebookLoadFriendsCommand(string list)
    : FacebookLoadCommand<LoadFriendsCommandParams, List<FacebookUser>>(ReadPermissions.UserFriends)
{
    protected override string Path => string.Format(
        "me/?fields={0}.fields(name,id,picture.fields(url).height({1}).width({1}).redirect(false)).limit({2})",
        list, CommandParams.PictureSize, CommandParams.MaxFriendsAmount);

    protected override List<FacebookUser> Read(JsonElement answer)
    {
        var friends = FormUserList(answer);
        friends.Sort((one, other) => one.CompareTo(other));
        return friends;
    }

    private List<FacebookUser> FormUserList(JsonElement answer) => answer.ListAt(list, "data")
        .Select(friend => new FacebookUser(
            friend.TextAt("name") ?? "", friend.TextAt("id") ?? "", friend.TextAt("picture", "data", "url") ?? ""))
        .ToList();
}

/// <summary>Loads the friends who use the application.</summary>
public sealed class FacebookLoadAppFriendsCommand() : FacebookLoadFriendsCommand("friends");

/// <summary>Loads the friends who could be invited.</summary>
public sealed class FacebookLoadNonAppFriendsCommand() : FacebookLoadFriendsCommand("invitable_friends");
