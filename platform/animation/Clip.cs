namespace Tessary.Platform.Animation;

/// <summary>
/// Keyframes and events over a span of time: a state of a <see cref="StateMachine"/>, or a file <c>animations/path.xml</c> whose
/// root is a <c>Clip</c>. All players share it.
/// </summary>
public sealed class Clip : IAsset<Clip>
{
    // Replaced, never changed, so that an event may add another.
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
