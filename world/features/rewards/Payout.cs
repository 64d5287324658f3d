namespace Tessary.World.Features;

/// <summary>Gives rewards to players.</summary>
internal static class Payout
{
    private static readonly Dictionary<string, Pool> Pools = Feature.All.SelectMany(feature => feature.AddedPools)
        .ToDictionary(pool => pool.Id);

    private static readonly Dictionary<string, Flexible> Flexibles =
        Feature.All.SelectMany(feature => feature.AddedFlexibles).ToDictionary(flexible => flexible.Id);

    /// <summary>If a reward depends on the chapter, returns the one for the player's chapter; else the same reward.</summary>
    public static Reward InChapter(Reward reward, City city) => InChapter(reward, Research.ChapterOf(city));

    public static Reward InChapter(Reward reward, int chapter) => reward switch
    {
        { Type: Reward.OfFlexible } when Flexibles[reward.Id].In(chapter) is var now =>
            now with { Amount = now.Amount * reward.Amount },
        { Type: Reward.OfBuilding, Chapter: 0 } when Reward.IsChapterBased(reward.Id) => reward with { Chapter = chapter },
        _ => reward,
    };

    extension(Turn turn)
    {
        /// <summary>
        /// Gives the player all rewards, even if the stores are full, and returns them. Random rewards are drawn first.
        /// </summary>
        public List<RewardVO> Give(params IEnumerable<Reward> rewards) => turn.Give<RewardVO>(rewards);

        public List<TRecord> Give<TRecord>(params IEnumerable<Reward> rewards) where TRecord : RewardVO, new()
        {
            List<Reward> given = [.. rewards.Select(turn.Resolve)];
            foreach (var reward in given)
                Pay(turn.City, reward);
            return given.ConvertAll(reward => reward.Record<TRecord>(turn.City));
        }

        /// <summary>
        /// Gives only what fits into the stores, and returns that. The rest is lost, so the client must have warned the player.
        /// </summary>
        public List<RewardVO> GiveWhatFits(params IEnumerable<Reward> rewards) => turn.GiveWhatFits<RewardVO>(rewards);

        public List<TRecord> GiveWhatFits<TRecord>(params IEnumerable<Reward> rewards) where TRecord : RewardVO, new() =>
        [
            .. rewards.Select(turn.Resolve).ToList().SelectMany(reward => turn.Give<TRecord>(reward.Type == Reward.OfResource
                ? reward with { Amount = Math.Min(reward.Amount, Treasury.RoomFor(turn.City, reward.Id)) }
                : reward)),
        ];

        /// <summary>
        /// Saves rewards for a player who may be away. The player gets them as soon as the client shows the city.
        /// </summary>
        public void Owe(Prize prize, params IEnumerable<Reward> rewards)
        {
            var owed = turn.City.PrizesOwed;
            var more = rewards.Select(turn.Resolve);
            var earlier = owed.FindIndex(each => each.Prize == prize && each.IsKnown);
            if (earlier < 0)
                owed.Add(new PrizeOwed(prize, Reward.AddUp(more)));
            else
                owed[earlier] = owed[earlier] with { Rewards = Reward.AddUp([.. owed[earlier].Rewards, .. more]) };
        }

        private Reward Resolve(Reward reward)
        {
            while (true)
            {
                var next = reward.Type switch
                {
                    Reward.OfPool => Pools[reward.Id].Draw(turn.Chance),
                    Reward.OfChest => Pools["reward_pool_" + reward.Id].Draw(turn.Chance),
                    _ => null,
                };
                if (next is null)
                    return InChapter(reward, turn.City);
                reward = next with { Amount = next.Amount * reward.Amount };
            }
        }
    }

    private static void Pay(City city, Reward reward)
    {
        switch (reward.Type)
        {
            case Reward.OfResource:
                Treasury.Receive(city, reward.Id, reward.Amount);
                break;
            case Reward.OfBuilding:
                var building = Blueprints.Get(city.People, reward.Id, Math.Max(1, reward.Chapter));
                Inventory.Add(city, Inventory.Buildings, building.Id, reward.Amount, stage: building.Design.Stages > 0 ? 1 : 0);
                break;
            case Reward.OfItem:
                Inventory.Add(city, Inventory.Items, reward.Id, reward.Amount);
                break;
            case Reward.OfKit:
                Inventory.Add(city, Inventory.Kits, reward.Id, reward.Amount);
                break;
            case Reward.OfPortrait:
                city.Portraits.Add(reward.Id);
                break;
            default:
                city.Did(new Gained(reward.Type, reward.Id, reward.Amount));
                break;
        }
    }
}
