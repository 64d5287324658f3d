/*
 * Shows one building reward as a picture with a tooltip. The caller sets both separately, and the
 * sprite may be null.
 */
using Tessary.Client.Engine.Ui.Tooltips.Buildings;

namespace Tessary.Client.Game.Quests.Window;

public sealed class QuestRewardImageView : Component
{
    [Wired] private readonly CityEntityItemTooltip tooltip = null!;
    [Wired] private readonly Image rewardImage = null!;

    public void SetRewardSprite(Sprite? sprite) => rewardImage.Sprite = sprite;

    public void SetTooltipParameter(ICityEntityConfig config) => tooltip.SetParam(config);
}
