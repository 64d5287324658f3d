using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Lists who has helped in the current stage of the fellowship's adventure, and who has not.</summary>
public sealed class ContributorsTooltipMediator : TooltipContentMediator
{
    [Wired] private readonly Text contributors = null!, nonContributors = null!;
    [Wired] private readonly Node[] contributorsObjects = [], nonContributorsObjects = [];

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;

    public override void Init()
    {
        Show(adventure.GetContributors(), contributors, contributorsObjects);
        Show(adventure.GetNonContributors(), nonContributors, nonContributorsObjects);
    }

    private static void Show(IReadOnlyList<string>? names, Text label, Node[] section)
    {
        label.Text = string.Join(", ", names ?? []);
        foreach (var node in section)
            node.SetActive(label.Text.Length > 0);
    }
}
