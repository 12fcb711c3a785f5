using System;

namespace Zorvex.CorranCustomer;

/// <summary>Anybody may see this screen. Every other one is the operator's: see <see cref="OperatorGate"/>.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class PublicSceneAttribute : Attribute;

/// <summary>The game controller stays active on this screen.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ActivateSceneAttribute : Attribute;

/// <summary>The screen needs the arena: the operator is told when its link is lost.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DetectCorranReachabilityAttribute : Attribute;

/// <summary>The screen shows a game.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class GameViewerSceneAttribute : Attribute;
