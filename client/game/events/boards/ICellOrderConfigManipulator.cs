using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Boards;

public interface ICellOrderConfigManipulator
{
    void SetConfig(MergeCellOrderComponentVO vo);
}
