namespace Tessary.Api.Json;

/// <summary>The position of the member "__class__", which names a record's class. The decoder accepts any position.</summary>
public enum ClassTagPosition
{
    /// <summary>Used by the server. The record can be read in one pass.</summary>
    First,

    /// <summary>Used by the client for its requests.</summary>
    Last,
}
