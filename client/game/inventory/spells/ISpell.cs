using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpell
{
    /// <summary>The player's stock of the spell is an amount of this kind.</summary>
    ResourceType SpellResourceType { get; }

    string Id { get; }
    int EffectConfigId { get; }
    string Name { get; }
    string Description { get; }
    string TargetDescription { get; }
    string EffectDescription { get; }
    int Order { get; }

    /// <summary>It works on the whole city rather than on one building.</summary>
    bool IsGlobal { get; }

    bool IsStackable { get; }
    int SpellFragments { get; }
}
