using Tessary.Platform.Injection;

namespace Tessary.Platform.Tests.Scenes;

/// <summary>Writes each of its hooks into the stage's <see cref="Trace"/>.</summary>
public sealed class Probe : Component
{
    public string? ThrowsIn { get; set; }

    protected override void OnWake() => Note("wake");

    protected override void OnEnable() => Note("enable");

    protected override void OnStart() => Note("start");

    protected override void OnUpdate() => Note("update");

    protected override void OnLateUpdate() => Note("late");

    protected override void OnDisable() => Note("disable");

    protected override void OnDestroy() => Note("destroy");

    protected override void OnPause(bool paused) => Note(paused ? "pause" : "resume");

    protected override void OnQuit() => Note("quit");

    [Inject]
    private void Initialize() => Note("inject");

    private void Note(string hook)
    {
        Stage.Get<Trace>().Add(Node.Name == "" ? hook : $"{Node.Name}.{hook}");
        if (hook == ThrowsIn)
            throw new InvalidOperationException("on purpose");
    }
}

public sealed class Trace : List<string>
{
    /// <summary>All that was noted since the last call.</summary>
    public string Take()
    {
        var text = string.Join(' ', this);
        Clear();
        return text;
    }
}

/// <summary>A host for routines that notes nothing.</summary>
public sealed class Blank : Component;
