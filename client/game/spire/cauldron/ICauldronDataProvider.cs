using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronDataProvider
{
    /// <summary>In whole seconds; 0 while nothing is known.</summary>
    int GetRemainingTimeUntilNextState();

    CauldronState GetCauldronState();

    IResourceInfo GetWitchPointsResourceInfo();

    IResourceInfo GetTrophyGobletResourceInfo();

    /// <summary>Null if no goblet waits to be confirmed.</summary>
    ITrophyGobletUsageResult? GetCurrentTrophyGobletUsageResult();

    int GetNumberOfRemainingGoblets();

    /// <summary>Whether a goblet waits to be confirmed.</summary>
    bool CanDrinkMore();

    IResourceInfo GetResearchDiplomaResourceInfo();

    IReadOnlyList<IEffect> GetActiveCauldronEffects();

    bool ShouldReopenMagicAcademyAfterBrewing();

    /// <summary>The witch of the player's people.</summary>
    IQuestGiver? GetCauldronQuestGiver();
}
