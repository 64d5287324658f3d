/*
 * Holds the wonders of one other player as card data, with a spending limit, for the screens in
 * which the player helps. UpdateData replaces everything from a data record and fires the changed
 * signal. After that, UpdatePhases swaps single phases inside the existing cards, and
 * FakeReduceSpendingLimit lowers the limit locally without a signal. Invalidate empties the cards
 * and fires the invalidated signal, but Player and SpendingLimit keep their last values until the
 * next UpdateData.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

public sealed class AWHelpOtherPlayerModel(
    ICityEntityConfigsModelDataProvider configs, IDefaultRewardVOConverter rewardConverter,
    AwHelpOtherPlayerModelChangedSignal.Trigger changed, AwHelpOtherPlayerModelInvalidatedSignal.Trigger invalidated,
    PhaseUpdatedSignal.Trigger phaseUpdated) : IAWHelpOtherPlayerModel
{
    private List<AWHelpCardViewData> cards = [];

    public IBasePlayer? Player { get; private set; }

    public bool IsInitialized { get; set; }

    public int? SpendingLimit { get; private set; }

    public IReadOnlyList<AWHelpCardViewData> GetAncientWonders() => cards;

    public string GetCurrentPlayerName() => Player?.Name ?? "";

    public IPhase? GetPhase(ICityEntityConfig config) => CardOf(config)?.Phase;

    /// <summary>
    /// Returns 0 if no card has this config's Id.
    /// </summary>
    public int GetCityEntityId(ICityEntityConfig config) => CardOf(config)?.CityMapEntityId ?? 0;

    public void UpdateData(OtherPlayerAncientWondersVO data)
    {
        Player = new BasePlayer(data.playerInfo ?? new BasePlayerVO());
        SpendingLimit = null;
        // The sort is stable: valid favourites come first (0), then cards open to contributions
        // (1), then the rest (2), and cards of the same group keep their order.
        cards = [.. CreateCards(data).OrderBy(card => card.IsValidFavourite ? 0 : card.CanContribute ? 1 : 2)];
        // Takes the last limit that is not null, in display order: 50, null, 30 gives 30. A phase
        // that is not a research phase counts as null.
        SpendingLimit = cards.Select(card => (card.Phase as IResearchPhase)?.KpSpendingLimit)
            .LastOrDefault(limit => limit is not null);
        IsInitialized = true;
        changed.Fire(this);
    }

    public void FakeReduceSpendingLimit(int amount)
    {
        // Without a limit there is nothing to reduce. The result stops at 0, so a limit of 5
        // reduced by 8 becomes 0.
        if (amount > 0)
            SpendingLimit = SpendingLimit is { } limit ? Math.Max(limit - amount, 0) : null;
    }

    public void UpdatePhases(IEnumerable<AbstractPhaseVO>? phases)
    {
        foreach (var vo in phases ?? [])
        {
            // Skips phases of other players and of wonders without a card, so no signal is fired
            // for them.
            if (vo.playerId != Player?.Id
                || cards.Find(card => card.AncientWonderConfig.BaseEntityName == vo.entityBaseName) is not { } updated)
                continue;
            updated.Phase = AncientWonderPhaseFactory.CreatePhase(vo, rewardConverter);
            phaseUpdated.Fire(vo.entityBaseName);
        }
    }

    public void Invalidate()
    {
        IsInitialized = false;
        cards = [];
        invalidated.Fire(this);
    }

    /// <summary>
    /// Pairs each phase with the city entities whose config has the same base name. A phase without
    /// a matching entity gives no card.
    /// </summary>
    private IEnumerable<AWHelpCardViewData> CreateCards(OtherPlayerAncientWondersVO data) =>
        from phase in data.ancientWonderPhases ?? []
        from entity in data.cityMapEntities ?? []
        let config = configs.GetCityEntityConfigForEntityId(entity.cityentity_id)
        where config?.BaseEntityName == phase.entityBaseName
        select new AWHelpCardViewData(
            config, AncientWonderPhaseFactory.CreatePhase(phase, rewardConverter), entity.state, entity.id, configs);

    private AWHelpCardViewData? CardOf(ICityEntityConfig config) => cards.Find(card => card.AncientWonderConfig.Id == config.Id);
}
