using Tessary.Client.Game.City.DrawOrder;
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.City.Views;

/// <summary>A figure that walks the streets.</summary>
public sealed class SpawnedStreetNPC(string templateName) : IStreetWalker
{
    /// <summary>The asset that shows it.</summary>
    public string TemplateName => templateName;

    /// <summary>Where it is heading.</summary>
    public IStreetGridData? CurrentStreetData { get; set; }

    public IStreetGridData? PrevStreetData { get; set; }

    /// <summary>It leaves once it has passed more tiles than this.</summary>
    public int LifeSteps { get; init; }

    public int TilesPassed { get; set; }

    public int MaxOffset { get; init; }
}
