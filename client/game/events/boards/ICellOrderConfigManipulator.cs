/*
 * Accepts a whole cell order component as the configuration to use.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Boards;

[Unbuilt]
public interface ICellOrderConfigManipulator
{
    void SetConfig(MergeCellOrderComponentVO vo);
}
