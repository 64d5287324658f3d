using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpellsModelDataProvider
{
    /// <summary>Whether any spell is active on the building.</summary>
    bool HasActiveSpells(ICityEntity cityEntity);

    ISpell? GetSpellById(string? id);
}

public sealed class SpellsModelDataProvider(
    ISpellsModelGetters model, IEffectsModelDataProvider effects, IEffectConfigModelDataProvider configs)
    : ISpellsModelDataProvider
{
    public bool HasActiveSpells(ICityEntity cityEntity) =>
        effects.GetEffectsForEntity(cityEntity.Id) is { } carried
        && model.GetSpells()
            .Select(spell => EffectOn(cityEntity.CityEntityConfig.BaseEntityName, spell.EffectConfigId))
            .Any(id => carried.Values.Any(effect => effect.ConfigId == id));

    public ISpell? GetSpellById(string? id) => model.GetSpellById(id);

    private int EffectOn(string building, int configId) =>
        configs.IsProxyEffectConfig(configId) && configs.HasProxyEffectConfig(building)
            ? configs.ResolveProxyEffectConfig(configId, building)?.Id ?? configId
            : configId;
}
