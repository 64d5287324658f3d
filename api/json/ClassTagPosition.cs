namespace Tessary.Api.Json;

/// <summary>Where an encoded record names its class, in the member "__class__". The decoder accepts any position.</summary>
public enum ClassTagPosition
{
    /// <summary>As servers write it: the record can be read in one pass.</summary>
    First,

    /// <summary>As the client writes it.</summary>
    Last,
}
