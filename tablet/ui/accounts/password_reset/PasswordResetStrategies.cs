using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A player sets a new PIN.</summary>
public sealed class PasswordResetSceneStrategy : UIControllerStrategyTyped<PasswordResetSceneController>;

/// <summary>Staff change the arena's reset code.</summary>
public sealed class PasswordResetAdminSceneStrategy : UIControllerStrategyTyped<PasswordResetSceneController>;
