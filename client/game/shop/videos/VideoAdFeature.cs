/*
 * Names the features that offer videos, with Unknown as the fallback.
 */
namespace Tessary.Client.Game.Shop.Videos;

public enum VideoAdFeature
{
    ResearchKp,
    CityIncident,
    VitalitySurge,
    BuildersBonus,
    Unknown,
}
