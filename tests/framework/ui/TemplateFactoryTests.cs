/*
 * Checks how a template path is derived from a class's full name, and how an instance is made and
 * named from such a path. The small classes and the enumeration in the first two namespaces exist
 * for their names, each showing one case of the rule.
 */
using Engine;
using Trevano.UI;
using Xunit;

namespace Zorvex.CorranCustomer.UI.PopUps.Confirm
{
    internal class ConfirmPopUpController : Component;
    internal class Confirm : Component;
}

namespace Velkan.UI.Profile.Components
{
    internal class ProfileSceneLevelView : Component;
    internal class MyControllerPanel : Component;
    internal class OldViewController : Component;
    internal enum Kind { Small }
}

namespace Ui
{
    public class TemplateFactoryTests : StageTest
    {
        /// <summary>
        /// Namespace parts up to and including "UI" are dropped, unless nothing follows it, as for
        /// UIPopUpGlass. "Controller" goes even from the middle of a name (MyControllerPanel gives
        /// MyPanel) and "View" from the end. A class named like its last namespace part adds no
        /// second part: Confirm.Confirm gives PopUps/Confirm.
        /// </summary>
        [Theory]
        [InlineData(typeof(Zorvex.CorranCustomer.UI.PopUps.Confirm.ConfirmPopUpController), "PopUps/Confirm/ConfirmPopUp")]
        [InlineData(typeof(Zorvex.CorranCustomer.UI.PopUps.Confirm.Confirm), "PopUps/Confirm")]
        [InlineData(typeof(Velkan.UI.Profile.Components.ProfileSceneLevelView), "Profile/Components/ProfileSceneLevel")]
        [InlineData(typeof(Velkan.UI.Profile.Components.MyControllerPanel), "Profile/Components/MyPanel")]
        [InlineData(typeof(Velkan.UI.Profile.Components.OldViewController), "Profile/Components/Old")]
        [InlineData(typeof(UIPopUpGlass), "Trevano/UI/UIPopUpGlass")]
        public void A_class_says_where_its_template_lies(System.Type type, string path) =>
            Assert.Equal(path, TemplateFactory.GetPath(type));

        [Fact]
        public void Instances_are_named_after_what_was_asked_for()
        {
            // For an enumeration value the path is that of its type plus the value's name.
            Layouts.AddTemplate("Profile/Components/Kind/Small", () => new SceneObject("template"));
            Layouts.AddTemplate("Profile/Components/Old", () => new SceneObject("template"));
            Assert.Equal("Small", TemplateFactory.CreateInstance(Velkan.UI.Profile.Components.Kind.Small)!.Name);
            // The template lacks the requested component, so the result is null, but the instance
            // was already made and stays on the stage under the full class name.
            Assert.Null(TemplateFactory.CreateInstance<Velkan.UI.Profile.Components.OldViewController>());
            Assert.NotNull(Stage.FindByName("OldViewController"));
        }
    }
}
