/*
 * Holds one mapper for all reading, built on first use with readers for faults, waiver questions
 * and the records in PolymorphicRecords.
 */
using System;
using Trevano.Data.Serialization;
using Zorvex.Network.Cloud.BusinessOwner;

namespace Zorvex.Network.RestClient;

/// <summary>Reads answers and error bodies.</summary>
public static class WebSerializer
{
    private static readonly JsonMapper Mapper = new(GetDeserializationSettings());

    public static object? DeserializeJson(string text, Type type) => Mapper.Read(text, type);

    /// <summary>
    /// The copy made by "with" leaves JsonDialect.Cloud, which JsonBodySerializer writes with,
    /// unchanged.
    /// </summary>
    private static JsonDialect GetDeserializationSettings() => JsonDialect.Cloud with
    {
        Readers =
        [
            new WebCallErorFaultConverter(),
            new WaiverQuestionsConverter(),
            .. SubtypesByFieldDeserializationConverterGenerator.Generate(PolymorphicRecords.All),
        ],
    };
}
