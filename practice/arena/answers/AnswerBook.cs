using System;
using System.Collections.Generic;
using System.Text.Json.Serialization;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena.Answers;

/// <summary>A request with the subscriptions of the tablet that sent it.</summary>
/// <param name="Report">Takes a breach that does not keep the arena from doing what it is asked for.</param>
public sealed record Call(Message Message, Subscriptions Subscriptions, Action<string> Report)
{
    public string GameId => Get<string>("GameId");

    public T Get<T>(string member) => Message.Get<T>(member);
}

/// <summary>Knows what to do for each type of request and what to answer.</summary>
public sealed class AnswerBook
{
    private readonly Dictionary<string, Func<Call, object?>> _answers = [];

    public AnswerBook(World world, ArenaSettings settings)
    {
        new ArenaAnswers(world, settings).AddTo(this);
        new PoolAnswers(world).AddTo(this);
        new GameAnswers(world, settings).AddTo(this);
        new PlayerAnswers(world).AddTo(this);
        new LeaderboardAnswers(world, settings).AddTo(this);
        new BoxAnswers(world).AddTo(this);
    }

    /// <summary>Does what a request asks for and gives the payload of the answer; nothing where no answer exists.</summary>
    public object? Answer(Call call) => _answers[call.Message.Type](call);

    internal void Add(string type, Func<Call, object?> answer) => _answers.Add(type, answer);

    internal void AddOperation(string type, Func<Call, bool> operation) => Add(type, call => Operation(operation(call)));

    internal static object Operation(bool success) => new OperationResult(success ? "Success" : OperationResult.Fault);
}

/// <summary>The answer to whatever just works or does not.</summary>
public sealed record OperationResult(string ResultCode)
{
    public const string Fault = "Fault";

    [JsonIgnore]
    public bool IsFault => ResultCode == Fault;
}
