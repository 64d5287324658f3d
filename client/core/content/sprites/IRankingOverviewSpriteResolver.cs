using Tessary.Client.Game.Fellowships.Rankings;

namespace Tessary.Client.Core.Content.Sprites;

public interface IRankingOverviewSpriteResolver
{
    Sprite? GetSpriteForRankingOverviewCategory(RankingOverviewCategory category);
}
