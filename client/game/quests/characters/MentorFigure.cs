using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>Shows a picture of the mentor, who is human or elven like the player's people.</summary>
public sealed class MentorFigure : Component
{
    [Wired] private readonly Image image = null!;

    [Inject]
    private void Initialize(IOwnPlayerModelDataProvider player, IQuestSpriteResolver sprites)
    {
        if (player.Race == Race.Humans || player.Race == Race.Elves)
            image.Sprite = sprites.GetQuestGiverBody($"{player.Race.GetRaceId()}_mentor") ?? image.Sprite;
    }
}
