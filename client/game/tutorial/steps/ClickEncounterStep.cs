using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>The player clicks one of the encounters in a province.</summary>
public sealed class ClickEncounterStep(TutorialHelpers helpers, int encounterIndex) : ClickButtonStep(helpers, "")
{
    protected override Button? FindButton() =>
        Helpers.Find<ProvinceScreenMediator>() is { EncounterShown: true } province
            ? province.GetEncounterButtonAtIndex(encounterIndex)?.Node.GetInChildren<Button>()
            : null;
}
