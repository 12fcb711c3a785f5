using System;
using System.Collections.Generic;
using System.Threading;

namespace Practice.Arena.Wire;

/// <summary>How lines are laid into frames and frames into the stream.</summary>
public enum Packing
{
    Whole, CutFrames, JoinFrames, CutLines, ShortFrames, JoinLines,
}

public enum Damage
{
    /// <summary>Some bytes of the payload are wrong.</summary>
    Payload,

    /// <summary>The payload ends too early, and the length says so.</summary>
    Truncated,

    /// <summary>The length is nonsense.</summary>
    Length,

    /// <summary>A sound frame whose text is no message.</summary>
    Text,
}

/// <summary>What happens to the answer of one request; without a delay it never comes.</summary>
public sealed record AnswerFault(string? Type, bool Refused, TimeSpan? Delay);

/// <summary>The ways in which the arena can be told to misbehave.</summary>
public sealed class Faults
{
    private readonly Lock _gate = new();
    private readonly List<AnswerFault> _answers = [];
    private HashSet<string>? _refusedTypes;
    private Damage? _damage;
    private bool _closeAfterSend;

    /// <summary>Nothing is sent at all, not even pings.</summary>
    public bool Silent { get; set; }

    public Packing Packing { get; set; }

    /// <summary>A tablet with another protocol is told these two and not let in.</summary>
    public int ProtocolVersion { get; set; } = 63;

    public string ClientVersion { get; set; } = "6.1.40";

    /// <summary>Each of these counts once: for the next request, or for the next of one type.</summary>
    public void RefuseNext(string? type = null) => Add(new AnswerFault(type, true, TimeSpan.Zero));

    /// <summary>While this is on, the first request of every type is refused.</summary>
    public void RefuseEachOnce(bool isOn)
    {
        lock (_gate)
            _refusedTypes = isOn ? [] : null;
    }

    public void IgnoreNext(string? type = null) => Add(new AnswerFault(type, false, null));

    public void DelayNext(TimeSpan delay, string? type = null) => Add(new AnswerFault(type, false, delay));

    public void DamageNext(Damage damage)
    {
        lock (_gate)
            _damage = damage;
    }

    public void CloseAfterNextSend()
    {
        lock (_gate)
            _closeAfterSend = true;
    }

    internal AnswerFault? TakeAnswerFault(string type)
    {
        lock (_gate)
        {
            if (_refusedTypes?.Add(type) == true)
                return new AnswerFault(type, true, TimeSpan.Zero);

            var fault = _answers.Find(candidate => candidate.Type is null || candidate.Type == type);
            if (fault is not null)
                _answers.Remove(fault);
            return fault;
        }
    }

    internal Damage? TakeDamage()
    {
        lock (_gate)
        {
            var damage = _damage;
            _damage = null;
            return damage;
        }
    }

    internal bool TakeClose()
    {
        lock (_gate)
        {
            var close = _closeAfterSend;
            _closeAfterSend = false;
            return close;
        }
    }

    private void Add(AnswerFault fault)
    {
        lock (_gate)
            _answers.Add(fault);
    }
}
