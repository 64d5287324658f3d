using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronDataProvider
{
    /// <summary>The remaining time in whole seconds. 0 until the server has sent the state of the cauldron.</summary>
    int GetRemainingTimeUntilNextState();

    CauldronState GetCauldronState();

    IResourceInfo GetWitchPointsResourceInfo();

    IResourceInfo GetTrophyGobletResourceInfo();

    /// <summary>
    /// The result of the last goblet that the player drank. Null if no result waits for the player's confirmation.
    /// </summary>
    ITrophyGobletUsageResult? GetCurrentTrophyGobletUsageResult();

    int GetNumberOfRemainingGoblets();

    /// <summary>Despite its name, says whether the player must still confirm a goblet's result.</summary>
    bool CanDrinkMore();

    IResourceInfo GetResearchDiplomaResourceInfo();

    IReadOnlyList<IEffect> GetActiveCauldronEffects();

    bool ShouldReopenMagicAcademyAfterBrewing();

    /// <summary>The witch of the player's race.</summary>
    IQuestGiver? GetCauldronQuestGiver();
}

public sealed class CauldronDataProvider(
    ICauldronModelGetter model, IResourceInfoDataProvider resourceInfos, IEffectsModelDataProvider effects,
    IOwnPlayerModelDataProvider player, IQuestGiverModelDataProvider questGivers) : ICauldronDataProvider
{
    private const string WITCH_QUESTGIVER_POSTFIX = "_witch";

    public int GetRemainingTimeUntilNextState() => model.GetCauldron()?.TimeUntilNextState.GetRemainingWholeSeconds() ?? 0;

    public CauldronState GetCauldronState() => model.GetCauldron()?.State ?? CauldronState.Unknown;

    public IResourceInfo GetWitchPointsResourceInfo() => resourceInfos.GetResourceInfoForType(ResourceType.WITCH_POINTS);

    public IResourceInfo GetTrophyGobletResourceInfo() => resourceInfos.GetResourceInfoForType(ResourceType.TROPHY_GOBLETS);

    public ITrophyGobletUsageResult? GetCurrentTrophyGobletUsageResult() => model.GetCurrentTrophyGobletUsageResult();

    public int GetNumberOfRemainingGoblets() => GetCurrentTrophyGobletUsageResult()?.GobletsLeft ?? 0;

    public bool CanDrinkMore() => GetCurrentTrophyGobletUsageResult() is not null;

    public IResourceInfo GetResearchDiplomaResourceInfo() =>
        resourceInfos.GetResourceInfoForType(ResourceType.RESEARCH_DIPLOMAS);

    public IReadOnlyList<IEffect> GetActiveCauldronEffects() => effects.GetEffectsByType(CauldronConstants.Effects.EFFECT_TYPE);

    public bool ShouldReopenMagicAcademyAfterBrewing() => model.ShouldReopenMagicAcademyAfterBrewing();

    public IQuestGiver? GetCauldronQuestGiver() => questGivers.GetQuestGiver(player.Race + WITCH_QUESTGIVER_POSTFIX);
}
