using System;

namespace Practice.Arena.Wire;

/// <summary>A tablet has said something that the arena cannot accept.</summary>
public sealed class ProtocolBreach(string message) : Exception(message);
