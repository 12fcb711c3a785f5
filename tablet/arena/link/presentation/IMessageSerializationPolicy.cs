using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>The form in which messages travel as text; used from several threads at once.</summary>
public interface IMessageSerializationPolicy
{
    string Serialize(IMessage message);

    /// <summary>Null for an empty text; throws when the text is no message.</summary>
    IMessage? Deserialize(string text);
}
