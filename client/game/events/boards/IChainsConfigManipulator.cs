/*
 * Accepts the chains as one list instead of one by one.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Boards;

[Unbuilt]
public interface IChainsConfigManipulator
{
    void SetConfigs(List<ChainVO> chains);
}
