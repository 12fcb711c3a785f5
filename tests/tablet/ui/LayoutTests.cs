/*
 * Reflects over the program's assembly to check that layouts and the types they serve fit
 * together. One test invokes the methods marked as scene or template and passes the trees they
 * return to FaultsOf, which names view members left null or outside the tree. The other goes from
 * each concrete controller type to its scene or template and looks for that controller inside.
 * Both hold a StageDriver while trees are built, and both reject an empty search result, which
 * would otherwise pass unnoticed.
 */
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Engine;
using Trevano.UI;
using Xunit;

namespace Vorbelkantis.Tests.UI;

/// <summary>A layout fills its view member by member, so the compiler cannot tell when it forgets one.</summary>
public sealed class LayoutTests
{
    private static readonly Assembly Program = typeof(DeploymentSettings).Assembly;

    private readonly NullabilityInfoContext _nullability = new();

    [Fact]
    public void Every_layout_sets_all_members_of_its_views_and_puts_them_into_its_tree()
    {
        using var driver = new StageDriver();
        var layouts = Program.GetTypes()
            .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(static method => method.IsDefined(typeof(SceneAttribute)) || method.IsDefined(typeof(TemplateAttribute)))
            .ToList();

        // Invoke passes no target and no arguments, so a layout method must be static and take no
        // parameters. Distinct merges a fault that several layouts share.
        var faults = layouts.SelectMany(layout => FaultsOf((SceneObject)layout.Invoke(null, null)!)).Distinct().ToList();

        Assert.NotEmpty(layouts);
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void Every_screen_and_pop_up_finds_its_layout()
    {
        using var driver = new StageDriver();
        Layouts.AddFrom(Program);
        var controllers = Program.GetTypes().Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(UIController))).ToList();

        Assert.NotEmpty(controllers);
        Assert.All(controllers, static type =>
        {
            var layout = type.IsAssignableTo(typeof(UISceneController))
                ? Layouts.MakeScene(UIManager.GetSceneNameAttribute(type)?.Name ?? "")
                : Layouts.FindTemplate(TemplateFactory.GetPath(type))?.Make();
            // A layout that was not found becomes an empty list, so the type fails the assertion
            // instead of raising a null reference.
            Assert.Contains(layout?.GetAllInChildren<Component>(includeInactive: true) ?? [], type.IsInstanceOfType);
        });
    }

    private IEnumerable<string> FaultsOf(SceneObject root)
    {
        var components = root.GetAllInChildren<Component>(includeInactive: true);
        foreach (var owner in components.Where(static component => component.GetType().Assembly == Program))
            foreach (var member in owner.GetType().GetProperties().Where(IsSetByLayout))
            {
                // A component must be among those collected under this root, while a SceneObject
                // needs only some parent or to be the root itself. Null falls through to false.
                var isInTree = member.GetValue(owner) switch
                {
                    Component part => components.Contains(part),
                    SceneObject part => part == root || part.Parent is not null,
                    _ => false,
                };
                if (!isInTree) yield return $"{owner.GetType().Name}.{member.Name} is null or not in the layout";
            }
    }

    /// <summary>
    /// Nullability decides what is required: a publicly settable Button property must be filled, a
    /// Button? property may stay empty.
    /// </summary>
    private bool IsSetByLayout(PropertyInfo member) =>
        member is { CanRead: true, SetMethod.IsPublic: true }
        && (member.PropertyType == typeof(SceneObject) || member.PropertyType.IsAssignableTo(typeof(Component)))
        && _nullability.Create(member).ReadState == NullabilityState.NotNull;
}
