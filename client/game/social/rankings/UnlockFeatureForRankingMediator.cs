/*
 * Tells the player which technology unlocks a ranking and leads there. The wired feature selects
 * an entry of Features, whose feature id is resolved to a technology id and then to its config.
 * The button closes this content and opens the tech tree with a callback that holds the technology
 * id and the focus signal.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>
/// The values serve as indexes into Features, so their order must match that table: Tournaments is
/// 2 and selects its third entry. A new value needs an entry at the same position.
/// </summary>
public enum FeatureNeededForRanking
{
    Spire,
    FellowshipAdventure,
    Tournaments,
}

/// <summary>
/// Shown in place of a ranking that the player has not unlocked yet. The button leads to the technology that unlocks the ranking.
/// </summary>
public sealed class UnlockFeatureForRankingMediator : AbstractContent
{
    private static readonly (FeatureId Feature, string Title)[] Features =
    [
        (FeatureId.SPIRE, "MOBILE_HUD|Didad iv Ovorevur"), (FeatureId.MULTIPLAYER_EVENTS, "MPE|Fellowship Adventures"),
        (FeatureId.TOURNAMENTS_TECH, "RANKING|Tournaments"),
    ];

    [Wired] private readonly FeatureNeededForRanking feature;
    [Wired] private readonly Text researchText = null!;
    [Wired] private readonly ButtonComponent researchButton = null!;

    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly IResearchTechnologiesConfigDataProvider technologies = null!;
    [Inject] private readonly OpenGameStateWithCallbackCommand openGameState = null!;
    [Inject] private readonly TechTreeTechnologyFocusRequestedSignal.Trigger focusRequested = null!;

    protected override void SetupUI()
    {
        var (needed, title) = Features[(int)feature];
        // Either lookup can fail: no technology for the feature, or no config for its id. Both end
        // in a report and a closed content, since text and button would have nothing to name or
        // open.
        if (features.GetTechIdThatUnlocksFeature(needed) is not { } id
            || technologies.GetResearchTechnologyConfigById(id) is not { } technology)
        {
            ErrorTracking.RecordException(
                "TechnologyForFeatureNotFound", $"Can't find technology that is connected to feature id {needed}");
            Close();
            return;
        }

        researchText.Text = this._("GUILDS|Unlock %s to access the %s Ranking", technology.Name, this._(title));
        // Overwriting keeps a single listener when SetupUI runs more than once.
        researchButton.OverwriteOnClickListener(() =>
        {
            Close();
            openGameState.Execute(GameStateId.TechTree, new TechTreeGameStateCallback(id, focusRequested));
        });
    }
}
