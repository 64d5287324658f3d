using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Spells;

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
