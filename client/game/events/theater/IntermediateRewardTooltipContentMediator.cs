/*
 * Fills the tooltip of an intermediate reward with the reward itself and the progress points still
 * missing for it.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Events.Theater;

public sealed class IntermediateRewardTooltipContentMediator : TooltipContentWithParamMediator<IIntermediateReward>
{
    [Wired] private readonly Text rewardAmountText = null!, paybackText = null!;

    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    public override void Init(IIntermediateReward param)
    {
        base.Init(param);
        // The present text colour is passed in, and the info returns the colour to use. Without an
        // info, the text and colour stay as they are.
        if (infos.CreateResourceInfoFromReward(param.Reward, rewardAmountText.Color) is { } info)
        {
            rewardAmountText.Color = info.TextColor;
            rewardAmountText.Text = $"{info.InfoText}x {info.Name}";
        }

        // Never below zero: with 500 required, 380 gathered points show 120, and 620 show 0
        // instead of -120.
        paybackText.Text = Math.Max(0, param.RequiredPayback - currencyEvent.GetTotalAccumulatedPaybackCurrency()).ToString();
    }
}
