using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

/// <summary>Used if the next level has not been researched. A click opens the technology that unlocks the level.</summary>
public sealed class TechnologyLockedUpgradeButtonBehaviour(
    ICityResearchDataProvider research, IResearchTechnologiesConfigDataProvider technologies, IBaseSpriteResolver icons,
    OpenGameStateWithCallbackCommand openGameState, TechTreeTechnologyFocusRequestedSignal.Trigger focusRequested,
    IOwnPlayerModelDataProvider ownPlayer)
    : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => !research.IsEntityResearched(NextLevelCityEntityConfig);

    public override string GetText() => this._("Research");

    public override bool GetEnabled() => true;

    public override Sprite? GetIcon() => icons.GetResearchIcon();

    public override void OnClick()
    {
        var building = new BuildingReceiver(NextLevelCityEntityConfig);
        var technology = technologies.GetAllTechnologiesConfigs()
            .FirstOrDefault(technology => technology.Race == ownPlayer.Race && building.IsIn(technology));
        openGameState.Execute(GameStateId.TechTree, new TechTreeGameStateCallback(technology?.Id ?? "", focusRequested));
        CloseOpenDialogs();
    }

    private sealed class BuildingReceiver(ICityEntityConfig config) : RewardReceiver
    {
        private bool isFound;

        public override void UnlockBuildingLevel(ICityEntityConfig building) => isFound |= building.Id == config.Id;

        public bool IsIn(ITechTreeTechnologyConfig technology)
        {
            foreach (var reward in technology.Rewards)
                reward.ApplyOn(this);
            return isFound;
        }
    }
}
