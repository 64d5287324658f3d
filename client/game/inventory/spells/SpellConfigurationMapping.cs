namespace Tessary.Client.Game.Inventory.Spells;

[Place(40)]
public sealed class SpellConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SpellsModel>()
            .As<ISpellsModelGetters>(onlyFor: typeof(SpellsModelDataProvider))
            .As<ISpellsModelSetters>(onlyFor: typeof(SpellStaticDataController))
            .FilledBy<SpellStaticDataController>();
        Model<SpellsModelDataProvider>().As<ISpellsModelDataProvider>();
    }
}
