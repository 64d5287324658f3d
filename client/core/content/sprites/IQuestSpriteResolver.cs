namespace Tessary.Client.Core.Content.Sprites;

public interface IQuestSpriteResolver
{
    Sprite? GetQuestGiverBody(string questGiverId);
}
