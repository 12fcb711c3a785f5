/*
 * Shows a player's names, level, experience and picture from a PlayerProfileModel, whose values
 * are set only while it is created. A new model passes through OnModelChanged, which writes it
 * into the texts and the picture. These must be assigned before that, as they start out null.
 */
using System.Globalization;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>What a player's card says.</summary>
public sealed class PlayerProfileModel : DomainObject
{
    public string PlayerName { get; init; } = "";
    public string NickName { get; init; } = "";
    public int ArenaId { get; init; }
    public ProfileAvatar? Avatar { get; init; }
    public int Level { get; init; }
    public int Experience { get; init; }
}

/// <summary>The card of a player.</summary>
public sealed class PlayerProfileView : TrvComponentWithModel<PlayerProfileModel>
{
    public const string kXpFormat = "{0} xp";

    public Text Nickname { get; set; } = null!;
    public Text FullName { get; set; } = null!;
    public Text Level { get; set; } = null!;
    public Text Experience { get; set; } = null!;
    public ProfileImage Picture { get; set; } = null!;

    protected override void OnModelChanged(PlayerProfileModel model)
    {
        FullName.Value = StringUtil.UppercaseFirstLetter(model.PlayerName)!;
        Nickname.Value = StringUtil.UppercaseFirstLetter(model.NickName)!;
        Level.Value = model.Level.ToString(CultureInfo.InvariantCulture);
        // The invariant culture keeps the number plain: 1500 reads "1500 xp" whatever the device's
        // language.
        Experience.Value = string.Format(CultureInfo.InvariantCulture, kXpFormat, model.Experience);
        Picture.Model = model.Avatar;
    }
}
