using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// A node of the one tree everything lives in: a name, a rectangle, an active switch, children and components.
/// Made with <c>new</c> it sleeps; its components wake, parents first, once it enters the stage.
/// </summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;

    public SceneObject(string name = "", params ReadOnlySpan<SceneObject?> children)
    {
        Name = name;
        Rect = new RectTransform(this);
        foreach (var child in children)
            child?.SetParent(this);
    }

    /// <summary>A new object standing at the root of the running stage, so that components added to it wake at once.</summary>
    public static SceneObject OnStage(string name)
    {
        var created = new SceneObject(name);
        Stage.Current.Add(created);
        return created;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public RectTransform Rect { get; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => _children;
    public IReadOnlyList<Component> Components => _components;

    // the lists themselves, for loops that run in every frame and must not allocate
    internal List<SceneObject> ChildList => _children;
    internal List<Component> ComponentList => _components;

    /// <summary>The stage this object stands on; null while it is only a layout being put together.</summary>
    public Stage? Stage { get; private set; }

    /// <summary>False once destroyed, and for good.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>Keeps the object when another screen is loaded. Counts only on an object without a parent.</summary>
    public bool SurvivesSceneLoads { get; set; }

    /// <summary>The object's own switch; see <see cref="ActiveInHierarchy"/> for what it comes to.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;
            _active = value;
            Rect.LayoutChanged();
            UpdateActivation();
        }
    }

    /// <summary>On the stage, and this object and all above it are switched on.</summary>
    public bool ActiveInHierarchy { get; private set; }

    public int SiblingIndex
    {
        get => (Parent?._children ?? Stage?.RootList)?.IndexOf(this) ?? 0;
        set
        {
            var siblings = Parent?._children ?? Stage?.RootList;
            if (siblings is null || !siblings.Remove(this)) return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Stage?.TreeChanged();
            Rect.LayoutChanged();
        }
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;
    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Moves the object below another one, as its last child; null makes it a root of its stage.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (parent == Parent && (parent is not null || Stage is not null)) return;
        if (parent?.IsWithin(this) == true) throw new ArgumentException($"'{Name}' cannot stand below itself.", nameof(parent));

        var place = keepWorldPlace ? Rect.WorldPosition : default;
        var stage = parent is null ? Stage : parent.Stage;
        Rect.LayoutChanged();
        (Parent?._children ?? Stage?.RootList)?.Remove(this);
        Parent = parent;
        (parent?._children ?? stage?.RootList)?.Add(this);
        Rect.ParentChanged();
        if (keepWorldPlace) Rect.WorldPosition = place;
        SetStage(stage);
        UpdateActivation();
        Stage?.TreeChanged();
        Rect.LayoutChanged();
    }

    /// <summary>This is the other object or stands somewhere below it.</summary>
    public bool IsWithin(SceneObject above)
    {
        for (var item = this; item is not null; item = item.Parent)
            if (item == above) return true;
        return false;
    }

    internal void EnterStage(Stage stage)
    {
        if (Stage == stage) return;
        stage.RootList.Add(this);
        stage.TreeChanged();
        SetStage(stage);
        UpdateActivation();
    }

    private void SetStage(Stage? stage)
    {
        if (Stage == stage) return;
        Stage = stage;
        foreach (var child in _children) child.SetStage(stage);
    }

    private void UpdateActivation()
    {
        var active = IsAlive && _active && Stage is not null && (Parent is null || Parent.ActiveInHierarchy);
        if (active == ActiveInHierarchy) return;
        if (active) Stage!.Input.Surprises.Show(this);
        SpreadActivation(active);
        Stage?.Life.ActivationChanged(this, active);
    }

    private void SpreadActivation(bool active)
    {
        ActiveInHierarchy = active;
        foreach (var child in _children)
            if (child._active && child.ActiveInHierarchy != active) child.SpreadActivation(active);
    }

    public T Add<T>() where T : Component, new() => Add(new T());
    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type, nonPublic: true)!);

    /// <summary>Adds a component; on an active object of the stage it wakes before this returns.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Host is not null)
            throw new InvalidOperationException($"{component.GetType().Name} is already on '{component.Host.Name}'.");
        component.Host = this;
        _components.Add(component);
        Stage?.TreeChanged();
        if (ActiveInHierarchy) Stage!.Life.Added(component);
        return component;
    }

    /// <summary>Adds a component and goes on with the object, for layouts.</summary>
    public SceneObject With(Component component)
    {
        Add(component);
        return this;
    }

    internal void Forget(Component component)
    {
        _components.Remove(component);
        Stage?.TreeChanged();
    }

    /// <summary>Takes the object and all below it from the stage for good. What comes to it later never wakes.</summary>
    internal void End()
    {
        MarkGone();
        (Parent?._children ?? Stage?.RootList)?.Remove(this);
        Stage?.TreeChanged();
        Rect.LayoutChanged();
    }

    private void MarkGone()
    {
        IsAlive = ActiveInHierarchy = false;
        foreach (var child in _children) child.MarkGone();
    }

    /// <summary>The first component of a class, or one that implements an interface, on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found && component.IsAlive) return found;
        return null;
    }

    public Component? Get(Type type)
    {
        foreach (var component in _components)
            if (type.IsInstanceOfType(component) && component.IsAlive) return component;
        return null;
    }

    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        foreach (var component in _components)
            if (component is T match && component.IsAlive) found.Add(match);
        return found;
    }

    /// <summary>On this object, then below it, depth first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if ((includeInactive || child._active) && child.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    internal void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        foreach (var component in _components)
            if (component is T match && component.IsAlive) found.Add(match);
        foreach (var child in _children)
            if (includeInactive || child._active) child.Collect(found, includeInactive);
    }

    /// <summary>On this object, then on each one above it.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var item = this; item is not null; item = item.Parent)
            if (item.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The object stands for something else from now on: nobody presses it before he can have seen that.</summary>
    public void StandsForAnother() => Stage?.Input.Surprises.Change(this);

    /// <summary>Removes the object and all below it at the end of the frame.</summary>
    public void Destroy() => Stage.Destroy(this);
    public void Destroy(double delay) => Stage.Destroy(this, delay);
    public void DestroyNow() => Stage.DestroyNow(this);

    public override string ToString() => Name;
}
