using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Frame.Experiments;

public interface IABTestsModelSetter
{
    /// <summary>Replaces all assignments; of two for one test the first counts.</summary>
    void SetAssignments(IEnumerable<AmbrinAssignmentVO> assignments);
}
