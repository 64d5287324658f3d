using Tessary.Api.Records;

namespace Tessary.Client.Core.Frame.Experiments;

public interface IABTestsDataProvider
{
    /// <summary>Whether the server has put the player into exactly that group of the test.</summary>
    bool IsTestActiveForGroup(string testName, string group);
}

public interface IABTestsModelSetter
{
    /// <summary>Replaces all assignments. If a test occurs twice, its first assignment counts.</summary>
    void SetAssignments(IEnumerable<AmbrinAssignmentVO> assignments);
}

public sealed class ABTestsModel : InvalidatableModel, IABTestsDataProvider, IABTestsModelSetter
{
    private readonly Dictionary<string, string> groups = [];

    public bool IsTestActiveForGroup(string testName, string group) => groups.TryGetValue(testName, out var own) && own == group;

    public void SetAssignments(IEnumerable<AmbrinAssignmentVO> assignments)
    {
        groups.Clear();
        foreach (var assignment in assignments.Where(assignment => assignment?.testName is not null))
        {
            if (!groups.TryAdd(assignment.testName, assignment.groupName))
                Log.Error($"Key: {assignment.testName} was already present in dictionary.");
        }
    }

    public override void Invalidate() => groups.Clear();
}
