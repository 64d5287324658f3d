/*
 * Lists what ads are watched for; the default value is ResearchKp, not Unknown.
 */
namespace Tessary.Client.Game.Shop.VideoAds;

public enum VideoAdFeature
{
    ResearchKp,
    CityIncident,
    VitalitySurge,
    BuildersBonus,
    Unknown,
}
