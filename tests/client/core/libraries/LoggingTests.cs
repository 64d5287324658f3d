/*
 * Checks how the core logger names, filters, formats and hands on lines. The constructor registers
 * the engine handler, which writes to the host's log and also receives lines logged directly
 * through Log. Filters and the stack trace renderer are read from the static
 * LoggerSettings.Instance, so tests replace it before they log.
 */
using Tessary.Client.Core.Libraries.Logging.StackTraces;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class LoggingTests : StageTest
{
    private const LocalizationLoggerTags Listed = LocalizationLoggerTags.Localization_Service;

    public LoggingTests() => CoreLogger.AddHandler(new CoreLoggerEngineHandler());

    [Fact]
    public void Lines_are_named_by_the_shipped_settings_and_none_is_lost()
    {
        // Error takes its message literally, so the braces stay. ErrorFormat fills them, but a
        // format that asks for a missing argument is logged raw instead of throwing.
        CoreLogger.Error(Listed, "Timeout {x}");
        CoreLogger.ErrorFormat(Listed, null, "Count {0}", 5);
        CoreLogger.ErrorFormat(Listed, null, "Broken {1}", 5);
        CoreLogger.Error(Listed, null);
        CoreLogger.Error(42);

        const string Prefix = "[Localization][Service] ";
        Assert.Equal([Prefix + "Timeout {x}", Prefix + "Count 5", Prefix + "Broken {1}", Prefix + "Null", "42"], Host.Log.Errors);
        // A null argument array is the exception: it throws at the caller and logs nothing.
        Assert.Throws<ArgumentNullException>(() => CoreLogger.ErrorFormat(Listed, null, "", null!));
    }

    [Fact]
    public void The_first_entry_of_a_tag_decides_and_foreign_lines_obey_one_switch()
    {
        // Service is listed twice, and only its first entry counts: it mutes exceptions, while the
        // Error = false in the second has no effect, so "kept" appears. Engine/Debug with Log off
        // silences the foreign error but not the foreign exception.
        LoggerSettings.Instance = new()
        {
            LoggerCategories =
            [
                new() { CategoryName = "Engine", TagSettingsEntries = [new() { TagName = "Debug", Log = false }] },
                new()
                {
                    CategoryName = "Localization",
                    TagSettingsEntries =
                        [new() { TagName = "Service", Exception = false }, new() { TagName = "Service", Error = false }],
                },
            ],
        };

        Log.Error("foreign");
        CoreLogger.Exception(Listed, new InvalidOperationException("muted"));
        CoreLogger.Error(Listed, "kept");
        Log.Exception(new InvalidOperationException("passes"), "Here");

        // Compares only the first line of each entry, since a stack trace may follow it.
        Assert.Equal(["[Localization][Service] kept", "Here: passes"], Host.Log.Lines.Select(line => line.Split('\n')[0]));
    }

    [Fact]
    public void Handlers_are_neither_doubled_nor_chained()
    {
        // The constructor already added a handler of this type, so a second one is refused.
        // Otherwise "once" would be written twice.
        Assert.False(CoreLogger.AddHandler(new CoreLoggerEngineHandler()));
        CoreLogger.Error("once");
        Log.Error("foreign");
        // Handlers are removed by type and not by instance. The second removal finds nothing and
        // returns false.
        Assert.True(CoreLogger.RemoveHandler(typeof(CoreLoggerEngineHandler)));
        Assert.False(CoreLogger.RemoveHandler(typeof(CoreLoggerEngineHandler)));
        CoreLogger.Error("unheard");

        Assert.Equal(["once", "foreign"], Host.Log.Lines);
    }

    [Fact]
    public void Stack_traces_begin_where_the_logger_was_called()
    {
        LoggerSettings.Instance = new() { StackTraceRenderer = new FastStackTraceRenderer() };
        CoreLogger.Error("fast");
        LoggerSettings.Instance = new() { StackTraceRenderer = new CustomStackTraceRenderer { IndentEachStackFrame = false } };
        CoreLogger.Error("custom");
        StackTraceRenderer.SetStackTraceEnabled(LogSeverity.Error, false);
        CoreLogger.Error("bare");

        var lines = Host.Log.Lines.Select(line => line.Split('\n')).ToList();
        // Index 0 is the message and index 1 the first stack frame. The fast renderer starts at
        // the calling test, the custom one at CoreLogger.Error itself, and with traces disabled
        // only the message line is left.
        Assert.Contains(nameof(Stack_traces_begin_where_the_logger_was_called), lines[0][1]);
        Assert.StartsWith("CoreLogger.Error(Object message, Object context)", lines[1][1]);
        Assert.Equal(["bare"], lines[2]);
    }
}
