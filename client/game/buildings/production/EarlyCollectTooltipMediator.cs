/*
 * Fills the tooltip's icon and amount once in Init, then lets a timer refresh the countdown each
 * second through UpdateContent. The timer ends when the countdown reaches zero or the tooltip is
 * destroyed, whichever comes first.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows how much the player gets for collecting early, and when that will be possible.</summary>
public sealed class EarlyCollectTooltipMediator : TooltipContentWithParamMediator<ICityEntity>
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text amount = null!, timeLeft = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IProductionDataProvider production = null!;
    /// <summary>
    /// Stays null if the entity has no main resource.
    /// </summary>
    private DelayedCall? tick;

    public override void Init(ICityEntity entity)
    {
        base.Init(entity);
        if (entity.GetRevenueResource() is not { } revenue)
            return;

        icon.Sprite = sprites.GetSpriteForResource(revenue.Type);
        amount.Text = (revenue with { Value = production.GetEarlyCollectAmount(entity) }).AsFormattedAmount();
        // Started before the first refresh, so that UpdateContent can stop it at once if no time
        // is left.
        tick = GameClock.OneSecondCall(UpdateContent);
        UpdateContent();
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(tick);
        base.OnDestroy();
    }

    private void UpdateContent()
    {
        // Negative values count as zero, so -5 also ends the countdown.
        var seconds = Math.Max(Param.GetSecondsUntilMinProductionTimeReached(), 0);
        timeLeft.Text = TimeFormatting.GetRunningTimeDisplay(seconds);
        if (seconds == 0)
            GameClock.RemoveDelayedCall(tick);
    }
}
