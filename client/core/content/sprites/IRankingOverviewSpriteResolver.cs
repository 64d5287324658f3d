/*
 * Finds the picture for one category of the ranking overview, or null.
 */
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Core.Content.Sprites;

public interface IRankingOverviewSpriteResolver
{
    Sprite? GetSpriteForRankingOverviewCategory(RankingOverviewCategory category);
}
