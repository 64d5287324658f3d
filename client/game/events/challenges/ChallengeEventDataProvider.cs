/*
 * Answers questions about the running challenge by joining the seasonal events, the stored config
 * and the player's medal amount. Lookups of milestones, slots and types go through
 * GetActiveEventConfig, which yields a config only while a challenge runs and the ids agree;
 * otherwise they find nothing. No result is cached, so each call reflects the present state of the
 * models. The milestone methods rely on the config listing milestones by rising effort.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Challenges;

/// <summary>Data about the running challenge, in which players earn medals with certain products and spells.</summary>
public interface IChallengeEventDataProvider
{
    ISeasonalEvent? GetActiveEvent();

    bool IsEventActive();

    ChallengeEventConfig? GetActiveEventConfig();

    /// <summary>The picture of the product or spell. If it is missing, reports an error and returns a fallback picture.</summary>
    Sprite? GetSlotIcon(ChallengeEventSlot slot);

    ChallengeEventSlot? GetProductionSlot(ICityEntityConfig configuration, IEntityProduct? product);

    ChallengeEventSlot? GetSpellSlot(ISpell spell);

    /// <summary>The next milestone to reach; null once all are reached.</summary>
    ChallengeEventMilestone? GetNextMilestone();

    int GetCurrentMedalAmount();

    ChallengeEventMilestone? GetLastMilestone();

    ChallengeEventSlotType? GetProduceConfigType();

    ChallengeEventSlotType? GetSpendConfigType();

    bool HasReachedLastMilestone();

    /// <summary>Whether a challenge is running in which the player can still reach a milestone.</summary>
    bool ShouldShowEarningMedals();

    ChallengeEventMilestone? GetHighestEarnedMilestone();
}

public sealed class ChallengeEventDataProvider(
    ISeasonalEventsModelDataProvider events, IResourceModelDataProvider resources, IChallengeEventConfigGetter configs,
    ICityEntityConfigsModelDataProvider buildings, IProductSpriteResolver productSprites, ISpellsModelDataProvider spells,
    ISpellSpriteResolver spellSprites, IBaseSpriteResolver baseSprites) : IChallengeEventDataProvider
{
    /// <summary>
    /// The config's type list is read by position, not by id: the first entry describes the
    /// products, the second the spells. An entry missing from the list gives null.
    /// </summary>
    private const int PRODUCE_CONFIG_INDEX = 0, SPEND_CONFIG_INDEX = 1;

    private IReadOnlyList<ChallengeEventMilestone> Milestones => GetActiveEventConfig()?.Milestones ?? [];

    public ISeasonalEvent? GetActiveEvent() => events.GetActiveSeasonalEventByType(SeasonalEventType.CHALLENGE_EVENT);

    public bool IsEventActive() => GetActiveEvent() is not null;

    public ChallengeEventConfig? GetActiveEventConfig()
    {
        if (GetActiveEvent() is not { } active || configs.GetConfig() is not { } config)
            return null;
        // The event's SubType names the config it needs. A config for another challenge would show
        // the wrong milestones and slots, so a mismatch is recorded on each call and treated like
        // a missing config.
        if (config.Id == active.SubType)
            return config;
        ErrorTracking.RecordException(
            "ChallengeEventConfigIdMismatch",
            $"Requested config for challenge event {active.SubType} but model contains {config.Id}");
        return null;
    }

    public Sprite? GetSlotIcon(ChallengeEventSlot slot)
    {
        if (FindIcon(slot) is { } sprite)
            return sprite;
        ErrorTracking.RecordException("ChallengeEventSlotSpriteNotFound", $"Could not find sprite for slot: {slot}");
        return baseSprites.GetFallbackSprite();
    }

    /// <summary>
    /// The config stores the option number as text, so OptionId is formatted before the comparison.
    /// Option 2 matches a slot with SubType "2" only if BaseNames also lists this building; a slot
    /// without BaseNames matches no building.
    /// </summary>
    public ChallengeEventSlot? GetProductionSlot(ICityEntityConfig configuration, IEntityProduct? product) =>
        product is null ? null : Find(
            ChallengeEventSlotTypeId.Produce, $"{product.OptionId}",
            slot => slot.BaseNames?.Contains(configuration.BaseEntityName) == true);

    public ChallengeEventSlot? GetSpellSlot(ISpell spell) => Find(ChallengeEventSlotTypeId.Spend, spell.Id, _ => true);

    /// <summary>
    /// The comparison is strict, so a milestone whose effort is exactly met counts as reached. With
    /// milestones at 100, 300 and 600 and 300 medals, this returns the one at 600, and
    /// GetHighestEarnedMilestone the one at 300.
    /// </summary>
    public ChallengeEventMilestone? GetNextMilestone() =>
        Milestones.FirstOrDefault(milestone => milestone.EffortNeeded > GetCurrentMedalAmount());

    public int GetCurrentMedalAmount() => resources.GetResourceByType(ResourceType.CHALLENGE_EVENT_MEDALS);

    public ChallengeEventMilestone? GetLastMilestone() => Milestones.LastOrDefault();

    public ChallengeEventSlotType? GetProduceConfigType() =>
        GetActiveEventConfig()?.Types.ElementAtOrDefault(PRODUCE_CONFIG_INDEX);

    public ChallengeEventSlotType? GetSpendConfigType() => GetActiveEventConfig()?.Types.ElementAtOrDefault(SPEND_CONFIG_INDEX);

    /// <summary>
    /// False when there is no usable config or no milestone, since there is then no last one to
    /// compare with.
    /// </summary>
    public bool HasReachedLastMilestone() => GetLastMilestone() is { } last && GetCurrentMedalAmount() >= last.EffortNeeded;

    public bool ShouldShowEarningMedals() => IsEventActive() && !HasReachedLastMilestone();

    public ChallengeEventMilestone? GetHighestEarnedMilestone() =>
        Milestones.TakeWhile(milestone => milestone.EffortNeeded <= GetCurrentMedalAmount()).LastOrDefault();

    /// <summary>
    /// If several slots fit, the first in config order wins.
    /// </summary>
    private ChallengeEventSlot? Find(ChallengeEventSlotTypeId type, string subType, Func<ChallengeEventSlot, bool> fits) =>
        GetActiveEventConfig()?.Slots.FirstOrDefault(slot => slot.TypeId == type && slot.SubType == subType && fits(slot));

    /// <summary>
    /// An icon name in the config decides alone: if it yields no sprite, the building's product is
    /// not tried. Without a name, the first building in BaseNames supplies the picture, and SubType
    /// "3" becomes index 2 because options count from 1. A null result makes GetSlotIcon report the
    /// slot and fall back.
    /// </summary>
    private Sprite? FindIcon(ChallengeEventSlot slot) => slot.TypeId switch
    {
        ChallengeEventSlotTypeId.Produce when !string.IsNullOrEmpty(slot.Icon) => productSprites.GetSpriteForProduct(slot.Icon),
        ChallengeEventSlotTypeId.Produce when slot.BaseNames is [var name, ..] && int.TryParse(slot.SubType, out var option)
            && buildings.GetCityEntityConfigForEntityBaseName(name) is { } config =>
            productSprites.GetSpriteForEntityProduct(config, option - 1),
        ChallengeEventSlotTypeId.Spend when spells.GetSpellById(slot.SubType) is { } spell =>
            spellSprites.GetSpriteForSpell(spell),
        _ => null,
    };
}
