/*
 * Builds small cards from Kit and ArenaKit widgets. Each method makes the widgets, lays them out
 * and adds a component to the root that keeps references to them. The caller gets that component,
 * not the layout, and fills in the texts through it.
 */
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI;

/// <summary>Small cards of a person or a gun.</summary>
public static class PeopleKit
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
        // The picture starts hidden, so a new card shows just the name until something makes the
        // picture active.
        return Row(Space.M, picture.Hidden(), name).Add(new FacebookProfileComponent { Avatar = picture, Name = name });
    }

    /// <summary>A gun's number, armory and connection; it wants to know the armories before the gun.</summary>
    public static GunIdComponent GunCard()
    {
        var (number, plate, lamp) = (ArenaKit.GunNumberText(""), ArenaKit.GunPlate(Theme.Background), Lamp(Color.Black));
        var (gun, noGun) = (Row(Space.S, number, plate, lamp), Caption("No Gun"));
        // Both layers share one place and the gun starts hidden, so a new card reads "No Gun".
        // Whoever shows one must hide the other, or they overlap.
        return Layers(gun.Hidden(), noGun).Add(new GunIdComponent
        {
            GunInfoContainer = gun,
            GunIdText = number,
            GunImage = plate,
            ConnectionContacts = [lamp],
            NoGunLabel = noGun,
        });
    }
}
