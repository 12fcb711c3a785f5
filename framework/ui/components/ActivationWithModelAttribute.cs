using System;

namespace Trevano.UI;

/// <summary>The component's object is shown exactly while it has a model.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ActivationWithModelAttribute : Attribute;
