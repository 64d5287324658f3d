namespace Tessary.World.Features;

/// <summary>
/// A trade offer, open to all other players. The offered goods leave the seller's stock as soon as the offer is made.
/// </summary>
internal sealed class Offer
{
    public int Id { get; set; }

    public int Seller { get; set; }

    public string Gives { get; set; } = "";

    public int GivesAmount { get; set; }

    public string Wants { get; set; } = "";

    public int WantsAmount { get; set; }

    public long Until { get; set; }

    /// <summary>When a computer-run player accepts the offer, unless another player is faster. 0 for never.</summary>
    public long TakenAt { get; set; }

    /// <summary>Whether the offer comes from a merchant whom the seller has hired.</summary>
    public bool IsMerchants { get; set; }
}

/// <summary>All trade offers of a world. Computer-run players add offers of their own, and accept fair ones.</summary>
[SavedAs("Bazaar")]
internal sealed class Bazaar
{
    private const int OffersOfLocals = 30, OffersOfFellows = 6;
    private const int Minute = 60, Hour = 3600, Day = 86_400;

    public int LastId { get; set; }

    public Dictionary<int, Offer> Offers { get; set; } = [];

    public IEnumerable<Offer> Of(int player) => Offers.Values.Where(offer => offer.Seller == player);

    public Offer Add(Offer offer)
    {
        offer.Id = ++LastId;
        return Offers[offer.Id] = offer;
    }

    /// <summary>Whether an offer of a computer-run player has expired.</summary>
    public bool HasExpired(long now) => Offers.Values.Any(offer => Locals.IsLocal(offer.Seller) && offer.Until <= now);

    /// <summary>Removes expired offers of computer-run players, and adds new ones at various prices.</summary>
    public void Refill(Turn turn)
    {
        foreach (var old in Offers.Values.Where(offer => Locals.IsLocal(offer.Seller) && offer.Until <= turn.Now).ToList())
            Offers.Remove(old.Id);
        int[] fellows = [.. turn.Players.FindFellowship(turn.Player.Fellowship)?.Members.Keys.Where(Locals.IsLocal) ?? []];
        if (fellows.Length > 0)
            AddOffers(turn, OffersOfFellows, fellows.Contains, chance => fellows[chance.Next(fellows.Length)]);
        AddOffers(turn, OffersOfLocals, Locals.IsLocal, chance => Locals.IdAt(chance.Next(Locals.Count)));
    }

    /// <summary>
    /// Adds offers until there are <paramref name="count"/> from one group of sellers. <paramref name="isSeller"/> tells whether
    /// a player belongs to that group.
    /// </summary>
    private void AddOffers(Turn turn, int count, Func<int, bool> isSeller, Func<Random, int> chooseSeller)
    {
        var chance = new Random(unchecked(turn.Realm.Seed + LastId));
        for (var missing = count - Offers.Values.Count(offer => isSeller(offer.Seller)); missing > 0; missing--)
        {
            var tier = TradeRules.Tiers[Math.Max(0, chance.Next(-4, TradeRules.Tiers.Length))];
            var gives = tier[chance.Next(tier.Length)];
            var isAmongEquals = chance.Next(3) > 0;
            string[] others =
            [
                .. tier.Where(
                    good => good != gives && (!isAmongEquals || TradeRules.QualityOf(good) == TradeRules.QualityOf(gives))),
            ];
            var wants = others[chance.Next(others.Length)];

            // The amount of the cheaper good. It is mostly small, so that a newcomer can afford some of the offers.
            var amount = 10 * (1 + (chance.Next(6) * chance.Next(6)));
            var givesAmount = Math.Max(1, (int)(amount * Math.Min(1, TradeRules.WorthOf(wants) / TradeRules.WorthOf(gives))));
            var price = chance.Next(5) switch { 0 => 0.8, 1 => 1.3, 2 => 1.8, _ => 1.0 };
            Add(new Offer
            {
                Seller = chooseSeller(chance),
                Gives = gives,
                GivesAmount = givesAmount,
                Wants = wants,
                WantsAmount = Math.Max(1, (int)(price * givesAmount * TradeRules.WorthOf(gives) / TradeRules.WorthOf(wants))),

                // Some bargains end soon, as if somebody had been quicker than the player.
                Until = turn.Now + (price < 1 && chance.Next(4) == 0 ? chance.Next(Minute, Hour) : chance.Next(Day / 4, Day)),
                IsMerchants = chance.Next(6) == 0,
            });
        }
    }
}
