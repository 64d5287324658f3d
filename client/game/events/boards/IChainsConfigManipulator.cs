using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Boards;

public interface IChainsConfigManipulator
{
    void SetConfigs(List<ChainVO> chains);
}
