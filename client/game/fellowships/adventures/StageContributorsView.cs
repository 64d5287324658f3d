/*
 * Show writes the number of contributors and enables exactly one of two tooltips, the one about
 * missing members or the one with the praise. It runs at start and again after each
 * FellowshipContributorDataReceivedSignal.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Shows how many members have contributed in this stage. A tooltip names the members who have not.</summary>
public sealed class StageContributorsView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text contributorsText = null!;
    [Wired] private readonly TextTooltip textTooltip = null!;
    [Wired] private readonly ContributorsTooltip contributorsTooltip = null!;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;
    [Inject] private readonly ISettings settings = null!;

    protected override void OnStart()
    {
        // The praise never changes, so it is set once here; Show only switches its tooltip on or
        // off.
        textTooltip.SetParam(this._("Well done! Everyone in the fellowship has contributed in this stage."));
        Show();
    }

    [Inject]
    private void Listen(FellowshipContributorDataReceivedSignal contributorsReceived) => Subscribe(contributorsReceived, Show);

    private void Show()
    {
        contributorsText.Text = $"{adventure.GetContributors()?.Count ?? 0}";
        // Both the tooltip and the colour follow this flag. With 12 contributors and 3 members
        // missing, the text is "12" in the negative colour.
        var isAnyMissing = adventure.GetNonContributors() is { Count: > 0 };
        contributorsTooltip.Enabled = isAnyMissing;
        textTooltip.Enabled = !isAnyMissing;
        if (settings.GetFontColors() is { } colors)
            contributorsText.Color = isAnyMissing ? colors.Negative : colors.Dark;
    }
}
