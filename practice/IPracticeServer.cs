using System;
using System.Collections.Generic;

namespace Practice;

/// <summary>A running server of the practice program; disposing it closes everything it opened.</summary>
public interface IPracticeServer : IAsyncDisposable
{
    /// <summary>One line per open door, printed for whoever started the program: "arena 127.0.0.1:27012".</summary>
    IReadOnlyList<string> Addresses { get; }
}
