using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Core.Content.Sprites;

public interface IQuestSpriteResolver
{
    Sprite? GetQuestGiverPortrait(IQuest quest);

    /// <summary>
    /// Dressed for the running event where there is such a picture. The default giver stands in for an unknown one.
    /// </summary>
    Sprite? GetQuestGiverPortrait(string? questGiverId);

    Sprite? GetQuestGiverBody(IQuest quest);

    /// <summary>Chosen like the portrait.</summary>
    Sprite? GetQuestGiverBody(string? questGiverId);

    Sprite? GetGeneralQuestGiverBody();

    Sprite? GetTraderQuestGiverBody();

    Sprite? GetBuilderQuestGiverBody();

    Sprite? GetMentorBody();

    string GetDefaultQuestGiverId();

    Sprite? GetQuestProgressIcon(IQuestProgress condition);

    /// <summary>The icon of the quest's type; for an event's repeating quest, that of its first reward.</summary>
    Sprite? GetQuestContextIcon(IQuest quest);

    /// <summary>Both "good_marble_big" and "marble" name marble.</summary>
    ResourceType ConvertIconTypeToResourceType(string? iconType);
}
