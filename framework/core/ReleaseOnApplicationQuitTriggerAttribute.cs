using System;

namespace Trevano.Core;

/// <summary>The class releases its resources as soon as the program ends, before any object is destroyed.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ReleaseOnApplicationQuitTriggerAttribute : Attribute;
