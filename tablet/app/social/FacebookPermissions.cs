using System.ComponentModel;

namespace Zorvex.CorranCustomer;

/// <summary>What the application may see and do; the descriptions are the social network's own names.</summary>
public enum ReadPermissions
{
    [Description("public_profile")] PublicProfile,
    [Description("user_friends")] UserFriends,
    [Description("user_games_activity")] GamesActivity,
    [Description("email")] Email,
    [Description("pages_manage_ads")] ManageAds,
    [Description("pages_manage_metadata")] ManageMetadata,
    [Description("pages_read_engagement")] ReadEngagement,
    [Description("pages_read_user_content")] ReadUserContent,
    [Description("pages_manage_posts")] ManagePosts,
    [Description("pages_manage_engagement")] ManageEngagement,
    [Description("pages_show_list")] PagesShowList,
}

/// <inheritdoc cref="ReadPermissions"/>
public enum PublishPermissions
{
    [Description("publish_actions")] PublishActions,
}
