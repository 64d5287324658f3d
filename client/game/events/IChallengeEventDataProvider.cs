using Tessary.Client.Game.Model.Spells;

namespace Tessary.Client.Game.Events;

[Unbuilt]
public interface IChallengeEventDataProvider
{
    bool ShouldShowEarningMedals();

    /// <summary>None while no running event rewards that spell.</summary>
    IChallengeEventSlot? GetSpellSlot(ISpell spell);

    IChallengeEventSlot? GetProductionSlot(ICityEntityConfig configuration, IEntityProduct? product);
}
