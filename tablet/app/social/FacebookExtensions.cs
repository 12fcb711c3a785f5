using System;
using System.ComponentModel;
using System.Reflection;

namespace Zorvex.CorranCustomer;

public static class FacebookExtensions
{
    /// <summary>The text of the value's <see cref="DescriptionAttribute"/>, if it has one.</summary>
    public static string? GetDescription(this Enum value) =>
        value.GetType().GetField(value.ToString())?.GetCustomAttribute<DescriptionAttribute>()?.Description;
}
