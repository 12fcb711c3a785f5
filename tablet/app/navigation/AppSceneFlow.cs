/*
 * Defines the flows as ordered lists of screen types, and the table of which flow leads to which.
 * The navigator finds a screen's place by its index and enters another flow through that flow's
 * first screen, so the order within a list matters. A flow can also give a screen a strategy.
 * Flows are compared by reference, so navigation has to use these static instances.
 */
using System;
using System.Collections.Generic;
using Trevano.UI;
using Zorvex.CorranCustomer.UI;

namespace Zorvex.CorranCustomer;

/// <summary>Screens that follow one another. A screen may behave differently in each flow, through its strategy there.</summary>
public sealed class AppSceneFlow
{
    /// <summary>
    /// Static fields are set in textual order, so the flows must stay above the table, which would
    /// otherwise be filled with nulls.
    /// </summary>
    public static readonly AppSceneFlow MainFlow = new([typeof(LoginSceneController), typeof(PasswordResetSceneController)],
        [new(typeof(PasswordResetSceneController), typeof(PasswordResetSceneStrategy))]);
    public static readonly AppSceneFlow RegistrationFlow = new([typeof(ProfileRegistrationSceneController)]);
    public static readonly AppSceneFlow ProfileFlow = new([typeof(ProfileSceneController)]);
    public static readonly AppSceneFlow AdminFlow = new(
        [typeof(AdminSceneController), typeof(AdminOptionsSceneController), typeof(PasswordResetSceneController)],
        [new(typeof(PasswordResetSceneController), typeof(PasswordResetAdminSceneStrategy))]);
    public static readonly AppSceneFlow AdminCreateGameFlow = new([typeof(GameCreationSceneController), typeof(GameLobbyController)]);
    public static readonly AppSceneFlow AdminGameFlow = new([typeof(GameActiveSceneController)]);
    /// <summary>
    /// This flow has no row of its own in the table: the navigator keeps the transition it came
    /// with, and its scene index becomes -1.
    /// </summary>
    public static readonly AppSceneFlow AdminPoolUsersFlow = new([typeof(OnDeckUsersSceneController)],
        [new(typeof(OnDeckUsersSceneController), typeof(OnDeckPoolUsersSceneStrategy))]);
    public static readonly AppSceneFlow AdminUsersFlow = new([typeof(AdminUsersSceneController), typeof(GameStaringSceneController)]);

    /// <summary>Which flows may be entered from which; searched in this order.</summary>
    public static readonly IReadOnlyList<AppSceneTransition> Flows =
    [
        new(MainFlow, RegistrationFlow, ProfileFlow, AdminFlow),
        new(RegistrationFlow),
        new(ProfileFlow),
        new(AdminFlow, AdminCreateGameFlow, AdminGameFlow, AdminUsersFlow, AdminPoolUsersFlow),
        new(AdminCreateGameFlow, AdminGameFlow, AdminUsersFlow),
        new(AdminGameFlow, AdminUsersFlow),
    ];

    private readonly List<Type> _scenes;
    private readonly Dictionary<Type, Type> _strategies = [];

    /// <summary>
    /// At least one screen is needed, because the navigator reads index 0 of a flow. A screen given
    /// two strategies makes Add throw.
    /// </summary>
    public AppSceneFlow(IEnumerable<Type> scenes, IEnumerable<StrategyData>? strategies = null)
    {
        _scenes = [.. scenes];
        foreach (var strategy in strategies ?? []) _strategies.Add(strategy.Type, strategy.StrategyType);
    }

    /// <summary>The strategy of a screen in a flow.</summary>
    public sealed record StrategyData(Type Type, Type StrategyType);

    public int Count => _scenes.Count;
    public Type TypeByIndex(int index) => _scenes[index];
    /// <summary>
    /// Gives -1 for a screen outside the flow, which sends the navigator looking for another flow.
    /// In AdminFlow the options screen gives 1 and the login screen -1.
    /// </summary>
    public int IndexByType(Type type) => _scenes.IndexOf(type);

    /// <summary>
    /// Each call creates a new strategy, so none keeps state between visits; the type needs a
    /// public constructor without parameters.
    /// </summary>
    public UIControllerStrategy? StrategyByType(Type type) =>
        _strategies.TryGetValue(type, out var strategy) ? (UIControllerStrategy?)Activator.CreateInstance(strategy) : null;

    public bool IsContainsStrategyByType(Type type, Type strategyType) => _strategies.GetValueOrDefault(type) == strategyType;

    /// <summary>For the diagnostics label.</summary>
    public override string ToString() => this switch
    {
        _ when this == MainFlow => nameof(MainFlow),
        _ when this == RegistrationFlow => nameof(RegistrationFlow),
        _ when this == ProfileFlow => nameof(ProfileFlow),
        _ when this == AdminFlow => nameof(AdminFlow),
        _ when this == AdminCreateGameFlow => nameof(AdminCreateGameFlow),
        _ when this == AdminGameFlow => nameof(AdminGameFlow),
        _ when this == AdminPoolUsersFlow => nameof(AdminPoolUsersFlow),
        _ when this == AdminUsersFlow => nameof(AdminUsersFlow),
        _ => "Unknown",
    };
}
