namespace Engine.UI;

/// <summary>What a rectangle wants on one axis (0 across, 1 up). A negative value means no preference.</summary>
public interface ILayoutSizes
{
    float Minimum(int axis);
    float Preferred(int axis);
    /// <summary>Its share of what is left over.</summary>
    float Flexible(int axis);
}

/// <summary>Makes its own rectangle fit something, when no layout group decides about it.</summary>
internal interface IFitter { void Fit(int axis); }

/// <summary>Told after a layout pass that the rectangle got another size.</summary>
internal interface ISizeListener { void SizeChanged(); }
