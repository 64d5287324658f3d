namespace Tessary.Client.Core.Frame.Settings;

/// <summary>How the city's grid marks free ground.</summary>
public sealed class GridColors
{
    public Color FreeSpaceArea { get; init; }

    public Color FreeSpaceBorder { get; init; }

    public Color FreeSpaceAreaSummoning { get; init; }

    public Color FreeSpaceBorderSummoning { get; init; }
}
