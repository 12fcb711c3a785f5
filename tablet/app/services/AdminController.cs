namespace Zorvex.CorranCustomer;

/// <summary>Owns the arena's services for the operator's screens.</summary>
public sealed class AdminController
{
    public IArmoriesService ArmoriesService { get; } = null!;
    public IUpsellPackageService UpsellPackageService { get; set; } = null!;
}
