/*
 * Binds the trophy sprite resolver and the trophy model, whose reading and writing sides are
 * separate interfaces, and names TrophyStaticDataController as what fills the model.
 */
namespace Tessary.Client.Game.Fellowships.Trophies;

public sealed class TrophyConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<TrophySpriteResolver>().As<ITrophySpriteResolver>();
        Model<TrophyModel>()
            .As<ITrophyModelDataProvider>().As<ITrophyModelSetter>().FilledBy<TrophyStaticDataController>();
    }
}
