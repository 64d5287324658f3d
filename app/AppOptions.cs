/*
 * Turns the command line into an immutable record of settings. Parse starts from the defaults and
 * takes the arguments from a queue one by one; each option replaces the record with a changed
 * copy. Options with a value fetch it from the same queue, and most pass it to a helper that
 * converts and checks it. Bad input ends in a FormatException whose message names the culprit.
 */
using System.Numerics;
using Tessary.Platform.Windowing;
using Tessary.World;

namespace Tessary.App;

/// <summary>What the command line says.</summary>
public sealed record AppOptions
{
    /// <summary>
    /// The indentation of the closing quotes is cut from each line, so the options keep two spaces.
    /// Nothing ties this text to the switch in Parse, so a new option must be added in both places.
    /// </summary>
    public const string Usage = """
        Options:
          --data FOLDER     where preferences, downloads, crash reports and the local world are kept
          --world ADDRESS   play on the world at this http or https address instead of the local one
          --start CITY      the local world's city for new players: fresh, afterTutorial, headStart or advanced
          --event SUBTYPE   the event that a new local world begins with, such as theater_zodiac
          --size 1280x720   the window's size in pixels
          --fullscreen      fill the screen; F11 switches
          --software        draw without OpenGL, as happens by itself where no graphics card is found
          --opengl          draw with OpenGL in any case
        """;

    /// <summary>The largest width or height, in pixels, that graphics cards support.</summary>
    private const int LargestSide = 16_384;

    /// <summary>
    /// Without --data this default is used as it is. A given folder is made absolute while parsing,
    /// so a later change of the current directory doesn't move it.
    /// </summary>
    public string DataFolder { get; init; } = WorldOptions.UserDataFolder;

    /// <summary>Null for the world inside this process.</summary>
    public Uri? WorldAddress { get; init; }

    public StartingWorld StartingWorld { get; init; } = StartingWorld.Fresh;

    /// <summary>Null leaves it to the calendar.</summary>
    public string? FirstEvent { get; init; }

    /// <summary>
    /// Null if no size was given. Otherwise both sides are whole numbers from 1 to LargestSide.
    /// </summary>
    public Vector2? WindowSize { get; init; }

    public bool FullScreen { get; init; }

    /// <inheritdoc cref="WindowOptions.UseOpenGl"/>
    public bool? UseOpenGl { get; init; }

    /// <exception cref="FormatException">An option is unknown or its value makes no sense; the message says which.</exception>
    public static AppOptions Parse(IEnumerable<string> arguments)
    {
        var options = new AppOptions();
        var rest = new Queue<string>(arguments);
        while (rest.TryDequeue(out var name))
        {
            // Removes the value from the queue, so that the loop doesn't read it as an option;
            // only options with a value may call this. It takes the next argument whatever it
            // looks like: after --world --fullscreen, AddressOf gets --fullscreen and refuses it.
            string Value() =>
                rest.TryDequeue(out var value) && value != "" ? value : throw new FormatException($"{name} needs a value.");
            // Each arm copies the options read so far, so order matters only for settings given
            // twice, where the last one wins: --software --opengl leaves UseOpenGl true.
            options = name switch
            {
                "--data" => options with { DataFolder = Path.GetFullPath(Value()) },
                "--world" => options with { WorldAddress = AddressOf(Value()) },
                "--start" => options with { StartingWorld = StartOf(Value()) },
                "--event" => options with { FirstEvent = EventOf(Value()) },
                "--size" => options with { WindowSize = SizeOf(Value()) },
                "--fullscreen" => options with { FullScreen = true },
                "--software" => options with { UseOpenGl = false },
                "--opengl" => options with { UseOpenGl = true },
                _ => throw new FormatException($"There is no option {name}."),
            };
        }

        return options;
    }

    private static Uri AddressOf(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https"
            ? address
            : throw new FormatException($"{text} is no http or https address.");

    /// <summary>
    /// TryParse also accepts numbers that belong to no member, and IsDefined turns those away. Case
    /// doesn't matter, so FRESH gives Fresh.
    /// </summary>
    private static StartingWorld StartOf(string text) =>
        Enum.TryParse(text, ignoreCase: true, out StartingWorld start) && Enum.IsDefined(start)
            ? start
            : throw new FormatException($"There is no starting city {text}.");

    private static string EventOf(string text) => WorldOptions.CurrencyEvents.Contains(text)
        ? text
        : throw new FormatException($"There is no event {text}, but {string.Join(", ", WorldOptions.CurrencyEvents)}.");

    /// <summary>
    /// The pattern demands exactly two parts around a lower-case x: 1280x720 splits into 1280 and
    /// 720 and gives (1280, 720), while 1280 or 1x2x3 is refused. A side of 0 or 16385 fails the
    /// range check.
    /// </summary>
    private static Vector2 SizeOf(string text) =>
        text.Split('x') is [var x, var y] && int.TryParse(x, out var width) && int.TryParse(y, out var height)
        && width is > 0 and <= LargestSide && height is > 0 and <= LargestSide
            ? new Vector2(width, height)
            : throw new FormatException($"{text} is no size that a window can have.");
}
