using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;

namespace Trevano.Data.Serialization;

/// <summary>Chooses how the values of a type look in JSON.</summary>
internal sealed class JsonShapeFactory(JsonMapper mapper)
{
    public JsonShape Make(Type type)
    {
        var shape = MakeWithoutReader(type);
        if (type.GetCustomAttribute<JsonReadWith>(false) is { } mark)
            return ReadWith(mark.Reader, shape, type);

        var reader = mapper.Dialect.Readers.FirstOrDefault(candidate => candidate.CanConvert(type));
        return reader is null ? shape : Generic(typeof(ReaderShape<>), [type], shape, reader);
    }

    public static JsonShape ReadWith(Type reader, JsonShape shape, Type type) =>
        Generic(typeof(ReaderShape<>), [type], shape, Activator.CreateInstance(reader)!);

    private JsonShape MakeWithoutReader(Type type)
    {
        if (ScalarShapes.Find(type, mapper.Dialect) is { } scalar)
            return scalar;
        if (type.IsEnum)
            return Generic(typeof(EnumShape<>), [type], mapper.Dialect);
        if (Nullable.GetUnderlyingType(type) is { } underlying)
            return Generic(typeof(NullableShape<>), [underlying], mapper);
        if (FindInterface(type, typeof(IEnumerable<>)) is not { } items)
            return Generic(typeof(RecordShape<>), [type], mapper);

        var item = items.GetGenericArguments()[0];
        var isMap = item.IsGenericType && item.GetGenericTypeDefinition() == typeof(KeyValuePair<,>);
        return isMap
            ? Generic(typeof(MapShape<,,>), [type, .. item.GetGenericArguments()], mapper)
            : Generic(typeof(ListShape<,>), [type, item], mapper);
    }

    private static Type? FindInterface(Type type, Type definition) => type.GetInterfaces().Prepend(type)
        .FirstOrDefault(candidate => candidate.IsGenericType && candidate.GetGenericTypeDefinition() == definition);

    private static JsonShape Generic(Type definition, Type[] types, params object[] arguments) =>
        (JsonShape)Activator.CreateInstance(definition.MakeGenericType(types), arguments)!;
}
