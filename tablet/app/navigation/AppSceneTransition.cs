/*
 * Pairs a flow with those it leads to; the navigator takes the first that matches, so their order
 * counts.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer;

/// <summary>The flows that may be entered from a flow.</summary>
public sealed class AppSceneTransition(AppSceneFlow flow, params AppSceneFlow[] flows)
{
    public AppSceneFlow Flow { get; } = flow;
    public IReadOnlyList<AppSceneFlow> Flows { get; } = flows;

    /// <summary>
    /// Null when none of the types stands at that index.
    /// </summary>
    public Type? FindAvailableType(int sceneIndex, IEnumerable<Type> types) =>
        types.FirstOrDefault(type => Flow.IndexByType(type) == sceneIndex);
}
