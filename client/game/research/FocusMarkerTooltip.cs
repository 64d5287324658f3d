namespace Tessary.Client.Game.Research;

/// <summary>What the marker of a technology worth pointing out says.</summary>
public interface IFocusMarkerTooltip
{
    string Id { get; }

    IReadOnlyList<ITooltipComponent> TooltipComponents { get; }
}

/// <summary>One text of a tooltip.</summary>
public interface ITooltipComponent
{
    TooltipComponentType Type { get; }

    string? Value { get; }
}

public sealed record FocusMarkerTooltip(string Id, IReadOnlyList<ITooltipComponent> TooltipComponents) : IFocusMarkerTooltip;

public sealed record TooltipComponent(TooltipComponentType Type, string? Value) : ITooltipComponent;
