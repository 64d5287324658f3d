namespace Tessary.Platform.Animation;

/// <summary>
/// An animation: keyframes and events over a span of time. A clip is a state of a <see cref="StateMachine"/>, or a file
/// <c>animations/path.xml</c> whose root is a <c>Clip</c>. All components that play the same clip share one instance.
/// </summary>
public sealed class Clip : IAsset<Clip>
{
    // Adding an event replaces this array instead of changing it, because an event's own code may add another one during a loop
    // over the array.
    private ClipEvent[] events = [];

    internal Clip(string name, float length, bool loops, Track[] tracks) =>
        (Name, Length, Loops, Tracks) = (name, length, loops, tracks);

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public bool Loops { get; }

    /// <summary>In the order of their times.</summary>
    public ReadOnlySpan<ClipEvent> Events => events;

    internal Track[] Tracks { get; }

    public static Clip? Load(AssetLibrary library, string path) =>
        ClipReader.Root(library, path, "Clip") is { } root ? new ClipReader(library).Read(root, Path.GetFileName(path)) : null;

    /// <summary>Has a callable method called at that time. Adding the same event again changes nothing.</summary>
    public void AddEvent(float time, string method) => Add(new ClipEvent(time, method));

    internal void Add(ClipEvent added) =>
        events = [.. events.Union([added with { Time = Math.Clamp(added.Time, 0, Length) }]).OrderBy(item => item.Time)];
}
