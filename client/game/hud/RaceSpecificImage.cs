using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Hud;

/// <summary>Shows the picture that belongs to the player's people; a player of any other people sees neither.</summary>
public sealed class RaceSpecificImage : Component
{
    [Wired] private readonly Image? humanImage, elvenImage;

    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;

    protected override void OnStart()
    {
        humanImage?.Node.SetActive(player.Race == Race.Humans);
        elvenImage?.Node.SetActive(player.Race == Race.Elves);
    }
}
