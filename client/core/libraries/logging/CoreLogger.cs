/*
 * Passes each log line to the handlers that are registered for its level. The public methods of
 * the levels lead to Write, WriteFormat or Exception, which use one of the handler arrays in
 * State, a table that is held by the current Stage and indexed by LogLevel. Nothing is formatted
 * here: a handler gets the message and its args separately and builds the text itself. Handlers
 * must be added before the first line is logged, because a level without handlers drops its lines
 * silently.
 */
using System.Diagnostics;

namespace Tessary.Client.Core.Libraries.Logging;

/// <summary>
/// The tag of lines that are logged without one. Its settings are those of the tag General in the
/// category CoreLogger.
/// </summary>
[LoggerTag]
public enum LoggerCoreLogger
{
    CoreLogger_General,
}

/// <summary>
/// Writes log lines with tags, from any thread. Release builds contain only the calls of the levels Error and Exception. Defining
/// the symbol CORE_LOGGER_INFO, for example, also includes the calls of the levels Info and Warning.
/// </summary>
[StackTraceHidden]
public static class CoreLogger
{
    /// <summary>
    /// The compiler checks these symbols in the project that calls the logger. Where none of a
    /// method's symbols is defined, the call is left out together with the evaluation of its
    /// arguments, so arguments must not have side effects that the program needs.
    /// </summary>
    private const string Debug = "DEBUG";
    private const string FromVerbose = "CORE_LOGGER_VERBOSE";
    private const string FromLog = "CORE_LOGGER_LOG";
    private const string FromInfo = "CORE_LOGGER_INFO";
    private const string FromWarning = "CORE_LOGGER_WARNING";

    /// <summary>
    /// Stored as Enum, so the value is boxed once and not again for each line without a tag.
    /// </summary>
    private static readonly Enum DefaultTag = LoggerCoreLogger.CoreLogger_General;

    private static ICoreLoggerHandler[][] Handlers => Stage.Current.Get<State>().HandlersByLevel;

    /// <summary>
    /// Adds the handler to each level that it handles, unless the level already has a handler of the same type. Returns whether
    /// the handler was added to any level.
    /// </summary>
    public static bool AddHandler(ICoreLoggerHandler handler)
    {
        var taken = false;
        // The operator |= evaluates its right side even if taken is already true, so the levels
        // after the first success are still tried. A level that the handler declines never reaches
        // AddPartialHandler.
        foreach (var level in Enum.GetValues<LogLevel>())
            taken |= handler.Handles(level) && AddPartialHandler(level, handler);
        return taken;
    }

    /// <summary>
    /// Adds the handler to one level without asking its Handles method. Returns false if the level
    /// already has a handler of exactly this type; a derived type counts as a different one.
    /// </summary>
    public static bool AddPartialHandler(LogLevel level, ICoreLoggerHandler handler)
    {
        // The ref points at the slot in the shared table. Without it, the assignment below would
        // change only a local variable.
        ref var handlers = ref Handlers[(int)level];
        if (handlers.Any(known => known.GetType() == handler.GetType()))
            return false;
        handlers = [.. handlers, handler];
        return true;
    }

    /// <summary>
    /// The result is a snapshot: adding or removing handlers later puts a new array into the table
    /// and leaves this one as it is.
    /// </summary>
    public static IReadOnlyList<ICoreLoggerHandler> GetHandlers(LogLevel level) => Handlers[(int)level];

    /// <summary>
    /// Whether a registered handler has the type <typeparamref name="T"/> or a base type of <typeparamref name="T"/>. Derived
    /// types do not count.
    /// </summary>
    public static bool HasHandler<T>() => Handlers.Any(level => level.Any(known => known.GetType().IsAssignableFrom(typeof(T))));

    public static bool RemoveHandler(Type type) => Remove(known => known.GetType() == type);

    /// <summary>
    /// Compares by type, not by instance, so this also removes another handler object of the same
    /// type.
    /// </summary>
    public static bool RemoveHandler(ICoreLoggerHandler handler) => RemoveHandler(handler.GetType());

    public static void RemoveAllHandlers() => Remove(_ => true);

    [Conditional(Debug), Conditional(FromVerbose)]
    public static void Verbose(Enum tag, object? message, object? context = null) =>
        Write(LogLevel.Verbose, tag, message, context);

    [Conditional(Debug), Conditional(FromVerbose)]
    public static void Verbose(object? message, object? context = null) => Write(LogLevel.Verbose, DefaultTag, message, context);

    [Conditional(Debug), Conditional(FromVerbose)]
    public static void VerboseFormat(Enum tag, object? context, string message, params object?[] args) =>
        WriteFormat(LogLevel.Verbose, tag, message, context, args);

    /// <summary>
    /// Each level lists its own symbol and those of the more detailed levels. CORE_LOGGER_LOG
    /// therefore includes Log, Info and Warning, but not Verbose.
    /// </summary>
    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog)]
    public static void Log(Enum tag, object? message, object? context = null) => Write(LogLevel.Log, tag, message, context);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog)]
    public static void Log(object? message, object? context = null) => Write(LogLevel.Log, DefaultTag, message, context);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog)]
    public static void LogFormat(Enum tag, object? context, string message, params object?[] args) =>
        WriteFormat(LogLevel.Log, tag, message, context, args);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog), Conditional(FromInfo)]
    public static void Info(Enum tag, object? message, object? context = null) => Write(LogLevel.Info, tag, message, context);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog), Conditional(FromInfo)]
    public static void Info(object? message, object? context = null) => Write(LogLevel.Info, DefaultTag, message, context);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog), Conditional(FromInfo)]
    public static void InfoFormat(Enum tag, object? context, string message, params object?[] args) =>
        WriteFormat(LogLevel.Info, tag, message, context, args);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog), Conditional(FromInfo), Conditional(FromWarning)]
    public static void Warning(Enum tag, object? message, object? context = null) =>
        Write(LogLevel.Warning, tag, message, context);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog), Conditional(FromInfo), Conditional(FromWarning)]
    public static void Warning(object? message, object? context = null) => Write(LogLevel.Warning, DefaultTag, message, context);

    [Conditional(Debug), Conditional(FromVerbose), Conditional(FromLog), Conditional(FromInfo), Conditional(FromWarning)]
    public static void WarningFormat(Enum tag, object? context, string message, params object?[] args) =>
        WriteFormat(LogLevel.Warning, tag, message, context, args);

    public static void Error(Enum tag, object? message, object? context = null) => Write(LogLevel.Error, tag, message, context);

    public static void Error(object? message, object? context = null) => Write(LogLevel.Error, DefaultTag, message, context);

    public static void ErrorFormat(Enum tag, object? context, string message, params object?[] args) =>
        WriteFormat(LogLevel.Error, tag, message, context, args);

    /// <summary>
    /// Calls the handler's Exception method instead of Write, so the handler gets the exception
    /// object and not just a text.
    /// </summary>
    public static void Exception(Enum tag, Exception exception, object? context = null)
    {
        foreach (var handler in Handlers[(int)LogLevel.Exception])
            handler.Exception(tag, exception, context);
    }

    public static void Exception(Exception exception, object? context = null) => Exception(DefaultTag, exception, context);

    private static void WriteFormat(LogLevel level, Enum tag, string message, object? context, object?[]? args)
    {
        // The args array is null if a caller passes null for it directly. Handlers read null args
        // as "the message is finished text", so a null here would turn off formatting unnoticed.
        // An empty array is accepted and still means a format string.
        if (args is null)
            throw new ArgumentNullException(nameof(args), "The args array must not be null.");
        Write(level, tag, message, context, args);
    }

    private static void Write(LogLevel level, Enum tag, object? message, object? context, object?[]? args = null)
    {
        // The array is read once, before the loop. A handler that is added or removed meanwhile
        // counts from the next line on.
        foreach (var handler in Handlers[(int)level])
            handler.Write(level, tag, message, context, args);
    }

    /// <summary>
    /// Removes the matching handlers from every level and returns whether there were any.
    /// </summary>
    private static bool Remove(Predicate<ICoreLoggerHandler> match)
    {
        var removed = false;
        foreach (ref var handlers in Handlers.AsSpan())
        {
            // Must run before the next statement, which drops the matches from the slot.
            removed |= Array.Exists(handlers, match);
            handlers = Array.FindAll(handlers, known => !match(known));
        }

        return removed;
    }

    /// <summary>
    /// Has one inner array for each of the six LogLevel values, so a new level also needs a new
    /// array here.
    /// </summary>
    private sealed class State
    {
        // The inner arrays are replaced, never modified, so that other threads can read them without a lock.
        public ICoreLoggerHandler[][] HandlersByLevel { get; } = [[], [], [], [], [], []];
    }
}
