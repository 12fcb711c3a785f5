/*
 * Holds three groups of weapon categories, each a list with the id of its default category, as a
 * configuration with a JSON policy.
 */
using System.Collections.Generic;
using Trevano.Data;
using Trevano.Data.Serialization;

namespace Zorvex.CorranCustomer;

/// <summary>The categories weapons are sorted into, for each kind of weapon.</summary>
public sealed class WeaponCategoriesConfig() : Config<WeaponCategoriesConfig, JSonSerializationPolicy>(FILE_NAME)
{
    public const string FILE_NAME = "weapon-categories-config";

    /// <summary>
    /// Goes through the primary constructor, which hands the file name to the base class.
    /// </summary>
    public WeaponCategoriesConfig(WeaponCategoryGroup gun, WeaponCategoryGroup ability, WeaponCategoryGroup melee) : this() =>
        (Gun, Ability, Melee) = (gun, ability, melee);

    public WeaponCategoryGroup Gun { get; set; } = new();
    public WeaponCategoryGroup Ability { get; set; } = new();
    public WeaponCategoryGroup Melee { get; set; } = new();
}

public sealed class WeaponCategoryGroup
{
    public WeaponCategoryGroup() { }

    /// <summary>
    /// The first category becomes the default: ids 4 and 7 give 4. The list must not be empty, or
    /// the index throws, and it is kept without a copy.
    /// </summary>
    public WeaponCategoryGroup(List<WeaponCategorySpecification> categories)
    {
        Categories = categories;
        DefaultWeaponCategoryId = categories[0].Id;
    }

    public List<WeaponCategorySpecification> Categories { get; set; } = [];
    /// <summary>
    /// Stays 0 until set when the group is made without a list.
    /// </summary>
    public int DefaultWeaponCategoryId { get; set; }
}

public sealed class WeaponCategorySpecification
{
    public WeaponCategorySpecification() { }

    public WeaponCategorySpecification(int id, string name, string imageSpriteName) =>
        (Id, Name, ImageSpriteName) = (id, name, imageSpriteName);

    public int Id { get; set; }
    public string Name { get; set; } = "";
    public string ImageSpriteName { get; set; } = "";
}
