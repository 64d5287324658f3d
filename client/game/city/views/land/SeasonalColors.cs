/*
 * Looks up the current season once, at the start, and leaves the picture's material alone if
 * `LandColors` has no map for it, as with an unknown season, which counts as `Usual`.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.City.Seasons;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>Gives a picture of the country the season's colours.</summary>
public sealed class SeasonalColors : Component
{
    [Wired] private readonly Graphic picture = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ISeasonsDataProvider seasons = null!;

    protected override void OnStart()
    {
        if (LandColors.For(settings.GetSeason(seasons.CurrentSeason)?.Land ?? LandLook.Usual) is { } colors)
            picture.Material = new Material { Map = colors };
    }
}
