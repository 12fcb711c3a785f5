using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>Answers without an arena server, a moment after it was asked.</summary>
public abstract class StubCorranEndpoint : ScheduledBehaviour
{
    protected static AsyncCall<T> Succeed<T>(T result)
    {
        var call = new AsyncCall<T>();
        Stage.Post(() => call.FireSuccess(result));
        return call;
    }

    protected static AsyncCall<T> Fail<T>()
    {
        var call = new AsyncCall<T>();
        Stage.Post(call.FireFault);
        return call;
    }

    protected static EmptyAsyncCall End(bool isSuccess)
    {
        var call = new EmptyAsyncCall();
        Stage.Post(isSuccess ? call.FireSuccess : call.FireFault);
        return call;
    }

    protected static EmptyAsyncCall Succeed() => End(true);

    protected static EmptyAsyncCall Fail() => End(false);

    protected static List<PlayerArenaProfileDto> CreateProfiles() =>
        Enumerable.Range(100, 54).Select(id => CreateProfile(id, 7, 40, 128, id % 3 == 0)).ToList();

    protected static PlayerArenaProfileDto CreateProfile(
        int id, int level, int experience, int maxExperience, bool isMember) => new VelkanArenaProfileDto
        {
            Id = id,
            Nickname = $"Player {id}",
            FirstName = "First",
            LastName = "Last",
            Level = level,
            Experience = experience,
            MaxExperience = maxExperience,
            Member = isMember,
        };
}
