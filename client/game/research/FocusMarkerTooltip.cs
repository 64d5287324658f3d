namespace Tessary.Client.Game.Research;

public sealed record FocusMarkerTooltip(string Id, IReadOnlyList<ITooltipComponent> TooltipComponents) : IFocusMarkerTooltip;

public sealed record TooltipComponent(TooltipComponentType Type, string? Value) : ITooltipComponent;
