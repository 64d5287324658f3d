namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>The translations of one key.</summary>
/// <param name="Values">The form for counts below 2, then those for 2, 3 and so on; the last serves every larger count.</param>
/// <param name="ClassPath">Where the key comes from in the translation sources.</param>
public sealed record LocalizationDataItem(string[] Values, string? ClassPath = null)
{
    /// <summary>Null if the item has no values.</summary>
    public string? ValueFor(int pluralCount) =>
        Values.Length == 0 ? null : Values[Math.Min(Math.Max(pluralCount, 1), Values.Length) - 1];
}
