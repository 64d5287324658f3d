/*
 * Names the features that a ranking can depend on; Spire is the default value.
 */
namespace Tessary.Client.Game.Social.Rankings;

public enum FeatureNeededForRanking
{
    Spire,
    FellowshipAdventure,
    Tournaments,
}
