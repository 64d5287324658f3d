using Tessary.Client.Game.City.DrawOrder;
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.City.Views;

/// <summary>A character that walks on the streets of a city.</summary>
public sealed class SpawnedStreetNPC(string templateName) : IStreetWalker
{
    /// <summary>The name of the template that shows the character.</summary>
    public string TemplateName => templateName;

    /// <summary>The street tile to which the character is walking.</summary>
    public IStreetGridData? CurrentStreetData { get; set; }

    public IStreetGridData? PrevStreetData { get; set; }

    /// <summary>The character disappears after it has passed more tiles than this.</summary>
    public int LifeSteps { get; init; }

    public int TilesPassed { get; set; }

    public int MaxOffset { get; init; }
}
