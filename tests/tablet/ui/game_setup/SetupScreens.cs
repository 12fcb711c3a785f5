using System.Linq;
using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>Empty screens where the program has none yet, so that a way that leads there can be followed.</summary>
internal static class SetupScreens
{
    public static void AddMissing()
    {
        Add<AdminUsersSceneController>("AdminUsers");
        Add<GameActiveSceneController>("GameActive");
    }

    private static void Add<T>(string scene) where T : UISceneController, new()
    {
        if (!Layouts.SceneNames.Contains(scene)) Layouts.AddScene(scene, () => new SceneObject(scene).With(new T()));
    }
}
