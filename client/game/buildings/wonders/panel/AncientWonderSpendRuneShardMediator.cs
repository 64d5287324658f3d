/*
 * Offers a button that spends one rune shard on a wonder, which may belong to the player or to
 * someone else. UpdateData stores the receiving player, the research phase and the config, and has
 * to run before SetupButton fills in the button and its tooltip. A click goes to the handler with
 * the shard's value, the points still missing and Spend as a callback. Spend then executes the
 * command and reports back through the action given to SetupButton.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.BasicValues;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>Turns one rune shard into knowledge points for the wonder.</summary>
public sealed class AncientWonderSpendRuneShardMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent spendRuneShardButton = null!;
    [Wired] private readonly TextWithTitleAndResourceTooltip tooltip = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IBasicValuesModelDataProvider basicValues = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;
    [Inject] private readonly ISpendKpOnAwHandler handler = null!;
    [Inject] private readonly SpendRuneShardOnAncientWonderCommand spendRuneShard = null!;

    private int kpReceivingPlayerId;
    private IResearchPhase? researchPhase;
    private ICityEntityConfig? ancientWonderConfig;
    private Action? onSpendRuneShard;

    private bool IsOwnWonder => kpReceivingPlayerId == player.Id;

    /// <summary>
    /// UpdateData accepts a null phase, so this can turn false again after it was true. The other
    /// methods use it as the guard for the null-forgiving reads of both fields.
    /// </summary>
    public bool IsInitialized() => researchPhase is not null && ancientWonderConfig is not null;

    public void UpdateData(int playerId, IResearchPhase? phase, ICityEntityConfig config)
    {
        kpReceivingPlayerId = playerId;
        researchPhase = phase;
        ancientWonderConfig = config;
    }

    public void SetupButton(Action onSpend)
    {
        if (!IsInitialized())
        {
            ErrorTracking.RecordException(
                "AWSpentRuneShardMediatorNotInitialized",
                "Trying to setup the AWSpentRuneShardMediator when it has not received any data yet.");
            // Only the button is deactivated here; the node keeps its visibility, and the tooltip
            // and callback keep their previous values.
            spendRuneShardButton.DeactivateButton();
            return;
        }

        onSpendRuneShard = onSpend;
        Node.SetActive(true);
        var type = researchPhase!.ShardResourceType;
        // The button needs both a shard type from the phase and at least one such shard in stock.
        // Without a type it is inactive and has no icon.
        spendRuneShardButton.SetButtonActive(type is not null && resources.GetResourceByType(type) > 0);
        spendRuneShardButton.SetIcon(type is null ? null : sprites.GetSpriteForResource(type));
        // The flag selects the rate for the player's own wonder (true) or another player's
        // (false). The text names both rates, while the tooltip's resource row shows only the one
        // that applies to the current receiver.
        var own = basicValues.GetRuneShardToKpConversionAmount(true);
        var others = basicValues.GetRuneShardToKpConversionAmount(false);
        var text = this._(
            "AW|Used to build and upgrade Ancient Wonders. Can be converted to %d Knowledge Points in your own Ancient Wonder and %d in other players' Ancient Wonders of the same type.",
            own, others);
        tooltip.SetParam(new TextWithTitleAndResourceTooltipParams(
            this._("AW|Convert Runeshards"), text, IsOwnWonder ? this._("AW|You get:") : this._("AW|You give:"),
            [new(
                ResourceType.KNOWLEDGE_POINTS, (IsOwnWonder ? own : others).AsTimesAmount(),
                resources.GetResourceNameForResourceType(ResourceType.KNOWLEDGE_POINTS))]));
    }

    /// <summary>
    /// Hides the whole node, unlike the failure path in SetupButton; a later successful SetupButton
    /// shows it again.
    /// </summary>
    public void DeactivateButton() => Node.SetActive(false);

    protected override void OnStart() => spendRuneShardButton.AddOnClickListener(() =>
    {
        // The listener is added at start, possibly before UpdateData has run, so a click without
        // data is ignored.
        if (IsInitialized())
            handler.SpendKpOnAncientWonder(
                basicValues.GetRuneShardToKpConversionAmount(kpReceivingPlayerId), researchPhase!.MissingKnowledgePoints,
                IsOwnWonder,
                Spend);
    });

    private void Spend()
    {
        spendRuneShard.Execute(ancientWonderConfig!, 1, kpReceivingPlayerId, researchPhase!);
        onSpendRuneShard?.Invoke();
    }
}
