namespace Tessary.Client.Core.Frame.Settings;

/// <summary>The colours that mark free ground in the city.</summary>
public sealed class GridColors
{
    public Color FreeSpaceArea { get; init; }

    public Color FreeSpaceBorder { get; init; }

    public Color FreeSpaceAreaSummoning { get; init; }

    public Color FreeSpaceBorderSummoning { get; init; }
}
