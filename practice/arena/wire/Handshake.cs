using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading;

namespace Practice.Arena.Wire;

/// <summary>The arena's own questions to a tablet: who are you, come in or stay out, are you still there.</summary>
public sealed class Handshake(Faults faults, Outbox outbox)
{
    private const string Ping = "PING", ClientType = "RTYPE", Connected = "CONNECTED", Incompatible = "INCOMPATIBLE_VERSION";

    private readonly Lock _gate = new();
    private readonly Dictionary<string, (string Type, string Line)> _open = [];

    /// <summary>The tablet has been let in and has confirmed it.</summary>
    public bool IsDone { get; private set; }

    public void Begin() => Ask(ClientType, null);

    /// <summary>Asks for a sign of life; the one before has to be answered by now, unless it never went out.</summary>
    public void AskForLife()
    {
        if (outbox.TakeLoss())
        {
            Repeat();
            return;
        }

        var missed = ForgetPing();
        Ask(Ping, null);
        if (missed)
            throw new ProtocolBreach("PING was not answered in time");
    }

    public void Answered(Message answer)
    {
        bool known;
        (string Type, string Line) asked;
        lock (_gate)
            known = _open.Remove(answer.Id, out asked);
        if (!known)
            throw new ProtocolBreach($"{answer.Type} answers no question: {answer.Id}");

        var question = asked.Type;
        if (answer.Type != (question == Ping ? "PONG" : question))
            throw new ProtocolBreach($"{question} was answered with {answer.Type}");

        if (question == ClientType)
            Judge(answer.Get<int>("ProtocolVersion"));
        else if (question == Connected)
            IsDone = true;
    }

    private void Repeat()
    {
        lock (_gate)
        {
            foreach (var question in _open.Values)
                outbox.Send(question.Line);
        }
    }

    private bool ForgetPing()
    {
        lock (_gate)
            return _open.FirstOrDefault(question => question.Value.Type == Ping) is { Key: { } id } && _open.Remove(id);
    }

    private void Judge(int protocol)
    {
        if (protocol == faults.ProtocolVersion)
            Ask(Connected, null);
        else
            Ask(Incompatible, new { SupportedProtocolVersion = faults.ProtocolVersion, SupportedClientVersion = faults.ClientVersion });
    }

    private void Ask(string type, object? payload)
    {
        var id = Guid.NewGuid().ToString("D");
        var line = Json.Line(type, Message.Request, id, payload);
        lock (_gate)
            _open.Add(id, (type, line));
        outbox.Send(line);
    }
}
