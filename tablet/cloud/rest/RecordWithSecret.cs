namespace Zorvex.Network.RestClient;

/// <summary>The base of records that hold a password, PIN or token: they print their name alone, not their members.</summary>
public abstract record RecordWithSecret
{
    public sealed override string ToString() => GetType().Name;
}
