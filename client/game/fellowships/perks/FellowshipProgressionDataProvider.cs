using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FellowshipProgressionDataProvider(
    IFeatureModelDataProvider features, IResourceModelDataProvider resources, IAWHelpModelDataProvider wonderHelp,
    IOwnGuildDataProvider ownGuild)
    : IFellowshipProgressionDataProvider
{
    private static readonly ResourceType FREE_KNOWLEDGE = ResourceType.GetResourceTypeForString("guild_progression_free_kp")!;

    public bool CanContributeToSpireProgress =>
        ownGuild.IsInGuild && !features.IsFeatureUnlocked(FeatureId.JOINED_FELLOWSHIP_AFTER_SPIRE_START);

    public bool ShouldDisplayFellowshipProgressSpireUI => CanContributeToSpireProgress;

    public bool CanContributeToTournamentProgress =>
        !features.IsFeatureUnlocked(FeatureId.JOINED_FELLOWSHIP_AFTER_TOURNAMENT_START);

    public bool ShouldDisplayFellowshipProgressTournamentUI => CanContributeToTournamentProgress;

    public int GetAmountOfAvailableFreeKpCappedByCredits()
    {
        var amount = resources.GetResourceByType(FREE_KNOWLEDGE);
        return Math.Min(amount, wonderHelp.GetCurrentPlayer()?.SpendingLimit ?? amount);
    }
}
