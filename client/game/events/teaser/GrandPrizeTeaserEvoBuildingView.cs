/*
 * Gives other code access to the stage view and the info button of one evolving building. It has
 * no logic of its own, so its user must fill the view and handle the clicks.
 */
using Tessary.Client.Game.Buildings.Evolving;

namespace Tessary.Client.Game.Events.Teaser;

/// <summary>One building that an event lets evolve.</summary>
public sealed class GrandPrizeTeaserEvoBuildingView : Component
{
    [Wired]
    public EvolvingBuildingAnimatedStageViewMediator EvolvingBuildingAnimatedStageViewMediator { get; private set; } = null!;

    [Wired]
    public Button InfoButton { get; private set; } = null!;
}
