/*
 * Fills the back of a wonder's card from the Config and Phase of the base class. SetupView first
 * sets the title and the hint about the current phase, then picks the configuration whose level,
 * requirements and costs are shown.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>The back of a wonder's card. Shows the requirements and the costs of the next level.</summary>
public sealed class AncientWonderCardBacksideMediator : AncientWonderCardSubMediator
{
    [Wired] private readonly Text titleBack = null!, level = null!, infoText = null!;
    [Wired] private readonly ResourceContainerView requirements = null!, costs = null!;

    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;

    protected override void SetupView()
    {
        titleBack.Text = Config.Name;
        // The hint shows only while the phase has work left; it is hidden for a complete phase and
        // when there is none.
        infoText.Node.SetActive(Phase is { PhaseStatus: PhaseStatus.Progress });
        infoText.Text = Phase?.InfoText ?? "";
        // A wonder the player has shows its next level; one not yet built shows Config itself.
        // Without a next level the method ends here, leaving the fields below unset.
        if ((HasWonder ? Configs.GetCityEntityForNextLevel(Config) : Config) is not { } next)
            return;
        level.Text = this._("Level %s", next.Level);
        requirements.SetResourceInfos(resourceInfos.GetRequirementInfos(next));
        costs.SetResourceInfos(resourceInfos.GetResourceInfosWithAvailability(next.Requirements.Costs));
    }
}
