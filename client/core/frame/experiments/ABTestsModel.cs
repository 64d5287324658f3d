using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.Experiments;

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
