/*
 * Ties a spell's id to its resource type and its effect config id.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Spells;

public interface ISpell
{
    string Id { get; }

    ResourceType SpellResourceType { get; }

    int EffectConfigId { get; }
}
