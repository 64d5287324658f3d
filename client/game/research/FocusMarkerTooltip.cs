namespace Tessary.Client.Game.Research;

/// <summary>The tooltip of a focus marker, which points out an important technology.</summary>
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
