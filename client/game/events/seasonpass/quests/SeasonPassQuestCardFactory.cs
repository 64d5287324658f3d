using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>Creates quest cards, and reuses existing cards if they have the right type.</summary>
public sealed class SeasonPassQuestCardFactory(Container container, Template questCard, Template completedCard)
{
    private readonly Dictionary<Node, CardType> cards = [];

    private enum CardType
    {
        Open,
        Finished,
    }

    /// <param name="quest">The quest to show. Null creates a card that tells when new quests come.</param>
    /// <param name="cardInUse">The slot's current card, which is either reused or destroyed.</param>
    public Node UpdateCardInstance(IQuest? quest, Node? cardInUse)
    {
        var type = quest is null ? CardType.Finished : CardType.Open;
        if (cardInUse is not null)
        {
            if (!cards.TryGetValue(cardInUse, out var known))
            {
                ErrorTracking.RecordException(
                    "UnknownSeasonPassCardInstance",
                    $"An unknown instance for quest {quest?.Id} (type: {quest?.Type}, subtype:{quest?.SubType}) should be updated.");
            }
            else if (known == type)
            {
                Fill(cardInUse, quest);
                return cardInUse;
            }

            cards.Remove(cardInUse);
            cardInUse.Destroy();
        }

        var card = container.Instantiate(type == CardType.Open ? questCard : completedCard);
        Fill(card, quest);
        cards.Add(card, type);
        return card;
    }

    private static void Fill(Node card, IQuest? quest)
    {
        if (quest is not null)
            card.Require<SeasonPassQuestCard>().Setup(quest);
    }
}
