/*
 * Copies another row and adds a probability to it.
 */
namespace Tessary.Client.Game.Resources.Infos;

public sealed class ResourceChanceInfo : ResourceInfo, IResourceChanceInfo
{
    private readonly int probability;

    public ResourceChanceInfo(IResourceInfo info, int probability)
        : base(info.Sprite, info.Name, info.InfoText, info.TextColor, useRichText: false, info.Amount)
    {
        this.probability = probability;
        // Set directly, because the payload is only known as an object here and SetTooltip without
        // a parameter would clear it.
        Tooltip = info.Tooltip;
        TooltipPayload = info.TooltipPayload;
        SetSpriteText(info.SpriteText, info.SpriteTextColor);
    }

    public int GetProbability() => probability;
}
