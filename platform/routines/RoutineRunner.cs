using System.Collections;

namespace Tessary.Platform.Routines;

/// <summary>Runs the routines of a stage.</summary>
internal sealed class RoutineRunner(FrameTime time)
{
    private readonly List<Routine> running = [];
    private readonly List<Routine> due = [];

    public Routine Start(Component host, IEnumerator steps)
    {
        var routine = new Routine(host, steps, time);
        if (host.CanRunRoutines)
        {
            routine.Resume();
        }
        else
        {
            Log.Warning($"A routine cannot start, because {host} is inactive or destroyed.");
            routine.Stop();
        }

        if (!routine.IsDone)
            running.Add(routine);
        return routine;
    }

    public void Resume()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
            running[i].Resume();
    }

    /// <summary>
    /// Resumes the routines that were waiting for a scene to load or unload, or for a routine that has ended. They run before the
    /// start hooks of a new scene.
    /// </summary>
    public void ResumeAfterOperations()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            if (running[i].Awaited is SceneOperation or Routine)
                running[i].Resume();
        }
    }

    public void ResumeAtEndOfFrame()
    {
        foreach (var routine in running)
        {
            if (routine.Awaited is WaitForEndOfFrame)
                due.Add(routine);
        }

        foreach (var routine in due)
            routine.Resume(endOfFrame: true);
        due.Clear();
        running.RemoveAll(static routine => routine.IsDone);
    }
}
