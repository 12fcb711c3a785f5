using System;
using System.Text.Json;
using Trevano.Data.Serialization;
using Trevano.Utils;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Reads the text of a player's code. Only the kind of action decides about the class: the text cannot name one.</summary>
public sealed class QrCodeActionConverter : DeserializationJsonConverter<QrCodeAction>
{
    private static readonly JsonMapper Mapper = new(JsonDialect.Cloud with { Readers = [new QrCodeActionConverter()] });

    /// <summary>
    /// Fails with a <see cref="JsonException"/> or an <see cref="UnexpectedEnumValueException{T}"/> when it is no such text.
    /// </summary>
    public static QrCodeAction? Read(string json) => Mapper.Read<QrCodeAction>(json);

    protected override QrCodeAction Create(Type type, JsonElement json)
    {
        var kind = json.TryGetProperty("actionType", out var member) ? member.ToString() : "";
        return EnumUtils.ParseSafe<QrCodeActionType>(kind) switch
        {
            QrCodeActionType.TokenAuthentification => new VelkanAuthorizationQrCodeAction(),
            _ => throw new UnexpectedEnumValueException<string>(kind),
        };
    }
}
