/*
 * Accepts the tools of tile events as one complete list.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Boards;

[Unbuilt]
public interface ITileEventToolConfigManipulator
{
    void SetToolConfigs(List<TileEventToolVO> tools);
}
