namespace Tessary.Platform.Animation;

/// <summary>
/// An animation: keyframes and events over a span of time. A clip is part of a state in a <see cref="StateMachine"/>, or comes
/// from a file <c>animations/path.xml</c> whose root is a <c>Clip</c>. All components that play the same clip share one instance.
/// </summary>
public sealed class Clip : IAsset<Clip>
{
    // Adding an event replaces this array instead of changing it, because events may be added during a loop over the array.
    private ClipEvent[] events = [];

    internal Clip(string name, float length, bool loops, Track[] tracks) =>
        (Name, Length, Loops, Tracks) = (name, length, loops, tracks);

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public bool Loops { get; }

    /// <summary>Sorted by time.</summary>
    public ReadOnlySpan<ClipEvent> Events => events;

    internal Track[] Tracks { get; }

    public static Clip? Load(AssetLibrary library, string path) =>
        ClipReader.Root(library, path, "Clip") is { } root ? new ClipReader(library).Read(root, Path.GetFileName(path)) : null;

    /// <summary>Adds an event that calls a method at this time. Adding the same event again changes nothing.</summary>
    public void AddEvent(float time, string method) => Add(new ClipEvent(time, method));

    internal void Add(ClipEvent added) =>
        events = [.. events.Union([added with { Time = Math.Clamp(added.Time, 0, Length) }]).OrderBy(item => item.Time)];
}
