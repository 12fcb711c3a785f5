using System;

namespace Trevano.Utils;

/// <summary>A value that the code has no case for.</summary>
public class UnexpectedEnumValueException<T>(T value)
    : Exception($"Value {value} of enum {typeof(T).Name} is not supported");
