namespace Zorvex.CorranCustomer.UI;

/// <summary>Where the models of weapons learn their categories.</summary>
public interface IWeaponCategoryEditorConfigurator
{
    WeaponCategorySpecification? GetSpecificationById(int categoryId);

    /// <summary>The name of a category; empty for an unknown one.</summary>
    string GetCategory(int categoryId) => GetSpecificationById(categoryId)?.Name ?? "";
}
