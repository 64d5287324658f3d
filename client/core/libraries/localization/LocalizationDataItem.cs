namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>The translations of one key.</summary>
/// <param name="Values">
/// The plural forms. The first is for counts up to 1, the second for 2, and so on. The last is also for all larger counts.
/// </param>
/// <param name="ClassPath">Not used.</param>
public sealed record LocalizationDataItem(string[] Values, string? ClassPath = null)
{
    /// <summary>Null if the item has no values.</summary>
    public string? ValueFor(int pluralCount) =>
        Values.Length == 0 ? null : Values[Math.Min(Math.Max(pluralCount, 1), Values.Length) - 1];
}
