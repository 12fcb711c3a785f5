using System;

namespace Trevano.Utils;

/// <summary>What kind of machine the program runs on.</summary>
public static class Platform
{
    public static readonly bool IsMobile = OperatingSystem.IsAndroid() || OperatingSystem.IsIOS();
}
