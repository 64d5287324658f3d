using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Boards;

[Unbuilt]
public interface IMergeablesConfigDataManipulator
{
    /// <summary>One that is there already wins.</summary>
    void AddConfig(MergeablesComponentVO vo);
}
