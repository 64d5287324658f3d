namespace Tessary.Client.Game.Research;

/// <summary>What the marker of a technology worth pointing out says.</summary>
public interface IFocusMarkerTooltip
{
    string Id { get; }

    IReadOnlyList<ITooltipComponent> TooltipComponents { get; }
}
