/*
 * Takes raw focus marker tooltip records for storage in the model.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Research;

public interface IFocusMarkerTooltipsManipulator
{
    void SetFocusMarkerTooltips(IEnumerable<FocusMarkerTooltipVO> tooltips);
}
