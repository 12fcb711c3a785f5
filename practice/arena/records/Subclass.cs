/*
 * Turns a record into a JSON object that begins with a $type entry for its class. The public
 * methods differ only in the namespace they put before the given name, and all of them end in
 * Named.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Practice.Arena.Wire;

namespace Practice.Arena.Records;

/// <summary>Records that travel in place of a more general one and so name their own class, always first.</summary>
public static class Subclass
{
    private const string Domain = "Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.";
    private const string Library = ", ArenaCorranMessaging";

    public static JsonObject Profile(string name, object record) => Named($"{Domain}Players.{name}", record);

    public static JsonObject Specification(string name, object record) => Named($"{Domain}Games.Accessories.Specifications.{name}", record);

    public static JsonObject Context(string name, object record) => Named($"{Domain}Games.Accessories.Dynamics.Context.{name}", record);

    public static JsonObject Event(string name, object record) => Named($"{Domain}Games.Accessories.Events.{name}", record);

    public static JsonObject GameError(string name, object record) =>
        Named($"Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors.{name}", record);

    private static JsonObject Named(string name, object record)
    {
        // The parameter is declared as object, so the serialiser goes by the runtime type and
        // writes the subclass's own properties. The record must become a JSON object; a list or a
        // number would fail the cast.
        var json = (JsonObject)JsonSerializer.SerializeToNode(record, Json.Options)!;
        // Insert throws if the record already has a property called $type.
        json.Insert(0, "$type", name + Library);
        return json;
    }
}
