/*
 * Announces an unlocked chapter gate, wrapping the gate's single reward in a list and filling the
 * text with the section's number and description.
 */
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Rewards.Screens;

public sealed class GateRewardScreenInfo(TechTreeGate gate, ITechTreeSection section) : RewardScreenInfo([gate.Reward])
{
    public override string GetRewardText() => this._(
        "You have successfully unlocked the gate to Chapter %d – %s. Expand your city further and clear additional Provinces "
        + "to ensure your progress.",
        section.SectionNumber, section.Config?.Description);
}
