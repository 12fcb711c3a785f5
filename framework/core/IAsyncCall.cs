namespace Trevano.Core;

/// <summary>The pending result of an operation.</summary>
public interface IAsyncCall;
