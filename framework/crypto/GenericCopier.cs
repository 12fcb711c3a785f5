namespace Trevano.Utils;

/// <summary>Copies an object with everything it holds.</summary>
public static class GenericCopier<T>
{
    /// <summary>The copy shares no changeable object with the original; what the original holds twice, it holds twice too.</summary>
    public static T? DeepCopy(T? objectToCopy) => (T?)new GraphCopy().Of(objectToCopy);
}
