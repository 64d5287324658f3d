/*
 * Registers for the focus marker tooltip configuration through the base constructor and passes the
 * loaded rows to the manipulator, which converts and stores them.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Research;

public sealed class FocusMarkerTooltipsStaticDataController(IFocusMarkerTooltipsManipulator manipulator)
    : StartupStaticDataController<FocusMarkerTooltipVO>(StaticDataConfiguration.FOCUS_MARKER_TOOLTIPS)
{
    protected override void SetStartupConfigModelInternal(List<FocusMarkerTooltipVO> rows) =>
        manipulator.SetFocusMarkerTooltips(rows);
}
