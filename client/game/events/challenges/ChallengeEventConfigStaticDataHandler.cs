/*
 * Turns the challenge part of the static data into a ChallengeEventConfig and stores it in the
 * model, replacing the config held before. Missing lists become empty ones, so readers can loop
 * without null checks. Slot types arrive as text and are mapped to the enum on the way.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Challenges;

public sealed class ChallengeEventConfigStaticDataHandler(IChallengeEventConfigSetter model, IDefaultRewardVOConverter converter)
    : PostStartupStaticDataHandler<ChallengeConfigComponentVO>
{
    protected override void HandlePostStartup(ChallengeConfigComponentVO component) => model.SetConfig(new ChallengeEventConfig(
        component.milestones?.ConvertAll(row => new ChallengeEventMilestone(row.effortNeeded, converter.Convert(row.reward)))
            ?? [],
        component.slots?.ConvertAll(ToSlot) ?? [],
        component.types?.ConvertAll(row => new ChallengeEventSlotType(row.id, row.title, row.icon)) ?? [],
        component.id,
        component.name));

    private static ChallengeEventSlot ToSlot(SlotVO row) => new(
        row.baseNames?.ToArray(),
        ConvertChallengeEventSlotTypeId(row.typeId),
        row.subType,
        row.medals,
        row.position,
        row.title,
        row.icon);

    private static ChallengeEventSlotTypeId ConvertChallengeEventSlotTypeId(string typeId)
    {
        // Enum.Parse ignores case because the enum members are capitalised. Text other than these
        // two exact spellings is reported and becomes Unknown, which no lookup for Produce or
        // Spend matches.
        if (typeId is "produce" or "spend")
            return Enum.Parse<ChallengeEventSlotTypeId>(typeId, ignoreCase: true);
        ErrorTracking.RecordException("UnknownChallengeEventSlotTypeId", $"'{typeId}' is unknown to the client");
        return ChallengeEventSlotTypeId.Unknown;
    }
}
