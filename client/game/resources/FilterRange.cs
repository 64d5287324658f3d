namespace Tessary.Client.Game.Resources;

/// <summary>A range of amounts, including the minimum and the maximum.</summary>
public readonly record struct FilterRange(int Minimum, int Maximum)
{
    public static readonly FilterRange NEGATIVE = new(int.MinValue, -1), POSITIVE = new(1, int.MaxValue), ZERO = new(0, 0);

    public bool IsInRange(int value) => Minimum <= value && value <= Maximum;
}
