using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>A player in a team of a game scored by hand, or one on offer for it.</summary>
public class ManualPlayerItemModel(ManualPlayerType type, string name, bool selectable) : Observable
{
    public string Id { get; protected init; } = Guid.NewGuid().ToString();
    public ManualPlayerType PlayerType { get; } = type;
    public int UserGlobalId { get; private set; }
    public string? AvatarUrl { get; private set; }

    public string PlayerName
    {
        get;
        set
        {
            field = value;
            SetChangedAndCommit();
        }
    } = name;

    /// <summary>The number of his row, from 1; written by the list that shows him.</summary>
    public int Index { get; set; }
    public bool RemovePLayersEnabled { get; set; }

    /// <summary>He is on offer: his row has a tick in place of its number.</summary>
    public bool Selectable { get; set; } = selectable;
    public bool Selected { get; set; }

    /// <summary>Null for a guest.</summary>
    public ProfileAvatar? Avatar { get; private set; }

    public void SetVelkanProperties(int userGlobalId, string? avatarUrl) =>
        (UserGlobalId, AvatarUrl, Avatar) = (userGlobalId, avatarUrl, new ProfileAvatar(userGlobalId, avatarUrl));
}
