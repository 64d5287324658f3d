using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Inventory.Spells;

public sealed class SpellStaticDataController(ISpellsModelSetters model)
    : StaticDataController<SpellVO>(StaticDataConfiguration.SPELL_CONFIGS)
{
    protected override void SetConfigModelInternal(List<SpellVO> rows) => model.SetSpells(rows);
}

public sealed class SpellConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SpellSpriteResolver>().As<ISpellSpriteResolver>();
        Model<SpellsModel>()
            .As<ISpellsModelGetters>(onlyFor: typeof(SpellsModelDataProvider))
            .As<ISpellsModelSetters>(onlyFor: typeof(SpellStaticDataController))
            .FilledBy<SpellStaticDataController>();
        Model<SpellsModelDataProvider>().As<ISpellsModelDataProvider>();
    }
}
