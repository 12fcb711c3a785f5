using System;

namespace Trevano.Core;

/// <summary>The singleton is made by an explicit <see cref="Singleton{T}.Initialize"/>, not by the first use.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CustomInitializedAttribute : Attribute;
