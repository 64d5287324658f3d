namespace Tessary.Api.Json;

/// <summary>Where a written record carries its "__class__" member. The decoder reads both.</summary>
public enum ClassTagPosition
{
    /// <summary>As servers write it: the record can be read in one pass.</summary>
    First,

    /// <summary>As the client writes it.</summary>
    Last,
}
