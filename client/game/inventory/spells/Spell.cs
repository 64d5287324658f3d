using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpell
{
    /// <summary>The resource that counts how many copies of the spell the player has.</summary>
    ResourceType SpellResourceType { get; }

    string Id { get; }
    int EffectConfigId { get; }
    string Name { get; }
    string Description { get; }
    string TargetDescription { get; }
    string EffectDescription { get; }
    int Order { get; }

    /// <summary>Whether the spell affects the whole city instead of one building.</summary>
    bool IsGlobal { get; }

    bool IsStackable { get; }
    int SpellFragments { get; }
}

public sealed class Spell(SpellVO vo) : ISpell
{
    public ResourceType SpellResourceType { get; } = ResourceType.GetResourceTypeForString(vo.id);
    public string Id => vo.id;
    public int EffectConfigId => vo.effectConfId;
    public string Name => vo.name;
    public string Description => vo.description;
    public string TargetDescription => vo.targetDescription;
    public string EffectDescription => vo.effectDescription;
    public int Order => vo.order;
    public bool IsGlobal => vo.global;
    public bool IsStackable => vo.stackable;
    public int SpellFragments => vo.spellFragments;
}
