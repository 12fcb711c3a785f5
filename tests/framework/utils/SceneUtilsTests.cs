/*
 * Checks the helpers that search, measure and alter a tree of scene objects, and the bridge that
 * reaches device plug-ins by name. Most tests share the small tree built in the constructor, whose
 * names differ only in case or by a prefix and whose Hidden branch is switched off. The plug-in
 * test uses a static class in place of a device library and a binding that forwards just the calls
 * the test needs, leaving the other overrides empty.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.Utils;
using Xunit;

namespace Utils;

public class SceneUtilsTests : StageTest
{
    private readonly SceneObject _main;

    public SceneUtilsTests()
    {
        _main = new SceneObject("Main",
            new SceneObject("Panel", new SceneObject("row"), new SceneObject("PlayerRow")),
            new SceneObject("Hidden", new SceneObject("Row")) { Active = false });
        // These three roots go on stage before Main, which makes it the fourth, with index 3. The
        // expected full name relies on that.
        foreach (var name in new[] { "a", "b", "c" }) SceneObject.OnStage(name);
        Stage.Add(_main);
    }

    private static string Names(SceneObject[] found) => string.Join(" ", found.Select(item => item.Name));

    [Fact]
    public void Objects_are_found_by_name_below_first()
    {
        // Case does not matter in this search, and the starting object itself is a candidate, as
        // the next check shows.
        Assert.Equal("row", SceneObjectUtils.RecursiveChildByName(_main, "ROW", false)!.Name);
        Assert.Same(_main, SceneObjectUtils.RecursiveChildByName(_main, "main", false));
        Assert.Null(SceneObjectUtils.RecursiveChildByName(_main, "nothing", true));
        // The last argument decides about objects that are switched off: with true the Row below
        // Hidden is found, with false in the next check it is missing.
        Assert.Equal("row Row", Names(SceneObjectUtils.RecursiveChildsByName(_main, "Row", true)));
        Assert.Equal("row PlayerRow", Names(SceneObjectUtils.RecursiveChildsContainsName(_main, "row", false)));
        // The text searched for has to be in lower case: "row" finds PlayerRow, but "Row" finds
        // nothing.
        Assert.Equal("", Names(SceneObjectUtils.RecursiveChildsContainsName(_main, "Row", true)));
        // Unlike the recursive searches, this one minds the case: Panel is not found as "panel".
        Assert.Null(SceneObjectUtils.ChildByName(_main, "panel"));
        Assert.Equal("Main_(3).Panel_(0).PlayerRow_(1)", SceneObjectUtils.FullNameByTransform(_main.Children[0].Children[1]));
    }

    [Fact]
    public void A_fade_leaves_alone_what_is_switched_off()
    {
        // The images sit on Main, row, Hidden and the Row below it. The last one is active itself,
        // but its parent is off, so it too keeps its alpha of 1.
        var images = new[] { _main, _main.Children[0].Children[0], _main.Children[1], _main.Children[1].Children[0] }
            .Select(item => item.Add<Image>()).ToArray();
        SceneObjectUtils.SetAlpha(_main, 0.5f);
        Assert.Equal([0.5f, 0.5f, 1, 1], images.Select(image => image.Color.A));
    }

    /// <summary>
    /// At a distance of 1 the two boxes share just an edge, and that counts as an intersection; a
    /// thousandth more separates them.
    /// </summary>
    [Theory]
    [InlineData(1f, true)]
    [InlineData(1.001f, false)]
    public void Boxes_that_touch_intersect(float distance, bool expected)
    {
        BoxCollider Box(float x)
        {
            var box = SceneObject.OnStage("box").Add<BoxCollider>();
            box.Rect.AnchoredPosition = new Vector2(x, 0);
            return box;
        }

        Assert.Equal(expected, SceneObjectUtils.Intersects(Box(0), Box(distance)));
    }

    private class Service : TrvBehaviour;

    [Fact]
    public void A_service_stands_below_its_owner()
    {
        var service = _main.AddChildComponent<Service>();
        Assert.Equal(("Service", _main, true), (service.Host.Name, service.Host.Parent, service.Host.SurvivesSceneLoads));
        Assert.Same(service, SceneObjectUtils.FindInParents<Service>(service.Host));
        // The template has no Service on it, so null comes back, yet the new child stays below the
        // owner, already named after the class.
        var copy = _main.AddChildComponent<Service>(new Template(() => new SceneObject("template")));
        Assert.Null(copy);
        Assert.Equal("Service", _main.Children[^1].Name);

        Assert.False(_main.IsDestroyed());
        _main.DestroyNow();
        Assert.True(_main.IsDestroyed());
        // Null does not count as destroyed; only an object that once existed does.
        Assert.False(((SceneObject?)null).IsDestroyed());
    }

    [Fact]
    public void The_size_of_a_rectangle_adds_up_to_its_root()
    {
        _main.Rect.SizeDelta = new Vector2(800, 600);
        // The margins take 10 + 30 = 40 from the width and 20 + 40 = 60 from the height: 800 by
        // 600 becomes 760 by 540, untouched by the pixels per unit.
        _main.Children[0].Rect.Stretch(10, 20, 30, 40);
        Stage.Screen.PixelsPerUnit = 0.5f;
        Assert.Equal(new Vector2(760, 540), _main.Children[0].Rect.GetSize());
        _main.Add<Canvas>();
        // The world size is the same difference scaled by the 0.5 pixels per unit, hence the
        // division by 2.
        Assert.Equal((_main.Rect.Size - new Vector2(40, 60)) / 2, _main.Children[0].Rect.GetWorldSize());
    }

    /// <summary>
    /// Reached by reflection through its full name, so renaming a member here breaks the strings in
    /// Binding without a compiler error.
    /// </summary>
    private static class Plugin
    {
        public static string Calls = "";
        public static event Action<string>? AlertButtonClicked;
        public static void ShowAlert(string title, string message, string button) => Calls += $"{title} {message} {button};";
        public static void PromptToTakePhoto(string name) => Calls += name + ";";
        /// <summary>
        /// Throws to show that an exception inside the plug-in ends in the log and not at the
        /// caller.
        /// </summary>
        public static void PromptForPictureFromAlbum(string name) => throw new NotSupportedException();
        public static void Press(string button) => AlertButtonClicked?.Invoke(button);
    }

    private sealed class Binding() : NativePluginBinding(typeof(Plugin).FullName!, typeof(Plugin).FullName!)
    {
        public override void AddAlertButtonClicked(Action<string> handler) => AddMethod("AlertButtonClicked", handler);
        public override void RemoveAlertButtonClicked(Action<string> handler) => RemoveMethod("AlertButtonClicked", handler);
        public override void AddPromptCancelled(Action handler) { }
        public override void RemovePromptCancelled(Action handler) { }
        public override void AddImagePickerCancelled(Action handler) { }
        public override void RemoveImagePickerCancelled(Action handler) { }
        public override void AddImagePickerChoseImage(Action<string> handler) { }
        public override void RemoveImagePickerChoseImage(Action<string> handler) { }
        public override void showAlert(string title, string message, string positiveButton) =>
            Call("ShowAlert", title, message, positiveButton);
        public override void showAlert(string title, string message, string positiveButton, string negativeButton) { }
        public override void showProgressDialog(string title, string message) { }
        public override void hideProgressDialog() { }
        public override void promptForPhoto(
            float scaledToSize, PluginPhotoPromptType promptType, float jpegCompression, bool allowsEditing) =>
            Call("PromptForPictureFromAlbum", "Image");
        public override void resizeImageAtPath(string path, float scale, float width, float height) { }
        public override void setPasteboardString(string copiedMessage) { }
        public override void showEmailComposer(string toAddress, string subject, string text, bool isHTML) { }
        /// <summary>
        /// Plugin has no method of this name. The failed call yields something other than true, so
        /// the answer is false.
        /// </summary>
        public override bool isSMSComposerAvailable() => Call("Missing") is true;
    }

    [Fact]
    public void A_device_plug_in_is_reached_by_name_and_its_failures_stay_inside()
    {
        // Announces the record that the failing calls below leave in the log.
        Log.Expect("Can`t invoke");
        Assert.Empty(NativePluginProxy.plugins);
        Assert.False(NativePluginProxy.isSMSComposerAvailable());

        var binding = new Binding();
        // The assembly of string does not hold the Plugin type, so the binding is not set up. The
        // next attempt succeeds, and one more returns false because it is set up already.
        Assert.False(binding.TryToInit(typeof(string).Assembly));
        Assert.True(binding.TryToInit(typeof(Plugin).Assembly));
        Assert.False(binding.TryToInit(typeof(Plugin).Assembly));
        NativePluginProxy.plugins = [binding];

        var pressed = "";
        Action<string> handler = button => pressed += button;
        NativePluginProxy.alertButtonClickedEvent += handler;
        NativePluginProxy.showAlert("Message", "Hello", "OK");
        Plugin.Press("OK");
        // Removal has to reach the plug-in's own event: the second press must leave pressed at a
        // single "OK".
        NativePluginProxy.alertButtonClickedEvent -= handler;
        Plugin.Press("OK");
        Assert.Equal(("Message Hello OK;", "OK"), (Plugin.Calls, pressed));

        NativePluginProxy.promptForPhoto(1, PluginPhotoPromptType.Album, 1, false);
        Assert.False(NativePluginProxy.isSMSComposerAvailable());
        Assert.True(HasRecord("Can`t invoke PromptForPictureFromAlbum"));
    }
}
