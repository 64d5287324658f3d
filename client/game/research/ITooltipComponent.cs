namespace Tessary.Client.Game.Research;

/// <summary>One text of a tooltip.</summary>
public interface ITooltipComponent
{
    TooltipComponentType Type { get; }

    string? Value { get; }
}
