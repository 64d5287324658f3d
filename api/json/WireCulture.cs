using System.Globalization;

namespace Tessary.Api.Json;

/// <summary>The way in which client and world write numbers and dates to each other.</summary>
public static class WireCulture
{
    /// <summary>
    /// Makes all threads write and read numbers and dates in the same way, whatever language the computer speaks. Some languages
    /// have a minus sign of their own, for example, which the other side could not read. Every program calls this first.
    /// </summary>
    public static void Use() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
