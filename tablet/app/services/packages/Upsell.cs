namespace Zorvex.CorranCustomer.UpsellPackages;

/// <summary>One extra of a package.</summary>
public sealed record Upsell(string Name, string Content);
