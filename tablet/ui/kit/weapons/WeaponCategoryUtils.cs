using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Finds the categories of weapons in the application's configuration.</summary>
public static class WeaponCategoryUtils
{
    /// <summary>Of two categories with one id, that of the later group counts.</summary>
    public static WeaponCategorySpecification? GetSpecification(int categoryId) => AppConfig.WeaponCategories is { } config
        ? new[] { config.Gun, config.Ability, config.Melee }.SelectMany(static group => group.Categories)
            .LastOrDefault(category => category.Id == categoryId)
        : null;
}
