/*
 * Fills a card from an AWHelpCardViewData and opens the wonder's window on a click. CanContribute
 * splits the display in two: either the button works and the progress bar shows, or an overlay
 * covers the card and GetStateText names the reason. Setup writes every element each time, so
 * nothing remains from a wonder shown earlier. It also stores the data in shown, which the click
 * handler reads.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Wonders.Runes;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>The card for an ancient wonder of the player who is being helped.</summary>
public sealed class AWHelpCardMediator : Component
{
    [Wired] private readonly Button selectButton = null!;
    [Wired] private readonly Text levelText = null!, headline = null!, stateText = null!;
    [Wired] private readonly RuneCircleMediator runeCircle = null!;
    [Wired] private readonly Image runeImage = null!;
    [Wired]
    private readonly Node levels = null!, favouriteFlag = null!, ownContributionMark = null!, stateContainer = null!,
        blockedOverlay = null!, postRuneBackground = null!;
    [Wired] private readonly TextTooltip favouriteTooltip = null!;
    [Wired] private readonly ProgressBar progressBar = null!;

    [Inject] private readonly IAWHelpModelDataProvider help = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private AWHelpCardViewData? shown;

    public void Setup(AWHelpCardViewData data)
    {
        shown = data;
        var config = data.AncientWonderConfig;
        var state = data.AncientWonderState;
        if (BuildDefines.IsNewUIAutomationActive)
            Node.Name = "AWCard_" + config.BaseEntityName;
        headline.Text = config.Name;
        levelText.Text = $"{config.Level}";
        favouriteTooltip.SetParam(this._(
            "AncientWonderResearchHelp|This ancient wonder is marked favourite. %s wants to upgrade it first.",
            help.GetCurrentPlayer()?.GetCurrentPlayerName()));
        runeCircle.UpdateRunes(config, data.Phase);
        // Without a phase or rune type the sprite is cleared, so that the rune of an earlier
        // wonder does not stay.
        runeImage.Sprite = data.Phase?.ShardResourceType is { } type ? sprites.GetSpriteForResource(type) : null;
        postRuneBackground.SetActive(state != AncientWonderStateEnum.Rune);
        // Research and ResearchCompleted show the level, while Rune and Maxed hide it. The
        // background above differs only for Maxed, where it stays visible.
        levels.SetActive(state is not (AncientWonderStateEnum.Rune or AncientWonderStateEnum.Maxed));
        // A favourite that cannot take knowledge points now gets no flag, since IsValidFavourite
        // includes CanContribute.
        favouriteFlag.SetActive(data.IsValidFavourite);

        selectButton.Interactable = data.CanContribute;
        blockedOverlay.SetActive(!data.CanContribute);
        stateContainer.SetActive(!data.CanContribute);
        stateText.Text = data.CanContribute ? "" : GetStateText(data);
        progressBar.Node.SetActive(data.CanContribute);
        // Cleared before the early return below, which would otherwise keep the mark of the wonder
        // shown before.
        ownContributionMark.SetActive(false);
        // CanContribute rests on a state that was worked out when the data was created, but Phase
        // can be replaced later. Its type is therefore checked again here.
        if (!data.CanContribute || data.Phase is not IResearchPhase research)
            return;
        progressBar.MaxValue = research.RequiredKnowledgePoints;
        progressBar.Value = research.InvestedKnowledgePoints;
        // The player's own row counts only with more than 0 points, so an empty contribution sets
        // no mark.
        ownContributionMark.SetActive(research.Contributions.Any(row => row.KnowledgePoints > 0 && row.Player.Id == player.Id));
    }

    /// <summary>
    /// Registered once, but reads shown at the time of the click, so a card that has been set up
    /// again opens its current wonder.
    /// </summary>
    protected override void OnStart() => selectButton.Clicked += () =>
    {
        if (shown is not null)
            openDialog.Execute(DialogConstants.CityEntityOtherAncientWonder, shown.AncientWonderConfig);
    };

    /// <summary>
    /// The first matching row wins, so the order sets the priority. An unconnected wonder at
    /// maximum level reads as unconnected, a wonder at maximum level never reads as upgrading, and
    /// an upgrade hides the rune phase. In the last row the text is empty unless the phase is
    /// complete.
    /// </summary>
    private string GetStateText(AWHelpCardViewData data) => (data.MapEntityState, data.AncientWonderState) switch
    {
        (MapEntityStateEnum.Unconnected, _) => this._("AncientWonderResearchHelp|Unconnected"),
        (_, AncientWonderStateEnum.Maxed) => this._("AW|Maximum level reached"),
        (MapEntityStateEnum.Upgrading, _) => this._("Upgrading"),
        (MapEntityStateEnum.Constructing, _) => this._("AncientWonderResearchHelp|Construction"),
        (_, AncientWonderStateEnum.Rune) => this._("AncientWonderResearchHelp|Rune phase"),
        _ => data.Phase?.PhaseStatus == PhaseStatus.Complete ? this._("AncientWonderResearchHelp|Research completed") : "",
    };
}
