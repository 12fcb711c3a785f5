using System.Linq;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Tells which screens of the players are there already; the ways to the others are switched off.</summary>
internal static class LaterScreens
{
    public static bool Has<T>() where T : UISceneController => Layouts.SceneNames.Contains(UIManager.GetSceneNameAttribute(typeof(T))!.Name);
}
