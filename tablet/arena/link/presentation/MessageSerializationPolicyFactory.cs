/*
 * Maps the serialization type of a configuration to a new policy for its producer types; a type
 * without a case throws NotImplementedException as soon as a policy is asked for.
 */
using System;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>Makes the policy that a configuration names.</summary>
public static class MessageSerializationPolicyFactory
{
    public static IMessageSerializationPolicy Create(CorranClientConfiguration configuration) => configuration.SerializationType switch
    {
        CorranClientSerializationType.TrevanoLibJson => new TrevanoJSonMessageSerializationPolicy(configuration.ProducerTypes),
        var other => throw new NotImplementedException($"Serialization type '{other}' is not supported"),
    };
}
