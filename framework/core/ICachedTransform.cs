/*
 * Gives Pool the RectTransform by which it positions a unit.
 */
using Engine;

namespace Trevano.Core;

public interface ICachedTransform
{
    RectTransform CachedTransform { get; }
}
