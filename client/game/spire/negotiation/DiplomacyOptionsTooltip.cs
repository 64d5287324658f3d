using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>The list of goods that the player can offer to a spirit.</summary>
public sealed class DiplomacyOptionsTooltip()
    : BaseTooltipWithParam<DiplomacyOptionsTooltip.Parameter>(DialogConstants.DiplomacyOptions)
{
    public sealed record Parameter(int FrameIndex, ResourceCollection ResourceOptions, bool HasJoker);
}
