using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>Creates the quest cards of a section, and reuses a card if it is of the right type.</summary>
public sealed class SeasonPassQuestCardFactory(Container container, Template questCard, Template completedCard)
{
    private readonly Dictionary<Node, CardType> cards = [];

    private enum CardType
    {
        Open,
        Finished,
    }

    /// <param name="quest">Null for a card that says when there are new quests.</param>
    /// <param name="cardInUse">The slot's present card. It is reused if its type fits, and destroyed if not.</param>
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
