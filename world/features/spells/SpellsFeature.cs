using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class SpellsFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
        [StaticTables.Of("city.SpellsById", Spells.Records()), StaticTables.Of("effects.EffectConfigs", Spells.Effects())];
}
