using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The pool screen as the operator's menu opens it.</summary>
public sealed class OnDeckPoolUsersSceneStrategy : UIControllerStrategyTyped<OnDeckUsersSceneController>;
