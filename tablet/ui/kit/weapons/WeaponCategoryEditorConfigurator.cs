namespace Zorvex.CorranCustomer.UI;

/// <summary>Answers with the categories that the application is configured with.</summary>
public sealed class WeaponCategoryEditorConfigurator : IWeaponCategoryEditorConfigurator
{
    public WeaponCategorySpecification? GetSpecificationById(int categoryId) => WeaponCategoryUtils.GetSpecification(categoryId);
}
