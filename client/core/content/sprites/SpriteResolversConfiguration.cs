/*
 * Binds the base sprite resolver and the market resolver, whose constructor needs the base one, to
 * their interfaces.
 */
using Tessary.Client.Core.Content.Sprites.Resolvers;

namespace Tessary.Client.Core.Content.Sprites;

public sealed class SpriteResolversConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<BaseSpriteResolver>().As<IBaseSpriteResolver>();
        Model<MarketSpriteResolver>().As<IMarketSpriteResolver>();
    }
}
