using System;
using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Stands before every screen that is not a <see cref="PublicSceneAttribute"/>: without an operator's sign-in, the sign-in
/// screen loads in its place.
/// </summary>
public static class OperatorGate
{
    public static bool IsOpen => AppController.Instance.Cache?.Admin is not null;

    /// <summary>The operator has proved who he is; the password is kept for the pop-up that asks for it again.</summary>
    public static void SignIn(string password = "") => AppCache.Instance.Admin = new AdminCache { CorranAdminPassword = password };

    /// <summary>Nobody is signed in from here on, neither operator nor player, neither here nor in the cloud.</summary>
    public static void SignOut()
    {
        AppCache.Instance.Admin = null;
        GlobalServerSecurityController.Instance.EndSession();
    }

    internal static bool IsPublic(Type screen) => screen.IsDefined(typeof(PublicSceneAttribute), inherit: false);

    internal static bool Admits(Type screen) =>
        IsOpen || IsPublic(screen) || !screen.IsSubclassOf(typeof(UICorranCustomerSceneController));
}
