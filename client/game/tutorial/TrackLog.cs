namespace Tessary.Client.Game.Tutorial;

/// <summary>Names the tutorial's steps for the server, which sees by them how far new players get.</summary>
public sealed class TrackLog
{
    private string resultTask = "";
    private int stepCounter;

    /// <summary>Holds for all steps until the next.</summary>
    public void TaskIs(string task) => resultTask = task;

    /// <summary>A name for the path of the step, such as "TechTree -> Spend Maximum KP".</summary>
    public string ProduceLog(string step) => $"[{stepCounter++}][{resultTask}] - {step}";
}
