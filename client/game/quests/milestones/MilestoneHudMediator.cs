/*
 * Creates the button from a template at the start or when quests are added or updated, and
 * destroys it once no milestone quest is left after a removal. CreateButton can run on each of
 * these signals, because it does nothing while a button is alive.
 */
using Tessary.Client.Game.Hud;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>Shows a button while the player has a milestone quest.</summary>
public sealed class MilestoneHudMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly Template milestoneHudButtonTemplate = null!;
    [Wired] private readonly Node container = null!;

    [Inject] private readonly IMilestoneDataProvider milestones = null!;

    private MilestoneButtonMediator? button;

    public override int ZOrdering => 4100;

    protected override void OnStart() => CreateButton();

    protected override bool ShouldShowHud() => IsCityAtRest;

    [Inject]
    private void Listen(QuestsAddedSignal added, QuestsUpdatedSignal updated, MilestoneQuestRemovedSignal removed)
    {
        Subscribe(added, _ => CreateButton());
        Subscribe(updated, _ => CreateButton());
        Subscribe(removed, () =>
        {
            // Another of the milestone quests may still be there, and then the button stays.
            if (milestones.HasMilestone)
                return;
            button?.Node.Destroy();
            button = null;
        });
    }

    private void CreateButton()
    {
        if (!milestones.HasMilestone || button.IsAlive())
            return;
        button = Container.Instantiate<MilestoneButtonMediator>(milestoneHudButtonTemplate, container);
        // A quest that is no longer new gets its button without the animation.
        if (milestones.GetMilestoneQuest() is { IsNew: true })
            button.PlayAppearAnimation();
    }
}
