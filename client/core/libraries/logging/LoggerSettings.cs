using System.Collections.Concurrent;
using Tessary.Client.Core.Libraries.Logging.StackTraces;

namespace Tessary.Client.Core.Libraries.Logging;

public sealed class LoggerCategory
{
    public string CategoryName { get; set; } = "";

    public List<TagSettings> TagSettingsEntries { get; set; } = [];

    public override string ToString() => CategoryName;
}

/// <summary>The settings of the log: which lines are written, and which stack trace follows them.</summary>
public sealed class LoggerSettings
{
    private const string Path = "ZephCore/Settings/Logger/LoggerSettings";

    private readonly ConcurrentDictionary<Enum, TagSettings> cachedTagSettings = new();

    /// <summary>The settings that ship with the game, or default settings.</summary>
    public static LoggerSettings Instance
    {
        get => Stage.Current.Get<State>().Settings ??= Stage.Current.Assets.LoadSettings<LoggerSettings>(Path) ?? new();
        set => Stage.Current.Get<State>().Settings = value;
    }

    public List<LoggerCategory> LoggerCategories { get; set; } = [];

    public StackTraceRenderer StackTraceRenderer { get; set; } = new EngineStackTraceRenderer();

    /// <summary>
    /// Finds the settings of a log tag. For example, the settings of <c>Engine_Debug</c> are listed in the category <c>Engine</c>
    /// as <c>Debug</c>. Unknown tags get the default settings. Safe on any thread.
    /// </summary>
    public TagSettings GetTagSettings(Enum tag) =>
        cachedTagSettings.GetOrAdd(tag, static (tag, settings) => settings.Find(tag.ToString()), this);

    private TagSettings Find(string name)
    {
        foreach (var category in LoggerCategories)
        {
            if (category.TagSettingsEntries.Find(entry => $"{category.CategoryName}_{entry.TagName}" == name) is { } found)
            {
                found.CategoryName = category.CategoryName;
                return found;
            }
        }

        return TagSettings.Default;
    }

    private sealed class State
    {
        public LoggerSettings? Settings { get; set; }
    }
}
