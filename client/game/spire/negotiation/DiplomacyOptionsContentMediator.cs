/*
 * Fills the tooltip in which the player picks a good for one spirit. Each allowed good gets a slot
 * whose click passes the spirit's index and the good's position to the selections manipulator.
 * Goods that nobody wants are shown but disabled, and the joker has its own slot below a divider.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyOptionsContentMediator : TooltipContentWithParamMediator<DiplomacyOptionsTooltip.Parameter>
{
    [Wired] private readonly Text headline = null!;
    [Wired] private readonly DiplomacyOptionSlotView[] slots = [];
    [Wired] private readonly DiplomacyOptionSlotView jokerSlot = null!;
    [Wired] private readonly Node divider = null!;

    [Inject] private readonly IDiplomacyDataProvider diplomacy = null!;
    [Inject] private readonly ICurrentDiplomacySelectionsDataProvider selections = null!;
    [Inject] private readonly ICurrentDiplomacySelectionsManipulator manipulator = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;

    public override void Init(DiplomacyOptionsTooltip.Parameter param)
    {
        headline.Text = this._("SPIRE|Choose a Resource");
        var options = param.ResourceOptions.Values;
        // Too many options are reported, not fatal: the loop runs over the slots, so with 5 slots
        // and 6 options the first 5 are shown.
        if (options.Count > slots.Length)
        {
            ErrorTracking.RecordException(
                "TooManyDiplomacyCostOptions", $"Only {slots.Length} options are allowed but {options.Count} were given");
        }

        foreach (var (index, slot) in slots.Index())
        {
            slot.Node.SetActive(index < options.Count);
            if (index < options.Count)
            {
                slot.Setup(
                    infos.CreateResourceInfoForResource(options[index]),
                    () => manipulator.SelectResource(param.FrameIndex, index),
                    diplomacy.IsResourceNeeded(options[index].Type));
            }
        }

        // Two separate conditions apply to the joker: `HasJoker` decides whether the slot is
        // visible, and `CanUseJoker` whether it can be clicked.
        divider.SetActive(param.HasJoker);
        jokerSlot.Node.SetActive(param.HasJoker);
        var joker = new Resource(ResourceType.SPIRE_DIPLOMACY_JOKER, SpireConstants.JOKER_COST);
        jokerSlot.Setup(
            infos.CreateResourceInfoForResource(joker), () => manipulator.SelectJoker(param.FrameIndex, joker),
            selections.CanUseJoker());
    }
}
