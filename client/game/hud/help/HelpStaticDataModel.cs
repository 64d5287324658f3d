/*
 * Stores help screens by key and hands out whole screens or single tabs. Rows arrive through the
 * setter interface and are converted once, with missing lists replaced by empty ones, so readers
 * need no null checks for them. Invalidate empties the store, after which lookups fail until rows
 * are added again.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Hud.Help;

public interface IHelpScreenStaticDataProvider
{
    /// <summary>Finds a help screen. Reports an error and returns null if the key is unknown.</summary>
    HelpScreenData? GetHelpScreenData(string key);

    HelpTabData? GetTabData(string key, int tab);
}

public interface IHelpScreenStaticDataSetter
{
    /// <summary>Adds a help screen. Does nothing if there already is a help screen with the same key.</summary>
    void AddHelpData(HelpDataComponentVO vo);
}

public sealed class HelpStaticDataModel : InvalidatableModel, IHelpScreenStaticDataSetter, IHelpScreenStaticDataProvider
{
    /// <summary>
    /// Ignores case, so "Mana" and "mana" are the same key.
    /// </summary>
    private readonly Dictionary<string, HelpScreenData> helpScreenData = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// The screen is built before TryAdd checks the key, so a null tab is reported even in a
    /// duplicate row.
    /// </summary>
    public void AddHelpData(HelpDataComponentVO vo) => helpScreenData.TryAdd(
        vo.subType ?? "",
        new HelpScreenData(
            vo.type, vo.subType ?? "", vo.title, [.. (vo.tabs ?? []).Select(tab => ToTab(vo, tab))], vo.rules ?? []));

    public HelpScreenData? GetHelpScreenData(string key)
    {
        if (helpScreenData.GetValueOrDefault(key ?? "") is { } screen)
            return screen;
        ErrorTracking.RecordException("HelpScreenDataNotFound", $"Could not find help screen for type: {key}");
        return null;
    }

    /// <summary>
    /// Counts tabs from 0. An index out of range gives null without a report, unlike an unknown
    /// key.
    /// </summary>
    public HelpTabData? GetTabData(string key, int tab) => GetHelpScreenData(key)?.Tabs.ElementAtOrDefault(tab);

    public override void Invalidate() => helpScreenData.Clear();

    private static HelpTabData ToTab(HelpDataComponentVO vo, HelpTabDataVO? tab)
    {
        if (tab is not null)
            return new HelpTabData(tab.title, tab.headline, tab.description, tab.instructions ?? []);
        ErrorTracking.RecordException(
            "HelpTabWasNull",
            $"Received null tab from helpDataVO Type {vo.type}, SubType {vo.subType}, Title {vo.title}");
        // An empty tab holds the place, so the tabs after it keep their index.
        return new HelpTabData("", null, null, []);
    }
}
